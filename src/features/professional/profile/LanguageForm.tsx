import { useState } from 'react';

import type { LanguageProficiency, ProfileLanguageOption } from '@/data/professional-profile/records';
import type { PlainKey } from '@/i18n/keys';
import { useTranslate } from '@/i18n/LocaleProvider';

import { ChipChoice } from './ChipChoice';
import { FormEnd, type FormState } from './FormEnd';
import type { ProfileEditSave } from './profile-edit';

interface LanguageFormProps {
  options: readonly ProfileLanguageOption[];
  state: FormState;
  onSave: (edit: ProfileEditSave) => void;
}

export function LanguageForm({ options, state, onSave }: LanguageFormProps) {
  const t = useTranslate();
  const [languageId, setLanguageId] = useState<number>();
  const [proficiency, setProficiency] = useState<LanguageProficiency>('INTERMEDIATE');
  const [errors, setErrors] = useState<PlainKey[]>([]);
  const choose = (id: number) => {
    setLanguageId(id);
    setErrors([]);
  };
  const save = () =>
    languageId
      ? onSave({ kind: 'language', language: { languageId, proficiency } })
      : setErrors(['profile.edit.errors.language']);
  return (
    <>
      <ChipChoice
        label={t('settings.menu.language')}
        options={options.map(({ id, localizedLabel, name }) => ({
          value: id,
          label: localizedLabel || name,
        }))}
        selected={languageId}
        onSelect={choose}
      />
      <ChipChoice
        label={t('profile.edit.proficiency')}
        options={LEVELS.map((level) => ({ value: level, label: t(`profile.levels.${level}`) }))}
        selected={proficiency}
        onSelect={setProficiency}
      />
      <FormEnd {...state} errors={errors} saveLabel={t('profile.edit.addLanguage')} onSave={save} />
    </>
  );
}

const LEVELS: readonly LanguageProficiency[] = ['BEGINNER', 'INTERMEDIATE', 'ADVANCED', 'NATIVE'];
