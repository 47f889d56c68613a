/** Years of experience as typed; null for an empty text and for what nobody can have. */
export function parseYears(text: string): number | null {
  const years = text.trim();
  return /^(\d+\.?\d*|\.\d+)$/.test(years) && Number(years) < 100 ? Number(years) : null;
}
