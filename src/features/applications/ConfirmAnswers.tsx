import { StyleSheet } from 'react-native';

import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { screeningWarning } from './screening-warning';

interface ConfirmAnswersProps {
  visible: boolean;
  /** Of the questions. */
  count: number;
  onClose: () => void;
  onSubmit: () => void;
}

/** Asks once more, as there is no second attempt. */
export function ConfirmAnswers({ visible, count, onClose, onSubmit }: ConfirmAnswersProps) {
  const t = useTranslate();
  return (
    <designV1.Modal
      visible={visible}
      dismissOnBackdrop={false}
      onClose={onClose}
      title={t('jobs.apply.confirmTitle')}
      caption={screeningWarning(count, t)}
      footer={
        <>
          <Button
            variant="outline"
            size="lg"
            label={t('bookings.dispute.back')}
            onPress={onClose}
            style={styles.button}
          />
          <Button size="lg" label={t('jobs.apply.submitAnswers')} onPress={onSubmit} style={styles.button} />
        </>
      }
    >
      <Text variant="bodySm" tone="muted" align="center">
        {t('jobs.apply.confirmBody')}
      </Text>
    </designV1.Modal>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
