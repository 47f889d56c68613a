import { StyleSheet, View } from 'react-native';

import { goBackTo, Redirect } from '@/core/links/links';
import { Button } from '@/design/Button';
import { Screen } from '@/design/Screen';
import { StateBlock } from '@/design/StateBlock';
import { useTranslate } from '@/i18n/LocaleProvider';

import { OwnProfile } from '../OwnProfile';
import { WizardLoadingState } from './WizardLoadingState';

/** Behind the trust step: only who has sent a document has something to wait for. */
export const VerificationPendingScreen = () => (
  <OwnProfile placeholder={<WizardLoadingState step="trust" />}>
    {({ identityVerification }) =>
      identityVerification ? <Pending /> : <Redirect href="/(auth)/onboarding/local/trust" />
    }
  </OwnProfile>
);

/** The identity document has arrived, and nobody has to wait for its check. */
function Pending() {
  const t = useTranslate();
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <View style={styles.centre}>
        <StateBlock
          icon="shield-check-bold"
          title={t('localOnboarding.pending.title')}
          message={t('localOnboarding.pending.body')}
          actionLabel={t('localOnboarding.pending.continue')}
          onAction={() => goBackTo('/(auth)/onboarding/local/trust')}
        />
      </View>
      <Button
        label={t('localOnboarding.pending.review')}
        onPress={() => goBackTo('/(auth)/onboarding/local/review')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ centre: { flexGrow: 1, justifyContent: 'center' } });
