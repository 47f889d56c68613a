import { useAuth } from '@/core/session/AuthProvider';
import { Button } from '@/design/Button';
import { useTranslate } from '@/i18n/LocaleProvider';

/** The quiet way out of an account that isn't finished, or can't be loaded. What was saved waits on the server. */
export function SignOutButton() {
  const t = useTranslate();
  const { signOut } = useAuth();
  return <Button variant="ghost" label={t('common.signOut')} onPress={() => void signOut()} />;
}
