import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Skill, TitleOption } from '@/data/taxonomy/records';
import { blockPillTone } from '@/design/block-tones';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { incompleteIn, missingFrom, reviewedProfile } from './activation';
import { CvReviewFrame } from './CvReviewFrame';
import { DraftFormEnd, type Picking } from './DraftFormEnd';
import { EditableField } from './EditableField';
import { titleIn, useProfessionalDraft } from './professional-draft';
import { SectionLabel } from './SectionLabel';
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

  const reviewed = { ...draft, skillIds };
  const profile = reviewedProfile(reviewed);
  const confirm = () =>
    activate(
      profile,
      missingFrom(reviewed, t('proOnboarding.review.errors.skills'), t),
      incompleteIn(reviewed, t),
    );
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
      <SectionLabel
        text={t('proOnboarding.review.skills')}
        meta={t('proOnboarding.review.saved', { count: skillIds.length })}
      />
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
      <DraftFormEnd
        profile={profile}
        titles={titles}
        picking={picking}
        onClose={() => setPicking(null)}
        problems={problems}
      />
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
