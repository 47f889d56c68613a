import { File, Paths } from 'expo-file-system';

// Small text files in the app's own folder. A new text stands beside the old one until it is whole, so that
// neither is lost when the phone ends the app in the middle.
const fileOf = (name: string) => new File(Paths.document, name);
const nextOf = (name: string) => new File(Paths.document, `${name}.next`);

/** Null when there is no such file. */
export async function readText(name: string): Promise<string | null> {
  const file = [fileOf(name), nextOf(name)].find(({ exists }) => exists);
  return file ? file.textSync() : null;
}

export async function writeText(name: string, text: string): Promise<void> {
  const next = nextOf(name);
  next.write(text);
  next.moveSync(fileOf(name), { overwrite: true });
}

export async function deleteText(name: string): Promise<void> {
  for (const file of [nextOf(name), fileOf(name)]) if (file.exists) file.delete();
}

export const readBytes = (uri: string) => new File(uri).bytes();
