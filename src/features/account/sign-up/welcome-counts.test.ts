import { approximateCount } from '@/i18n/formatters';

import { cardFigures } from './welcome-counts';

const loaded = (data: number | null) => ({ isPending: false, data });
const failed = { isPending: false };
const loading = { isPending: true };

test.each([
  ['both known', [loaded(37), loaded(240)], '250+', ['37', '200+']],
  ['one still loading', [loaded(37), loading], null, ['—', '—']],
  ['nothing there yet', [loaded(0), loaded(0)], null, ['0', '0']],
  ['one failed', [failed, loaded(1234)], '1,200+', ['—', '1,200+']],
  ['both failed', [failed, loaded(null)], null, ['—', '—']],
])('%s', (_, counts, total, lines) => {
  expect(cardFigures(counts, approximateCount)).toEqual({ total, lines });
});
