import type { PricingModel, ServiceOffering } from '@/core/worker/records';

export const PRICING_MODELS: readonly PricingModel[] = [
  'HOURLY',
  'DAILY',
  'PER_PROJECT',
  'FIXED',
  'STARTING_FROM',
  'QUOTE_ON_VISIT',
];

/** Whether clients can book the service: it says what it is, and what it costs. */
export const isOfferingSellable = ({ description, pricingModel, price }: ServiceOffering): boolean =>
  !!description?.trim() && (pricingModel === 'QUOTE_ON_VISIT' || (!!pricingModel && (price ?? 0) > 0));
