import type { PlainKey } from '../keys';
import { numberFormat } from '../platform-formats';
import { getActiveLocale, t } from '../t';
import { unbroken } from '../unbroken';

type Amount = number | null | undefined;
type PricingModel = string | null | undefined;

interface Priced {
  priceLabel?: string | null;
  pricingModel?: PricingModel;
  price?: Amount;
}

/** "RWF 12,500"; empty for what is no amount. */
export function formatRwf(amount: Amount, tag?: string): string {
  return typeof amount === 'number' && Number.isFinite(amount) ? money(amount, tag) : '';
}

/** "RWF 12,500", also from a text; "Rate not set" for what is no amount. */
export function formatMoney(amount: Amount | string, tag?: string): string {
  const text = String(amount ?? '').trim();
  return (text && formatRwf(Number(text), tag)) || t('format.notSet.rate');
}

/** "1.5K" and "3M", for tiles. */
export function formatCompactAmount(amount: Amount): string {
  const whole = Math.round(amount || 0);
  const size = Math.abs(whole);
  if (size >= 1_000_000) return `${shortened(whole / 1_000_000)}M`;
  return size >= 1_000 ? `${shortened(whole / 1_000)}K` : String(whole);
}

/** The digits of what was typed, as a number. */
export function parseAmount(typed: string): number | null {
  const digits = typed.replace(/[^0-9]/g, '');
  return digits ? Number(digits) : null;
}

/** What an amount field shows while one types: "12,500" in every language. */
export function formatAmountInput(typed: string): string {
  const amount = parseAmount(typed);
  return amount === null ? '' : numberFormat('en-US').format(amount);
}

/** "/ hour", or empty for models without a unit. */
export function pricingUnit(model: PricingModel): string {
  const key = model ? units[model] : undefined;
  return key ? t(key) : '';
}

/** A price as its owner sets it up: "RWF 5,000 / hour". */
export function formatServicePrice(amount: Amount, model: PricingModel): string {
  if (model === 'QUOTE_ON_VISIT') return t('format.price.quoteOnVisit');
  const price = formatRwf(amount);
  if (!price) return '';
  if (model === 'STARTING_FROM') return t('format.price.from', { price });
  return `${price} ${pricingUnit(model)}`.trimEnd();
}

/** A price as others see it: "RWF 5,000/hr", or the server's own words for it. */
export function servicePriceLabel({ priceLabel, pricingModel, price: amount }: Priced): string {
  if (priceLabel) return priceLabel;
  if (pricingModel === 'QUOTE_ON_VISIT') return t('format.price.quoteOnVisit');
  if (amount === null || amount === undefined) return t('format.price.onRequest');
  const price = formatMoney(amount);
  const pattern = pricingModel ? pricePatterns[pricingModel] : undefined;
  return pattern ? t(pattern, { price }) : price;
}

/** "950+", for public statistics; null when there is nothing to boast of. */
export function approximateCount(count: unknown): string | null {
  if (typeof count !== 'number' || !Number.isFinite(count) || count < 1) return null;
  if (count < 100) return String(count);
  const step = count < 1_000 ? 50 : 100;
  return `${numberFormat().format(Math.floor(count / step) * step)}+`;
}

const units: Partial<Record<string, PlainKey>> = {
  HOURLY: 'format.unit.hour',
  DAILY: 'format.unit.day',
  PER_PROJECT: 'format.unit.project',
};

const pricePatterns: Partial<
  Record<string, 'format.price.perHour' | 'format.price.perDay' | 'format.price.from'>
> = {
  HOURLY: 'format.price.perHour',
  DAILY: 'format.price.perDay',
  STARTING_FROM: 'format.price.from',
};

const money = (amount: number, tag = `${getActiveLocale()}-RW`) =>
  unbroken(t('format.money', { amount: numberFormat(tag).format(amount) }));

/** One decimal below ten, unless it is a zero. */
const shortened = (amount: number) => amount.toFixed(Math.abs(amount) < 10 ? 1 : 0).replace('.0', '');
