import type { EducationInput } from '@/data/professional-profile/records';
import { Input } from '@/design/Input';
import { useTranslate } from '@/i18n/LocaleProvider';

import { PeriodFields } from '../PeriodFields';

interface StudyFormProps {
  value: EducationInput;
  onChange: (value: EducationInput) => void;
}

export function StudyForm({ value, onChange }: StudyFormProps) {
  const t = useTranslate();
  const change = (changes: Partial<EducationInput>) => onChange({ ...value, ...changes });
  return (
    <>
      <Input
        label={t('proOnboarding.history.school')}
        value={value.school}
        onChangeText={(school) => change({ school })}
      />
      <Input
        label={t('proOnboarding.history.qualification')}
        value={value.degree}
        onChangeText={(degree) => change({ degree })}
      />
      <Input
        label={t('proOnboarding.history.field')}
        value={value.field}
        onChangeText={(field) => change({ field })}
      />
      <PeriodFields
        start={value.startYear}
        end={value.endYear}
        onChangeStart={(startYear) => change({ startYear })}
        onChangeEnd={(endYear) => change({ endYear })}
        ongoing={{
          label: t('proOnboarding.history.studying'),
          value: !!value.current,
          onChange: (current) => change({ current }),
        }}
      />
    </>
  );
}
