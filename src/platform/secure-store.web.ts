/** A browser has no secure store. Its own answers at once, so nothing can overtake. */
export async function getItem(key: string, unreadable: string | null = null): Promise<string | null> {
  try {
    return localStorage.getItem(key);
  } catch {
    return unreadable;
  }
}

export async function setItem(key: string, value: string): Promise<void> {
  localStorage.setItem(key, value);
}

export async function deleteItem(key: string): Promise<void> {
  localStorage.removeItem(key);
}
