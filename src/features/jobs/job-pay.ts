import type { Job, PaymentFrequency } from '@/data/jobs/records';
import type { PlainKey, Translate } from '@/i18n/keys';

interface JobPay {
  amount: string;
  /** What the amount is for: "/ month". */
  period?: string;
}

type PayMembers = Pick<
  Job,
  'salary' | 'paymentFrequency' | 'minHourlyRate' | 'maxHourlyRate' | 'fixedBudget' | 'budget'
>;

/** What a job pays, wherever it is shown; null when the employer doesn't tell. `format` is that of `useFormat()`. */
export function jobPay(
  { salary, paymentFrequency, minHourlyRate: min, maxHourlyRate: max, fixedBudget, budget }: PayMembers,
  t: Translate,
  { formatMoney }: { formatMoney: (amount: number) => string },
): JobPay | null {
  const frequency = paymentFrequency && periods[paymentFrequency];
  const period = frequency && t(frequency);
  if (salary?.trim()) return { amount: salary.trim(), period };

  const perHour = t('format.unit.hour');
  if (min != null && max != null && max > min)
    return { amount: `${formatMoney(min)} – ${formatMoney(max)}`, period: perHour };
  const rate = min ?? max;
  if (rate != null) return { amount: formatMoney(rate), period: perHour };

  const total = fixedBudget ?? budget;
  return total == null ? null : { amount: formatMoney(total), period: period ?? t('jobs.pay.fixed') };
}

const periods: Partial<Record<string, PlainKey>> = {
  WEEKLY: 'jobs.pay.WEEKLY',
  BIWEEKLY: 'jobs.pay.BIWEEKLY',
  MONTHLY: 'jobs.pay.MONTHLY',
  ON_MILESTONE: 'jobs.pay.ON_MILESTONE',
} satisfies Record<PaymentFrequency, PlainKey>;
