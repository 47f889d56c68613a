import mammoth from 'mammoth';
import readPdf, { type PdfPage } from 'pdf-parse/lib/pdf-parse.js';

/** Pictures are kept, but hold no text; a damaged file holds none either. */
export async function textOf({ type, content }: { type: string; content: Buffer }) {
  try {
    if (type === 'pdf') {
      const { text, numpages } = await readPdf(content, { pagerender: textOfPage });
      return { text, pageCount: numpages };
    }
    if (type === 'docx') return { text: await textOfWord(content) };
  } catch {
    // As a reader sees it, there is nothing in it.
  }
  return { text: '' };
}

/** With a tab before what stands apart on its line, as dates at the margin do. */
async function textOfPage(page: PdfPage): Promise<string> {
  let text = '';
  let end = 0;
  let line = NaN;
  for (const { str, width, transform } of (await page.getTextContent()).items) {
    const [size, , , , x, y] = transform;
    const gap = (x - end) / size;
    if (y !== line) text += '\n';
    else if (gap > 0.15) text += gap > 1 ? '\t' : ' ';
    text += str;
    end = x + width;
    line = y;
  }
  return text;
}

/** With a dot before the points of lists. */
async function textOfWord(buffer: Buffer): Promise<string> {
  const noPicture = mammoth.images.imgElement(async () => ({ src: '' }));
  const { value: page } = await mammoth.convertToHtml({ buffer }, { convertImage: noPicture });
  const letters: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"' };
  return page
    .replace(/<li>/g, '\n• ')
    .replace(/<br \/>|<\/(?:p|h\d|td|li)>/g, '\n')
    .replace(/<[^>]*>/g, '')
    .replace(/&(\w+);/g, (entity, name: string) => letters[name] ?? entity);
}
