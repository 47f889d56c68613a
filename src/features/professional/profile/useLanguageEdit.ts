import { useSubmit } from '@/core/query/useSubmit';
import { useSetLanguagesMutation } from '@/data/professional-profile/queries';
import type { ProfileLanguage } from '@/data/professional-profile/records';
import { useTranslate } from '@/i18n/LocaleProvider';
import { showAlert } from '@/platform/alert';

interface LanguageEditOptions {
  profileId: number;
  /** The new language that has arrived although its answer got lost. */
  findAdded: () => Promise<ProfileLanguage | undefined>;
  onSent: () => void;
}

/** For a language that is added, or spoken better by now. */
export function useLanguageEdit({ profileId, findAdded, onSent }: LanguageEditOptions) {
  const t = useTranslate();
  const save = useSetLanguagesMutation().mutateAsync;
  return useSubmit(save, {
    name: t('profile.edit.titles.language'),
    onSent,
    ifEarlierArrived: {
      change: async (_earlier, { languages }) => {
        const added = await findAdded();
        if (!added || added.languageId === languages.at(-1)?.languageId)
          return save({ profileId, languages });
        // No language can be taken out again: a second one is only added by who knows of the first.
        const name = added.language?.name || t('profile.languageNumber', { id: added.languageId });
        showAlert(
          t('localOnboarding.services.added', { count: 1 }),
          `${name} · ${t(`profile.levels.${added.level}`)}`,
        );
      },
    },
  });
}
