import type { PdfPage } from 'pdf-parse/lib/pdf-parse.js';

interface PageLine {
  text: string;
  left: number;
  /** Where the pieces of its last cell begin: a dot, and what stands beside it. */
  lefts: number[];
  right: number;
  y: number;
  /** How large its letters are, and in which font it begins. */
  size: number;
  font: string;
  /** How much room its first word takes. */
  firstWord: number;
}

/** The text of a page, line by line, with a tab before what stands apart: dates at the margin, cells of a table. */
export async function textOfPage(page: PdfPage): Promise<string> {
  const lines: PageLine[] = [];
  let margin = Infinity;
  for (const { str, width, transform, fontName } of (await page.getTextContent()).items) {
    const [size, , , , left, y] = transform;
    const right = left + width;
    margin = Math.min(margin, left);
    const row = lines.slice(-3).findIndex((line) => line.y === y);
    if (row < 0) {
      const firstWord = (width * str.search(/ |$/)) / str.length;
      lines.push({ text: str, left, lefts: [left], right, y, size, font: fontName, firstWord });
      continue;
    }
    // Further lines of the last cell belong to it.
    const [first, ...others] = lines.splice(Math.max(0, lines.length - 3) + row) as [PageLine, ...PageLine[]];
    const text = [first, ...others].map((line) => line.text).join(' ');
    const gap = others.length ? 2 : (left - first.right) / size;
    const between = gap > 1 ? '\t' : gap > 0.15 ? ' ' : '';
    const lefts = between === '\t' ? [left] : [...first.lefts, left];
    lines.push({ ...first, text: text + between + str, lefts, right });
  }
  return lines
    .map((line, index) => (isWrapped(lines[index - 1], line, page.view[2] - margin) ? ' ' : '\n') + line.text)
    .join('');
}

/** Whether a line only goes on with the one before, which had no room for its first word. */
function isWrapped(before: PageLine | undefined, line: PageLine, edge: number) {
  const { text, left, y, size, font, firstWord } = line;
  return (
    before !== undefined &&
    before.lefts.includes(left) &&
    before.right + 0.8 * size + firstWord > edge &&
    before.size === size &&
    before.font === font &&
    before.y - y < 1.9 * size &&
    !/^(?:[^\p{L}(]|from |since |depuis |kuva |\S+:$)/iu.test(text)
  );
}
