// What a browser writes to files is gone after a reload.
const keyOf = (name: string) => `file:${name}`;

export async function readText(name: string): Promise<string | null> {
  return localStorage.getItem(keyOf(name));
}

export async function writeText(name: string, text: string): Promise<void> {
  localStorage.setItem(keyOf(name), text);
}

/** The address holds the whole file: any other ends with the page. */
export async function keepFile(uri: string): Promise<string> {
  const content = await (await fetch(uri)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}

export async function deleteFile(name: string): Promise<void> {
  localStorage.removeItem(keyOf(name));
}

export async function deleteFiles(start: string): Promise<void> {
  for (const key of Object.keys(localStorage)) if (key.startsWith(keyOf(start))) localStorage.removeItem(key);
}

/** No browser ends a page for its camera. */
export const newestInCache = async (): Promise<string | null> => null;

/** The browser's copies end with the page. */
export const deletePicked = async (): Promise<void> => undefined;

export const isReadable = (uri: string): Promise<boolean> =>
  fetch(uri).then(
    ({ ok }) => ok,
    () => false,
  );
