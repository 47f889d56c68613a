/** Opens a page, a map or a call outside the app. */
export async function openUrl(url: string): Promise<boolean> {
  window.open(url, '_blank', 'noopener,noreferrer');
  return true;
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
