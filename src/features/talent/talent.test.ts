import { serviceOffering, worker } from '../../../test/records';
import { leadingPrice } from './leading-price';
import { formatReplyTime } from './reply-time';

const hourly = serviceOffering({ price: 300, pricingModel: 'HOURLY' });
const fixed = serviceOffering({ price: 500, pricingModel: 'FIXED' });
const onVisit = serviceOffering({ price: null, pricingModel: 'QUOTE_ON_VISIT' });
const unpriced = serviceOffering({ price: null, pricingModel: 'FIXED' });

test.each([
  ['the cheapest service', [onVisit, fixed, hourly], hourly],
  ['a service without a price, if it is quoted on the visit', [unpriced, onVisit], onVisit],
  ['the worker’s own rate without any', [unpriced], { price: 4000, pricingModel: 'DAILY' }],
])('a worker is listed with %s', (_, serviceOfferings, price) => {
  expect(leadingPrice(worker({ serviceOfferings, rate: 4000, rateType: 'DAILY' }))).toEqual(price);
});

test.each([
  [0, '0m'],
  [59.5, '60m'],
  [60, '1h'],
  [90, '2h'],
  [24 * 60 - 1, '24h'],
  [24 * 60, '1d'],
  [36 * 60, '2d'],
])('%d minutes until the reply read %s', (minutes, text) => {
  expect(formatReplyTime(minutes)).toBe(text);
});
