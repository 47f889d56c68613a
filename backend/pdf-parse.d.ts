// The package's own entry reads a sample file when it thinks that nobody required it.
declare module 'pdf-parse/lib/pdf-parse.js' {
  export interface PdfPage {
    getTextContent(): Promise<{ items: PdfText[] }>;
  }
  interface PdfText {
    str: string;
    width: number;
    /** Begins with the size of the letters and ends with the place on the page. */
    transform: [number, number, number, number, number, number];
  }
  interface Options {
    pagerender: (page: PdfPage) => Promise<string>;
  }
  export default function parse(
    content: Buffer,
    options?: Options,
  ): Promise<{ text: string; numpages: number }>;
}
