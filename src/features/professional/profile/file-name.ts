/** The last part of a file's address, as people write it; empty when there is none, or a server has made it up. */
export function fileNameOf(url: string): string {
  try {
    const name = decodeURIComponent(new URL(url).pathname.split('/').at(-1) ?? '');
    return isMadeUp(name) ? '' : name;
  } catch {
    return '';
  }
}

/** "sXm4Gy2K….pdf": people don't keep changing between capitals, small letters and digits. */
const isMadeUp = (name: string) =>
  (name.match(/[a-z](?=[A-Z\d])|[A-Z](?=\d)|\d(?=[a-zA-Z])/g)?.length ?? 0) > 6;
