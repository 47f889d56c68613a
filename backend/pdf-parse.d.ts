// The package's own entry reads a sample file when it thinks that nobody required it.
declare module 'pdf-parse/lib/pdf-parse.js' {
  export default function parse(content: Buffer): Promise<{ text: string; numpages: number }>;
}
