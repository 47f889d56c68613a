/** Years of experience as typed; null for an empty text and for anything but a number from 0 on. */
export function parseYears(text: string): number | null {
  const years = text.trim();
  return /^(\d+\.?\d*|\.\d+)$/.test(years) && Number.isFinite(Number(years)) ? Number(years) : null;
}
