/** Rwanda's districts by province. The keys are stored and sent; `common.provinces.<key>` is what people read. */
export const DISTRICTS_BY_PROVINCE = {
  Kigali: ['Gasabo', 'Kicukiro', 'Nyarugenge'],
  East: ['Bugesera', 'Gatsibo', 'Kayonza', 'Kirehe', 'Ngoma', 'Nyagatare', 'Rwamagana'],
  North: ['Burera', 'Gakenke', 'Gicumbi', 'Musanze', 'Rulindo'],
  South: ['Gisagara', 'Huye', 'Kamonyi', 'Muhanga', 'Nyamagabe', 'Nyanza', 'Nyaruguru', 'Ruhango'],
  West: ['Karongi', 'Ngororero', 'Nyabihu', 'Nyamasheke', 'Rubavu', 'Rutsiro', 'Rusizi'],
} as const;

export type Province = keyof typeof DISTRICTS_BY_PROVINCE;

export const PROVINCES = Object.keys(DISTRICTS_BY_PROVINCE) as Province[];

/** The values stored in a local worker's `languages`; `common.languageNames.<value>` is what people read. */
export const WORK_LANGUAGES = ['Kinyarwanda', 'English', 'Français'] as const;

const provinces = new Map(
  PROVINCES.flatMap((province) =>
    DISTRICTS_BY_PROVINCE[province].map((district) => [district.toLowerCase(), province] as const),
  ),
);

export const provinceOfDistrict = (district: string): Province | null =>
  provinces.get(district.trim().toLowerCase()) ?? null;

/** What is stored as the `city` of a location: the province of its first known district. */
export function districtCity(districts: string[]): string {
  const first = districts[0];
  if (!first) return '';
  return districts.map(provinceOfDistrict).find((province) => province !== null) ?? first;
}
