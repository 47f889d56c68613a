import type { ReactNode } from 'react';
import { Modal, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/design/Touchable';
import { colors, radius, shadows, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';
import { KeyboardAvoidingView, useKeyboardVisible } from '@/platform/keyboard';

interface PickerSheetProps {
  visible: boolean;
  /** Back and the backdrop ask for it; the caller then hides the sheet. */
  onClose: () => void;
  /** The sheet's height and corners. */
  style: ViewStyle;
  handle: { width: number; height: number };
  /** Unmounted while the sheet is hidden. */
  children: ReactNode;
}

/**
 * Slides up over the screen with a list to choose from, and stays between the status bar and the keyboard. It goes at
 * once: in a browser, what still slides away holds the focus and takes the next press.
 */
export const PickerSheet = ({ visible, ...sheet }: PickerSheetProps) => visible && <OpenSheet {...sheet} />;

function OpenSheet({ onClose, style, handle, children }: Omit<PickerSheetProps, 'visible'>) {
  const t = useTranslate();
  const { top, bottom } = useSafeAreaInsets();
  const typing = useKeyboardVisible();
  return (
    <Modal
      visible
      onRequestClose={onClose}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
    >
      <Touchable label={t('common.close')} pressedOpacity={1} onPress={onClose} style={styles.backdrop} />
      <KeyboardAvoidingView behavior="padding" style={[styles.screen, { paddingTop: top }]}>
        <View style={[styles.sheet, { paddingBottom: typing ? 0 : bottom }, style]}>
          <View style={[styles.handle, handle]} />
          {children}
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: tints.scrim },
  screen: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: { flexShrink: 1, paddingTop: 10, backgroundColor: colors.surface, ...shadows.sheet },
  handle: {
    alignSelf: 'center',
    marginBottom: spacing.md,
    borderRadius: radius.pill,
    backgroundColor: colors.borderMarker,
  },
});
