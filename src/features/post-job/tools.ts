import type { Translate } from '@/i18n/keys';

export const toolSuggestions = (t: Translate): string[] => [
  t('postJob.tools.ladder'),
  t('postJob.tools.drill'),
  t('postJob.tools.handTools'),
  t('postJob.tools.safety'),
  t('postJob.tools.brushes'),
  t('postJob.tools.cleaning'),
  t('postJob.tools.wheelbarrow'),
  t('postJob.tools.generator'),
];

/** The list with what was typed, unless that is nothing or stands in it already. */
export function withTool(tools: string[], typed: string): string[] {
  const tool = typed.trim();
  const isListed = tools.some((listed) => listed.toLowerCase() === tool.toLowerCase());
  return !tool || isListed ? tools : [...tools, tool];
}
