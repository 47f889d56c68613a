/** One or two capital letters for a person or company: of the first and the last word. */
export function initialsOf(name?: string | null) {
  const words = (name ?? '').split(/[\s()-]+/).filter(Boolean);
  const ends = words.length > 1 ? [words[0], words.at(-1)] : words;
  return ends
    .map((word) => firstCharacter(word))
    .join('')
    .toUpperCase();
}

/** A letter outside the basic plane takes two code units and must not be cut in half. */
const firstCharacter = (word = '') => [...word][0] ?? '';
