import { useLocalSearchParams } from 'expo-router';

/** The record's id from the screen's address; NaN, for which nothing is asked, when it is no number. */
export function useRecordId(): number {
  const { id } = useLocalSearchParams<{ id?: string }>();
  return Number(id || NaN);
}

/** A parameter of the address; the first one when it was given twice. */
export function useTextParam(name: string): string | undefined {
  const value = useLocalSearchParams()[name];
  return Array.isArray(value) ? value[0] : value;
}
