import { Directory, File, Paths } from 'expo-file-system';

// Small files in the app's own folder. A new text stands beside the old one until it is whole, so that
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

/** Copies a file that lies where the phone clears up, such as a picture; gives the address of what stays. */
export async function keepFile(uri: string, name: string): Promise<string> {
  const kept = fileOf(name);
  await new File(uri).copy(kept);
  return kept.uri;
}

export async function deleteFile(name: string): Promise<void> {
  for (const file of [nextOf(name), fileOf(name)]) if (file.exists) file.delete();
}

/** Deletes every file whose name begins so. */
export async function deleteFiles(start: string): Promise<void> {
  for (const file of Paths.document.list()) if (file.name.startsWith(start)) file.delete();
}

/** The newest file with something in it that has come into a folder of the cache between these moments. */
export async function newestInCache(folder: string, since: number, until: number): Promise<string | null> {
  const directory = new Directory(Paths.cache, folder);
  const files = directory.exists ? directory.list().filter((entry) => entry instanceof File) : [];
  const recent = files
    .map(({ uri, size, modificationTime }) => ({ uri, size, at: modificationTime ?? 0 }))
    .filter(({ size, at }) => size > 0 && at >= since && at < until)
    .sort((a, b) => b.at - a.at);
  return recent[0]?.uri ?? null;
}

export async function isReadable(uri: string): Promise<boolean> {
  try {
    return new File(uri).exists;
  } catch {
    return false; // no address of a file at all
  }
}

export const readBytes = (uri: string) => new File(uri).bytes();
