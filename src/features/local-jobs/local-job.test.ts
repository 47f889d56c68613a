import { setActiveLocale, t } from '@/i18n/t';
import { localJob, workerProfile } from '../../../test/records';

import {
  jobArea,
  jobRequirements,
  relativePostedAt,
  requirementsDetail,
  requirementsHeadline,
  toolsText,
} from './local-job';

test.each([
  [{ areaNames: [' ', ' Kicukiro '], areaName: 'Gasabo', city: 'Kigali' }, 'Kicukiro'],
  [{ areaNames: [' '], areaName: ' Gasabo ', city: 'Kigali' }, 'Gasabo'],
  [{ areaNames: [], areaName: '', city: 'Kigali' }, 'Kigali'],
  [undefined, 'Location not specified'],
])('a job at %j lies in %s', (location, area) => {
  expect(jobArea(location, t)).toBe(area);
});

const minutes = 60_000;
const hours = 60 * minutes;
test.each([
  [-5 * minutes, '1m ago'],
  [hours - 1, '59m ago'],
  [24 * hours - 1, '23h ago'],
  [48 * hours - 1, '1d ago'],
  [400 * 24 * hours, '400d ago'],
])('after %d ms a job was posted %s', (elapsed, text) => {
  const now = Date.UTC(2030, 0, 1);
  expect(relativePostedAt(new Date(now - elapsed), t, now)).toBe(text);
});

test.each([
  [['Saw'], ['Wood'], 'bringOwn'],
  [[], ['Wood'], 'provided'],
  [[], [], 'notStated'],
])('with %j to bring and %j provided, the tools are told as "%s"', (toolsRequired, toolsProvided, text) => {
  expect(toolsText(localJob({ toolsRequired, toolsProvided }))).toBe(`localJobs.detail.${text}`);
});

test('a posting date that is none is left out', () => {
  expect(relativePostedAt('soon', t)).toBe('');
});

test('the requirements name the trade in the language of the reader', () => {
  const job = localJob({
    category: { displayName: 'Plumber', localizedLabel: 'Plombier' },
    toolsRequired: ['clé'],
    teamSizeNeeded: 3,
  });
  setActiveLocale('fr');
  const forPlumber = jobRequirements(job, workerProfile(), t);
  const forGuest = jobRequirements(job, null, t);
  setActiveLocale('en');

  expect(forPlumber.met[0]).toContain('Plombier');
  expect(forPlumber.noted).toHaveLength(2);
  expect(forGuest).toEqual({ ...forPlumber, met: [], unmet: [expect.stringContaining('Plombier')] });
  expect([forPlumber, forGuest].map((requirements) => requirementsHeadline(requirements, t))).toEqual([
    'You meet the key requirements',
    'Check before you apply',
  ]);
  expect(requirementsDetail(forGuest, t)).toBe(
    'Still to do: ajoutez Plombier à vos catégories · the client asks for que vous apportiez votre propre clé and une équipe de 3.',
  );
});
