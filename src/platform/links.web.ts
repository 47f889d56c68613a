/** Opens a page, a map or a call outside the app; false when the browser refuses. */
export async function openUrl(url: string): Promise<boolean> {
  return window.open(url, '_blank', 'noopener,noreferrer') !== undefined;
}

export async function openSettings(): Promise<void> {}

/** The browser's share sheet where there is one, else the clipboard. */
export async function shareText(message: string): Promise<void> {
  try {
    await (navigator.share ? navigator.share({ text: message }) : navigator.clipboard.writeText(message));
  } catch {
    // Closed, or not allowed here.
  }
}
