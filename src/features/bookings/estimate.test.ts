import { amountOf } from '../../../backend/domains/booking-rules';
import { serviceOffering, worker } from '../../../test/records';
import { endDateForHours, estimateBasis, estimateBookingTotal, serviceRate } from './estimate';

const at = (day: number, time: string) => new Date(`2040-05-${day}T${time}:00`);

test.each([
  ['HOURLY', 5000, 3, 15_000],
  ['HOURLY', 5000, 12, 60_000],
  ['DAILY', 8000, 12, 8000],
  ['PER_PROJECT', 30_000, 3, 30_000],
  ['FIXED', 30_000, 3, 30_000],
  ['STARTING_FROM', 30_000, 3, 30_000],
  ['STARTING_FROM', null, 3, null],
  ['HOURLY', 0, 3, null],
  ['QUOTE_ON_VISIT', 5000, 3, null],
] as const)(
  'a %s service at %p for %i hours is estimated, and later charged, at %p',
  (model, price, hours, total) => {
    const offering = serviceOffering({ pricingModel: model, price });
    const startDate = at(14, '19:00');
    const endDate = endDateForHours(startDate, hours);

    // The worker's own rate has no say in it.
    const rate = serviceRate(worker({ rate: 100, rateType: 'DAILY' }), offering);
    expect(estimateBookingTotal({ ...rate, startDate, endDate })).toBe(total);
    expect(amountOf(model, price, startDate.toISOString(), endDate.toISOString())).toBe(total ?? 0);
  },
);

test('a worker without services is booked at their own rate', () => {
  const startDate = at(14, '09:00');
  const own = serviceRate(worker({ rate: 4000, rateType: 'HOURLY', serviceOfferings: [] }));
  expect(estimateBookingTotal({ ...own, startDate, endDate: at(14, '12:00') })).toBe(12_000);
});

test.each([
  ['HOURLY', at(14, '09:00'), at(14, '10:00'), { unit: 'hour', count: 1 }],
  ['HOURLY', at(14, '09:00'), at(14, '10:01'), { unit: 'hour', count: 2 }],
  ['HOURLY', at(14, '09:00'), at(14, '08:00'), { unit: 'hour', count: 1 }],
  ['DAILY', at(14, '23:30'), at(15, '00:30'), { unit: 'day', count: 1 }],
  ['DAILY', at(14, '19:00'), at(17, '07:00'), { unit: 'day', count: 3 }],
  ['FIXED', at(14, '09:00'), at(17, '09:00'), null],
])('%s counts %s to %s as %j', (rateType, startDate, endDate, basis) => {
  expect(estimateBasis({ rateType, startDate, endDate })).toEqual(basis);
});
