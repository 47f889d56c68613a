import type { WorkerReference } from '@/core/worker/records';
import { Input } from '@/design/Input';
import { useTranslate } from '@/i18n/LocaleProvider';

import { TrustEntryDialog } from './TrustEntryDialog';
import type { TrustEntry } from './useTrustEntry';

interface ReferenceDialogProps {
  reference: TrustEntry<WorkerReference>;
  visible: boolean;
  onClose: () => void;
}

/** Somebody who can vouch for the worker. */
export function ReferenceDialog({ reference, visible, onClose }: ReferenceDialogProps) {
  const t = useTranslate();
  const { entry, edit, submit, sending, message } = reference;
  return (
    <TrustEntryDialog
      visible={visible}
      onClose={onClose}
      title={t('localOnboarding.trust.references.submit')}
      submitLabel={t('localOnboarding.trust.references.submit')}
      onSubmit={() => submit(onClose)}
      sending={sending}
      message={message}
    >
      <Input
        label={t('localOnboarding.trust.references.name')}
        autoCapitalize="words"
        value={entry.name}
        onChangeText={(name) => edit({ name })}
      />
      <Input
        label={t('localOnboarding.trust.references.relationship')}
        placeholder={t('localOnboarding.trust.references.relationshipPlaceholder')}
        value={entry.relationship}
        onChangeText={(relationship) => edit({ relationship })}
      />
      <Input
        label={t('localOnboarding.trust.references.contact')}
        keyboardType="email-address" // it has the digits too
        autoCapitalize="none"
        autoCorrect={false}
        value={entry.contact}
        onChangeText={(contact) => edit({ contact })}
      />
    </TrustEntryDialog>
  );
}
