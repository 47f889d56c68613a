import { t } from '../t';
import { formatList } from './lists';

interface ServiceArea {
  areaNames?: string[] | null;
  areaName?: string | null;
  city?: string | null;
}

interface ProfileLocation {
  districts?: string[] | null;
  district?: string | null;
  location?: string | null;
  country?: string | null;
}

/** "Gasabo, Kicukiro", short for cards; never empty. */
export function areaOf(area: ServiceArea | string | null | undefined): string {
  const text = typeof area === 'string' ? area : area?.areaNames?.join(', ') || area?.areaName || area?.city;
  return text || t('format.notSet.location');
}

/** "Gasabo, Kicukiro, and Nyarugenge". */
export function formatServiceAreas(area: ServiceArea | null | undefined): string | null {
  const names = area?.areaNames?.length ? area.areaNames : [area?.areaName || area?.city];
  return formatList(distinct(names), true) || null;
}

/** "Gasabo, Kicukiro +1, Rwanda". */
export function formatProfileLocation(place: ProfileLocation | null | undefined): string | null {
  const districts = distinct(place?.districts ?? []);
  const names = districts.length ? districts : distinct([place?.district, place?.location]);
  const more = names.length > 2 ? ` +${names.length - 2}` : '';
  const area = names.slice(0, 2).join(', ') + more;
  return [area, place?.country?.trim()].filter(Boolean).join(', ') || null;
}

/** Trimmed names, without blanks and repeats. */
const distinct = (names: (string | null | undefined)[]): string[] => [
  ...new Set(names.map((name) => name?.trim() ?? '').filter(Boolean)),
];
