import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Skill, TitleOption } from '@/data/taxonomy/records';
import { blockPillTone } from '@/design/block-tones';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { missingFrom, reviewedProfile } from './activation';
import { CvReviewFrame } from './CvReviewFrame';
import { DraftFormEnd, type Picking } from './DraftFormEnd';
import { EditableField } from './EditableField';
import { titleIn, useProfessionalDraft } from './professional-draft';
import { SkillEditor } from './SkillEditor';
import { useActivation } from './useActivation';

interface CvReviewFormProps {
  titles: TitleOption[];
  catalog: Skill[];
}

export function CvReviewForm({ titles, catalog }: CvReviewFormProps) {
  const t = useTranslate();
  const { draft, update } = useProfessionalDraft();
  const { activate, isPending, problems } = useActivation();
  const [picking, setPicking] = useState<Picking>(null);

  const skillIds = draft.skillIds.filter((id) => catalog.some((skill) => skill.id === id));
  const readSkills = draft.extractedSkills.length;

  const confirm = () => {
    const reviewed = { ...draft, skillIds };
    activate(reviewedProfile(reviewed), missingFrom(reviewed, t('proOnboarding.review.errors.skills'), t));
  };
  return (
    <CvReviewFrame
      footer={
        <>
          <Privacy />
          <PillButton
            tone={blockPillTone('sky')}
            label={t('proOnboarding.review.submit')}
            loading={isPending}
            onPress={confirm}
          />
        </>
      }
    >
      <EditableField
        emphasis="strong"
        label={t('proOnboarding.review.title')}
        value={titleIn(titles, draft)?.localizedLabel || draft.title}
        placeholder={t('proOnboarding.review.titlePlaceholder')}
        onPress={() => setPicking('title')}
      />
      <EditableField
        label={t('proOnboarding.review.where')}
        value={draft.districts.join(' · ')}
        placeholder={t('onboarding.area.districtsPlaceholder')}
        onPress={() => setPicking('districts')}
      />
      <View style={styles.heading}>
        <Text variant="h6" accessibilityRole="header" style={styles.grow}>
          {t('proOnboarding.review.skills')}
        </Text>
        <Text variant="captionStrong" tone="subtle">
          {t('proOnboarding.review.saved', { count: skillIds.length })}
        </Text>
      </View>
      <SkillEditor
        catalog={catalog}
        selected={skillIds}
        onChange={(chosen) => update({ skillIds: chosen })}
        caption={
          readSkills > skillIds.length
            ? t('proOnboarding.review.skillCaption', { read: readSkills, matched: skillIds.length })
            : undefined
        }
      />
      <DraftFormEnd titles={titles} picking={picking} onClose={() => setPicking(null)} problems={problems} />
    </CvReviewFrame>
  );
}

function Privacy() {
  const t = useTranslate();
  return (
    <View style={styles.privacy}>
      <Icon name="lock-keyhole-minimalistic-linear" size={15} color={colors.textSubtle} style={styles.lock} />
      <Text variant="micro" tone="subtle" style={styles.privacyText}>
        {t('proOnboarding.review.privacy')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 12, marginTop: spacing.sm },
  grow: { flex: 1 },
  privacy: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginBottom: spacing.sm,
  },
  lock: { flexShrink: 0 },
  privacyText: { flexShrink: 1 },
});
