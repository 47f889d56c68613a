import mammoth from 'mammoth';
import readPdf from 'pdf-parse/lib/pdf-parse.js';

import { textOfPage } from './page';

/** Pictures are kept, but hold no text; a damaged file holds none either. */
export async function textOf({ type, content }: { type: string; content: Buffer }) {
  try {
    if (type === 'pdf') {
      // A small Buffer shares its memory with others, and the reader would take all of that for the file.
      const { text, numpages } = await readPdf(new Uint8Array(content), { pagerender: textOfPage });
      return { text, pageCount: numpages };
    }
    if (type === 'docx') return { text: await textOfWord(content) };
  } catch {
    // As a reader sees it, there is nothing in it.
  }
  return { text: '' };
}

/** With a dot before the points of lists, and the short cells of a table beside each other. */
async function textOfWord(buffer: Buffer): Promise<string> {
  const noPicture = mammoth.images.imgElement(async () => ({ src: '' }));
  const { value: page } = await mammoth.convertToHtml({ buffer }, { convertImage: noPicture });
  const letters: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"' };
  return page
    .replace(/<td>(?:<p>)?((?:(?!<\/?(?:p|td|li)>)[^])*)(?:<\/p>)?<\/td>(?=<td>)/g, '$1\t')
    .replace(/<li>/g, '\n• ')
    .replace(/<br \/>|<\/(?:p|h\d|td|li)>/g, '\n')
    .replace(/<[^>]*>/g, '')
    .replace(/&(\w+);/g, (entity, name: string) => letters[name] ?? entity);
}
