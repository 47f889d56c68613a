import { amountOf } from './booking-rules';

test.each([
  // Two hours and a minute are three started hours.
  ['HOURLY', 5000, '2026-03-02T08:00+02:00', '2026-03-02T10:01+02:00', 15000],
  ['HOURLY', 1250.5, '2026-03-02T08:00+02:00', '2026-03-02T09:00+02:00', 1251],
  ['DAILY', 8000, '2026-03-02T08:00+02:00', '2026-03-02T17:00+02:00', 8000],
  ['DAILY', 8000, '2026-03-02T08:00+02:00', '2026-03-05T17:00+02:00', 24000],
  // The days are Kigali's: there it is past midnight, though not yet in UTC.
  ['DAILY', 8000, '2026-03-02T20:00+02:00', '2026-03-04T00:30+02:00', 16000],
  ['FIXED', 15000, '2026-03-02T08:00+02:00', '2026-03-05T17:00+02:00', 15000],
  ['PER_SERVICE', 15000, '2026-03-02T08:00+02:00', '2026-03-02T17:00+02:00', 15000],
  ['QUOTE_ON_VISIT', 15000, '2026-03-02T08:00+02:00', '2026-03-02T17:00+02:00', 0],
  ['HOURLY', null, '2026-03-02T08:00+02:00', '2026-03-02T17:00+02:00', 0],
] as const)('%s at %s from %s to %s costs %i', (model, price, start, end, amount) => {
  expect(amountOf(model, price, start, end)).toBe(amount);
});
