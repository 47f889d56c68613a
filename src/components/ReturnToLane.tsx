import { StyleSheet, View } from 'react-native';

import type { SeekerMode } from '@/core/session/records';
import { useSession } from '@/core/session/useSession';
import { useSwitchSeekerMode } from '@/data/account/useSwitchSeekerMode';
import { Banner } from '@/design/Banner';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { useTranslate } from '@/i18n/LocaleProvider';

/** Under the first step of a lane's wizard: the way back for somebody who has the other lane set up already. */
export function ReturnToLane({ wizard }: { wizard: SeekerMode }) {
  const t = useTranslate();
  const { user, capabilities } = useSession();
  const { switchTo, pending, message } = useSwitchSeekerMode();

  const other = wizard === 'INFORMAL' ? 'PROFESSIONAL' : 'INFORMAL';
  const isSetUp =
    other === 'PROFESSIONAL'
      ? capabilities?.isProfessionalWorker && user?.profile
      : capabilities?.isInformalWorker && user?.informalWorkerProfile;
  if (!isSetUp) return null;
  return (
    <View style={styles.link}>
      <Touchable
        label={null}
        pressedOpacity={0.7}
        disabled={pending}
        onPress={() => void switchTo(other)}
        style={styles.press}
      >
        <Text variant="buttonSm" tone="primary" align="center">
          {t(
            other === 'PROFESSIONAL'
              ? 'onboarding.returnToLane.professional'
              : 'onboarding.returnToLane.local',
          )}
        </Text>
      </Touchable>
      {message && <Banner tone="error" message={message} />}
    </View>
  );
}

const styles = StyleSheet.create({
  link: { gap: 8 },
  press: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
});
