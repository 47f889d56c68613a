import type { ExperienceInput } from '@/data/professional-profile/records';
import { Input } from '@/design/Input';
import { useTranslate } from '@/i18n/LocaleProvider';

import { PeriodFields } from '../PeriodFields';

interface RoleFormProps {
  value: ExperienceInput;
  onChange: (value: ExperienceInput) => void;
}

export function RoleForm({ value, onChange }: RoleFormProps) {
  const t = useTranslate();
  const change = (changes: Partial<ExperienceInput>) => onChange({ ...value, ...changes });
  return (
    <>
      <Input
        label={t('proOnboarding.history.roleTitle')}
        value={value.title}
        onChangeText={(title) => change({ title })}
      />
      <Input
        label={t('proOnboarding.history.employer')}
        value={value.company}
        onChangeText={(company) => change({ company })}
      />
      <PeriodFields
        start={value.start_date?.year}
        end={value.end_date?.year}
        onChangeStart={(year) => change({ start_date: { ...value.start_date, year } })}
        onChangeEnd={(year) => change({ end_date: { ...value.end_date, year } })}
        ongoing={{
          label: t('proOnboarding.history.current'),
          value: !!value.is_current,
          onChange: (is_current) => change({ is_current }),
        }}
      />
    </>
  );
}
