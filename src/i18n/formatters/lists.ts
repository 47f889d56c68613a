import { t } from '../t';

/** "A, B and C"; in English, `serial` puts a comma before the "and" of three and more. */
export function formatList(items: string[], serial = false): string {
  const last = items.at(-1) ?? '';
  if (items.length < 2) return last;
  const rest = items.slice(0, -1).join(t('format.list.separator'));
  return t(serial && items.length > 2 ? 'format.list.lastSerial' : 'format.list.last', { rest, last });
}
