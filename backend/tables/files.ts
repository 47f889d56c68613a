interface StoredFile {
  /** Null for the pictures of the seed. */
  userId: number | null;
  type: string;
  content: Buffer;
}

export const fileTables = () => ({
  /** By path, such as "/files/7Gx….jpg": this is what records store. */
  files: new Map<string, StoredFile>(),
});
