import { IconTile } from '@/design/IconTile';
import { Input, type InputProps } from '@/design/Input';
import { useTranslate } from '@/i18n/LocaleProvider';

/** Every field of an account's e-mail address. */
export function EmailField(input: InputProps) {
  const t = useTranslate();
  return (
    <Input
      variant="filled"
      label={t('email.label')}
      placeholder={t('email.placeholder')}
      leading={<IconTile icon="letter-bold" size={36} tone="sky" />}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      {...input}
    />
  );
}
