// What a browser writes to files is gone after a reload.
const keyOf = (name: string) => `file:${name}`;

export async function readText(name: string): Promise<string | null> {
  return localStorage.getItem(keyOf(name));
}

export async function writeText(name: string, text: string): Promise<void> {
  localStorage.setItem(keyOf(name), text);
}

export async function deleteText(name: string): Promise<void> {
  localStorage.removeItem(keyOf(name));
}
