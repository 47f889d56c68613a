/** Something before the "@", and a dot inside what follows it. */
export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text.trim());

/** "aline@example.com" becomes "al•••@example.com". */
export function maskEmail(text: string): string {
  const [name, domain] = text.trim().split('@');
  return name && domain ? `${name.slice(0, 2)}•••@${domain}` : text;
}
