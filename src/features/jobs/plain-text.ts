/** What is written in simple HTML, as text. */
export const plainText = (html: string): string =>
  replacements.reduce((text, [pattern, plain]) => text.replace(pattern, plain), html).trim();

/** In this order: an entity is read only when the tags are gone, so that a quoted tag stays. */
const replacements: [RegExp, string][] = [
  [/<br\s*\/?>/gi, '\n'],
  [/<\/(p|div|li|h[1-6])>/gi, '\n'],
  [/<li(\s[^>]*)?>/gi, '• '],
  // Only what begins like a tag: people also write "<12 m2", or an address between such signs.
  [/<(\/?[a-z][\w:-]*(\s[^>]*|\/)?|!--[^>]*)>/gi, ''],
  [/&nbsp;/gi, ' '],
  [/&amp;/gi, '&'],
  [/&lt;/gi, '<'],
  [/&gt;/gi, '>'],
  [/&#39;/g, "'"],
  [/&quot;/gi, '"'],
  [/\n{3,}/g, '\n\n'],
];
