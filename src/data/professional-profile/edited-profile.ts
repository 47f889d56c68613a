import type {
  EducationInput,
  ExperienceInput,
  LanguageInput,
  ProfessionalProfileRecord,
  ProfileLanguageOption,
} from './records';

// The profile as an edit leaves it, to be shown until it has been fetched again.

type Profile = ProfessionalProfileRecord;
interface Edit<Input> {
  /** None for a new entry. */
  id?: number;
  input: Input;
}

export function withExperience(profile: Profile, { id, input }: Edit<ExperienceInput>): Profile {
  const { start_date: startDate, end_date: endDate, is_current: current = false, ...role } = input;
  return {
    ...profile,
    experiences: withEntry(profile.experiences, id, { ...role, startDate, endDate, current }),
  };
}

export function withEducation(profile: Profile, { id, input }: Edit<EducationInput>): Profile {
  const { current = false, ...study } = input;
  return { ...profile, educations: withEntry(profile.educations, id, { ...study, current }) };
}

export function withLanguage(
  profile: Profile,
  { languageId, proficiency: level }: LanguageInput,
  options: ProfileLanguageOption[] = [],
): Profile {
  const id = profile.languages.find((known) => known.languageId === languageId)?.id;
  const option = options.find((language) => language.id === languageId);
  const language = { name: option?.localizedLabel || option?.name || '' };
  return { ...profile, languages: withEntry(profile.languages, id, { languageId, level, language }) };
}

/**
 * What is new has an id below 0, as only the server can give it one by which it is changed; unless it has come with the
 * profile already, which is read again when an answer gets lost.
 */
function withEntry<Entry extends { id: number }>(
  entries: Entry[],
  id: number | undefined,
  entry: Omit<Entry, 'id'>,
) {
  const written = Object.entries(entry).filter(([, value]) => ['string', 'number'].includes(typeof value));
  const isIt = (other: Entry) =>
    id ? other.id === id : written.every(([name, value]) => other[name as keyof Entry] === value);
  const known = entries.find(isIt);
  const changed = { ...entry, id: known?.id ?? id ?? -1 - entries.length } as Entry;
  return known ? entries.map((other) => (other === known ? changed : other)) : [...entries, changed];
}

export const without = <Entry extends { id: number }>(entries: Entry[], id: number) =>
  entries.filter((entry) => entry.id !== id);
