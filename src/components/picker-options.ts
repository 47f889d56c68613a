import type { PickerOption } from './OptionPicker';

/** An entry of the server's lists of trades, titles and skills as a choice: found by both of its names. */
export const namedOption = (id: number, name: string, localizedLabel?: string): PickerOption => ({
  value: String(id),
  label: localizedLabel || name,
  caption: localizedLabel && localizedLabel !== name ? name : undefined,
  searchKey: name,
});
