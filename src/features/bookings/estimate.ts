import type { PublicWorker, ServiceOffering } from '@/core/worker/records';
import { daysAhead } from '@/i18n/calendar';

interface ServiceRate {
  /** Francs per hour, per day or for the whole job; null when the price is told on the visit. */
  rate: number | null;
  rateType: string | null;
}

export interface Estimated extends ServiceRate {
  startDate: Date;
  endDate: Date;
}

/** What is charged: the chosen service's price, or the worker's own rate when they have no services. */
export const serviceRate = (
  worker: Pick<PublicWorker, 'rate' | 'rateType'>,
  offering?: Pick<ServiceOffering, 'price' | 'pricingModel'>,
): ServiceRate => {
  const { rate, rateType } = offering
    ? { rate: offering.price, rateType: offering.pricingModel }
    : { rate: worker.rate, rateType: worker.rateType };
  return { rate: rateType === 'QUOTE_ON_VISIT' ? null : rate, rateType };
};

/** How often the rate is charged; null when it is the price of the whole job. */
export function estimateBasis({ rateType, startDate, endDate }: Omit<Estimated, 'rate'>) {
  if (rateType === 'HOURLY') return { unit: 'hour', count: billableHours(startDate, endDate) } as const;
  if (rateType === 'DAILY') return { unit: 'day', count: billableDays(startDate, endDate) } as const;
  return null;
}

/** What the server will charge for the same booking; null when nobody can tell yet. */
export function estimateBookingTotal({ rate, ...charged }: Estimated): number | null {
  if (!rate || rate < 0) return null;
  return rate * (estimateBasis(charged)?.count ?? 1);
}

/** By elapsed time, so that a change of the clocks neither adds nor takes an hour. */
export const endDateForHours = (start: Date, hours: number): Date =>
  new Date(start.getTime() + Math.max(1, hours) * HOUR_MS);

/** Started hours. */
const billableHours = (start: Date, end: Date) =>
  Math.max(1, Math.ceil((end.getTime() - start.getTime()) / HOUR_MS));

/** From one calendar date to the other, whatever the times. */
const billableDays = (start: Date, end: Date) => Math.max(1, daysAhead(end, start));

const HOUR_MS = 3_600_000;
