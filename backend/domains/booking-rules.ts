import type { PricingModel } from '@/core/worker/records';
import type { BookingStatus, RateType } from '@/data/bookings/records';
import { DAY, dayInKigali, HOUR } from '../world';

export type Mover = 'employer' | 'worker' | 'clock' | 'desk';

/** Who may bring a booking into a status, and from which ones. Everything else is refused. */
const MOVES: { to: BookingStatus; by: Mover; from: BookingStatus[] }[] = [
  { to: 'ACCEPTED', by: 'worker', from: ['PENDING'] },
  { to: 'DECLINED', by: 'worker', from: ['PENDING'] },
  { to: 'CANCELLED', by: 'employer', from: ['PENDING', 'ACCEPTED'] },
  { to: 'EXPIRED', by: 'clock', from: ['PENDING'] },
  { to: 'IN_PROGRESS', by: 'worker', from: ['ACCEPTED'] },
  { to: 'AWAITING_CONFIRMATION', by: 'worker', from: ['IN_PROGRESS'] },
  { to: 'DISPUTED', by: 'employer', from: ['IN_PROGRESS', 'AWAITING_CONFIRMATION'] },
  { to: 'COMPLETED', by: 'employer', from: ['AWAITING_CONFIRMATION'] },
  { to: 'COMPLETED', by: 'desk', from: ['DISPUTED'] },
];

export function judgeMove(
  from: BookingStatus,
  to: BookingStatus,
  by: Mover,
): 'fine' | 'notYours' | 'wrongState' {
  const moves = MOVES.filter((move) => move.to === to && move.by === by);
  if (moves.length === 0) return 'notYours';
  return moves.some((move) => move.from.includes(from)) ? 'fine' : 'wrongState';
}

/** Counted in Kigali, from 1970 on. */
const calendarDay = (instant: string) => Date.parse(dayInKigali(instant)) / DAY;

/** What a job of this length costs in whole francs; 0 when the price is told on the visit. */
export function amountOf(
  model: PricingModel | RateType,
  price: number | null,
  start: string,
  end: string,
): number {
  if (!price || model === 'QUOTE_ON_VISIT') return 0;
  if (model === 'HOURLY') return Math.round(price * Math.ceil((Date.parse(end) - Date.parse(start)) / HOUR));
  if (model === 'DAILY') return Math.round(price * Math.max(1, calendarDay(end) - calendarDay(start)));
  return Math.round(price);
}
