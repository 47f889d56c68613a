import type { Job } from '@/data/jobs/records';
import * as format from '@/i18n/formatters';
import { t } from '@/i18n/t';

import { jobPay } from './job-pay';

test.each<[Partial<Job>, string | null]>([
  [{ salary: ' RWF 500,000 ', paymentFrequency: 'MONTHLY', minHourlyRate: 3000 }, 'RWF 500,000 / month'],
  [{ salary: 'RWF 500,000' }, 'RWF 500,000 -'],
  [{ salary: ' ', minHourlyRate: 2000, maxHourlyRate: 3000 }, 'RWF 2,000 – RWF 3,000 / hour'],
  [{ minHourlyRate: 3000, maxHourlyRate: 3000 }, 'RWF 3,000 / hour'],
  [{ minHourlyRate: 3000, maxHourlyRate: 2000 }, 'RWF 3,000 / hour'],
  [{ maxHourlyRate: 2000, budget: 9000 }, 'RWF 2,000 / hour'],
  [{ budget: 20_000, paymentFrequency: 'ON_MILESTONE' }, 'RWF 20,000 per milestone'],
  [{ fixedBudget: 12_000, budget: 20_000 }, 'RWF 12,000 fixed'],
  [{}, null],
])('%j pays %s', (members, text) => {
  const pay = jobPay(members, t, format);
  expect(pay && `${pay.amount} ${pay.period ?? '-'}`).toBe(text);
});
