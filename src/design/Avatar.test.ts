import { toneFor } from './Avatar';

test.each([
  ['', 'sky'],
  ['A', 'accent'],
  ['Ab', 'lime'],
  ['abc', 'sky'],
  ['\u{1F601}', 'lime'],
])('the name "%s" is always %s', (name, tone) => expect(toneFor(name)).toBe(tone));
