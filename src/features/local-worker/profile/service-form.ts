import type { PricingModel, ServiceOffering } from '@/core/worker/records';
import type { ServiceOfferingInput } from '@/core/worker/service';
import { formatAmountInput, parseAmount } from '@/i18n/formatters';
import type { PlainKey } from '@/i18n/keys';

/** What the sheet holds while a service is being written. */
export interface ServiceForm {
  title: string;
  description: string;
  /** Has no field of its own: what the service had is handed back. */
  notIncluded: string;
  /** As shown: "12,500". It outlasts a change to a model without a price. */
  price: string;
  pricingModel: PricingModel;
  tags: string[];
  /** A tag that is still being typed. */
  newTag: string;
}

export const serviceFormOf = (offering?: ServiceOffering | null): ServiceForm => ({
  title: offering?.title ?? '',
  description: offering?.description ?? '',
  notIncluded: offering?.notIncluded ?? '',
  price: formatAmountInput(String(offering?.price ?? '')),
  pricingModel: offering?.pricingModel ?? 'HOURLY',
  tags: offering?.tags ?? [],
  newTag: '',
});

type Problems = Partial<Record<'title' | 'description' | 'price', PlainKey>>;

/** What still keeps the service from being saved, by field. */
export function serviceProblems({ title, description, price, pricingModel }: ServiceForm): Problems {
  const problems: Problems = {};
  if (!title.trim()) problems.title = 'onboarding.service.errors.title';
  if (!description.trim()) problems.description = 'onboarding.service.errors.description';
  if (pricingModel !== 'QUOTE_ON_VISIT' && !parseAmount(price))
    problems.price = 'onboarding.service.errors.price';
  return problems;
}

/** The service to save. A tag that is still being typed belongs to it. */
export const serviceOf = ({ price, newTag, ...form }: ServiceForm): ServiceOfferingInput => ({
  ...form,
  title: form.title.trim(),
  description: form.description.trim(),
  notIncluded: form.notIncluded.trim(),
  price: form.pricingModel === 'QUOTE_ON_VISIT' ? null : parseAmount(price),
  tags: withTag(form.tags, newTag),
});

/** A comma in what was typed parts two tags; one that is there already is not added again. */
export const withTag = (tags: readonly string[], typed: string): string[] =>
  [...new Set([...tags, ...typed.split(',').map((tag) => tag.trim())])].filter(Boolean);
