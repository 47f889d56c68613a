// The package's own entry reads a sample file when it thinks that nobody required it.
declare module 'pdf-parse/lib/pdf-parse.js' {
  export interface PdfPage {
    /** Its corners: left, bottom, right, top. */
    view: [number, number, number, number];
    getTextContent(): Promise<{ items: PdfText[] }>;
  }
  interface PdfText {
    str: string;
    width: number;
    fontName: string;
    /** Begins with the size of the letters and ends with the place on the page. */
    transform: [number, number, number, number, number, number];
  }
  interface Options {
    pagerender: (page: PdfPage) => Promise<string>;
  }
  export default function parse(
    content: Uint8Array,
    options?: Options,
  ): Promise<{ text: string; numpages: number }>;
}
