import type { PublicWorker } from '@/core/worker/records';

type Rates = Pick<PublicWorker, 'serviceOfferings' | 'rate' | 'rateType'>;

/** The price that a worker is listed with: the cheapest service's, or the worker's own rate. */
export function leadingPrice({ serviceOfferings, rate, rateType }: Rates) {
  const [cheapest] = serviceOfferings
    .filter(({ price, pricingModel }) => price !== null || pricingModel === 'QUOTE_ON_VISIT')
    .sort((a, b) => (a.price ?? Infinity) - (b.price ?? Infinity) || 0); // two without a price: no difference
  return cheapest ?? { price: rate, pricingModel: rateType };
}
