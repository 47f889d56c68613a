import { StyleSheet } from 'react-native';

import { Text } from '@/design/Text';
import { Touchable, type TouchableProps } from '@/design/Touchable';

interface TextLinkProps extends Pick<TouchableProps, 'onPress' | 'disabled' | 'accessibilityRole'> {
  label: string;
  /** The question before it, such as "New to Norvelith?". */
  lead?: string;
}

/** A quiet way on below a form's main button. The whole line can be pressed. */
export const TextLink = ({ label, lead, disabled, ...press }: TextLinkProps) => (
  <Touchable {...press} label={null} disabled={disabled} style={styles.line}>
    <Text variant="bodySm" tone="subtle" align="center">
      {lead && `${lead.trim()} `}
      <Text variant="bodySmStrong" tone={disabled ? 'disabled' : 'primary'}>
        {label}
      </Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  line: { alignSelf: 'center', justifyContent: 'center', minHeight: 48, paddingHorizontal: 8 },
});
