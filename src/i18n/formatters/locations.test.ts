import { districtCity, provinceOfDistrict } from '../places';
import { setActiveLocale } from '../t';
import type { Locale } from '../t';
import { formatList } from './lists';
import { areaOf, formatProfileLocation, formatServiceAreas } from './locations';

beforeEach(() => setActiveLocale('en'));

test.each<[Locale, string, string]>([
  ['en', 'A, B and C', 'A, B, and C'],
  ['fr', 'A, B et C', 'A, B et C'],
  ['rw', 'A, B na C', 'A, B na C'],
])('a list in "%s" reads "%s", serial "%s"', (locale, plain, serial) => {
  setActiveLocale(locale);
  expect(formatList(['A', 'B', 'C'])).toBe(plain);
  expect(formatList(['A', 'B', 'C'], true)).toBe(serial);
  expect(formatList(['A', 'B'], true)).toBe(formatList(['A', 'B']));
  expect([formatList([]), formatList(['A'])]).toEqual(['', 'A']);
});

test.each([
  [
    { areaNames: ['Gasabo', 'Kicukiro', 'Nyarugenge'] },
    'Gasabo, Kicukiro, Nyarugenge',
    'Gasabo, Kicukiro, and Nyarugenge',
  ],
  [{ areaNames: [' Gasabo', 'Gasabo', ''], city: 'Kigali' }, ' Gasabo, Gasabo, ', 'Gasabo'],
  [{ areaNames: [], areaName: 'Huye', city: 'South' }, 'Huye', 'Huye'],
  [{ areaName: '', city: 'South' }, 'South', 'South'],
  [{}, 'Location not set', null],
  [null, 'Location not set', null],
])('the area %j is "%s" on a card, "%s" in full', (area, short, full) => {
  expect(areaOf(area)).toBe(short);
  expect(formatServiceAreas(area)).toBe(full);
});

test.each([
  [{ districts: ['Gasabo', 'Kicukiro', 'Nyarugenge'], country: 'Rwanda' }, 'Gasabo, Kicukiro +1, Rwanda'],
  [{ districts: ['Gasabo', 'Kicukiro'] }, 'Gasabo, Kicukiro'],
  [{ districts: [' '], district: 'Huye ', location: 'Huye', country: ' Rwanda' }, 'Huye, Rwanda'],
  [{ country: 'Rwanda' }, 'Rwanda'],
  [{}, null],
  [undefined, null],
])('the job seeker’s place %j is %j', (place, text) => {
  expect(formatProfileLocation(place)).toBe(text);
});

test.each([
  [['  gasabo ', 'Huye'], 'Kigali'],
  [['Atlantis', 'MUSANZE'], 'North'],
  [['Atlantis'], 'Atlantis'],
  [[], ''],
])('a worker in %j is stored under the city "%s"', (districts, city) => {
  expect(districtCity(districts)).toBe(city);
  expect(provinceOfDistrict('Kigali')).toBeNull(); // a province is no district
});
