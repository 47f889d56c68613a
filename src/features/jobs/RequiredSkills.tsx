import { StyleSheet, View } from 'react-native';

import { Chip } from '@/design/Chip';
import { Placeholder } from '@/design/Placeholder';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import { capitalized } from '@/i18n/capitalized';
import { useTranslate } from '@/i18n/LocaleProvider';

import { partitionSkills, skillsCaption } from './job-skills';

interface RequiredSkillsProps {
  required: readonly string[];
  owned?: readonly string[];
  /** Says in words how many of them the person has. */
  showCaption?: boolean;
}

/** What a job asks for: first what the person who reads it has, then what they lack. */
export function RequiredSkills({ required, owned = [], showCaption = false }: RequiredSkillsProps) {
  const t = useTranslate();
  const { matched, missing } = partitionSkills(required, owned);
  const caption = showCaption && skillsCaption(matched.length, required.length, t);
  return (
    <View style={styles.section}>
      <Text variant="h5">{t('jobs.skills.title')}</Text>
      {caption && (
        <Text variant="caption" tone="subtle">
          {capitalized(caption)}
        </Text>
      )}
      {required.length ? (
        <View style={styles.chips}>
          {matched.map((name, index) => (
            <Chip
              key={`${name} ${index}`}
              tone="success"
              icon="check-circle-bold"
              iconColor={colors.success}
              label={name}
            />
          ))}
          {missing.map((name, index) => (
            <Chip key={`${name} ${index}`} label={name} />
          ))}
        </View>
      ) : (
        <Placeholder message={t('jobs.skills.empty')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
