import { OptionPicker, type PickerOption } from '@/components/OptionPicker';
import type { Translate } from '@/i18n/keys';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

import { RATE_TYPES } from './counter-offer';

export type OfferChoice = 'rateType' | 'day' | 'time';

interface CounterOfferPickerProps {
  visible: boolean;
  choice: OfferChoice;
  selected: string;
  onSelect: (value: string) => void;
  onClose: () => void;
}

/** What an offer lets the worker choose from. */
export function CounterOfferPicker({ choice, onSelect, ...picker }: CounterOfferPickerProps) {
  const t = useTranslate();
  const format = useFormat();
  return (
    <OptionPicker
      {...picker}
      title={t(titles[choice])}
      options={options[choice](t, format)}
      onSelect={({ value }) => onSelect(value)}
    />
  );
}

const titles = {
  rateType: 'bookings.offer.chargedPlaceholder',
  day: 'postJob.fields.startDate',
  time: 'bookings.offer.startTime',
} as const;

type Format = ReturnType<typeof useFormat>;

const options: Record<OfferChoice, (t: Translate, format: Format) => PickerOption[]> = {
  rateType: (t) => RATE_TYPES.map((value) => ({ value, label: t(`bookings.rateTypes.${value}`) })),
  day: (_, { upcomingDayOptions }) => upcomingDayOptions(45),
  time: (_, { timeSlotOptions }) => timeSlotOptions(),
};
