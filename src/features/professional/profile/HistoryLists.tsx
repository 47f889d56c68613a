import { StyleSheet, View } from 'react-native';

import { isRecordId } from '@/core/query/record-id';
import type { ProfileEducation, ProfileExperience } from '@/data/professional-profile/records';
import { Icon } from '@/design/Icon';
import { colors, radius, tints } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { periodText } from '../period';
import { HistoryRow } from './HistoryRow';

interface ExperienceListProps {
  experiences: readonly ProfileExperience[];
  /** Without it the rows can only be read, as those that the server has yet to number. */
  onEdit?: (experience: ProfileExperience) => void;
}

export function ExperienceList({ experiences, onEdit }: ExperienceListProps) {
  const t = useTranslate();
  return experiences.map((experience, index) => {
    const { id, title, company, location, startDate, endDate, current } = experience;
    const period = periodText(startDate.year, current ? t('profile.present') : endDate.year);
    return (
      <HistoryRow
        key={id}
        leading={<designV1.Avatar name={company} size={42} />}
        title={title}
        subtitle={company}
        meta={metaOf(period, location)}
        onPress={onEdit && isRecordId(id) ? () => onEdit(experience) : undefined}
        divided={index < experiences.length - 1}
      />
    );
  });
}

interface EducationListProps {
  educations: readonly ProfileEducation[];
  onEdit?: (education: ProfileEducation) => void;
}

export function EducationList({ educations, onEdit }: EducationListProps) {
  const t = useTranslate();
  return educations.map((education, index) => {
    const { id, school, degree, field, location, startYear, endYear, current } = education;
    const period = periodText(startYear, current ? t('profile.present') : endYear);
    return (
      <HistoryRow
        key={id}
        leading={
          <View style={styles.cap}>
            <Icon name="square-academic-cap-linear" size={22} color={colors.primary} />
          </View>
        }
        title={[degree, field].filter(Boolean).join(', ')}
        subtitle={school}
        meta={metaOf(period, location)}
        onPress={onEdit && isRecordId(id) ? () => onEdit(education) : undefined}
        divided={index < educations.length - 1}
      />
    );
  });
}

const metaOf = (period: string, location?: string) => [period, location?.trim()].filter(Boolean).join(' · ');

const styles = StyleSheet.create({
  cap: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 42,
    height: 42,
    borderRadius: radius.control,
    backgroundColor: tints.primary09,
  },
});
