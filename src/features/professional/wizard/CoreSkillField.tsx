import { StyleSheet, View } from 'react-native';

import { RefreshFailed } from '@/components/LoadedRecord';
import { router } from '@/core/links/links';
import { useSkillsQuery } from '@/data/taxonomy/queries';
import { Button } from '@/design/Button';
import { controlBox } from '@/design/control-box';
import { Skeleton } from '@/design/Skeleton';
import { Text } from '@/design/Text';
import { controlHeight, radius } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { useProfessionalDraft } from './professional-draft';
import { SkillEditor } from './SkillEditor';

/** What somebody can do in the profession that they chose. */
export function CoreSkillField({ titleId }: { titleId?: number }) {
  const t = useTranslate();
  return (
    <View>
      <View style={[controlBox.filled, styles.box]}>
        <Text variant="microStrong" tone="subtle">
          {t('proOnboarding.manual.skill')}
        </Text>
        {titleId ? <SkillsOfTitle titleId={titleId} /> : <TitleFirst />}
      </View>
      <Button
        variant="ghost"
        size="sm"
        label={t('proOnboarding.manual.importInstead')}
        onPress={() => router.push('/(auth)/onboarding/professional/cv-upload')}
      />
    </View>
  );
}

function TitleFirst() {
  const t = useTranslate();
  return (
    <Text variant="bodySm" tone="faint">
      {t('proOnboarding.manual.skillHint')}
    </Text>
  );
}

function SkillsOfTitle({ titleId }: { titleId: number }) {
  const { draft, update } = useProfessionalDraft();
  const skills = useSkillsQuery([titleId]);
  if (skills.data) {
    return (
      <SkillEditor
        catalog={skills.data}
        selected={draft.skillIds}
        onChange={(skillIds) => update({ skillIds })}
      />
    );
  }
  // An empty list to choose from would say that this profession has no skills.
  if (skills.isError) return <RefreshFailed error={skills.error} onRetry={skills.refetch} />;
  return <Skeleton height={controlHeight.sm} radius={radius.pill} />;
}

const styles = StyleSheet.create({
  box: { flexDirection: 'column', alignItems: 'stretch', gap: 10 },
});
