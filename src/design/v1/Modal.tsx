import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Modal as NativeModal, ScrollView, StyleSheet, View } from 'react-native';

import type { Sending } from '@/core/query/useSending';
import { useTranslate } from '@/i18n/LocaleProvider';
import { KeyboardAvoidingView } from '@/platform/keyboard';

import { OfflineBanner } from '../OfflineBanner';
import { Touchable } from '../Touchable';
import { WhileSending } from '../WhileSending';
import { Text } from './Text';
import { colors, radius, spacing, tints } from './tokens';

interface ModalProps {
  visible: boolean;
  /** Back always asks for it; the backdrop only with `dismissOnBackdrop`. The caller then hides the dialog. */
  onClose: () => void;
  title?: string;
  /** Shown only under a title. */
  caption?: string;
  footer?: ReactNode;
  /** Of the write that it leads to: the dialog stays until the outcome is known, and each opening is a new intention. */
  sending?: Sending;
  dismissOnBackdrop?: boolean;
  children?: ReactNode;
}

/** A dialog in the middle of the screen. It goes at once, as PickerSheet does. */
export const Modal = ({ visible, ...dialog }: ModalProps) => visible && <OpenModal {...dialog} />;

function OpenModal({
  onClose,
  title,
  caption,
  footer,
  sending,
  dismissOnBackdrop = true,
  children,
}: Omit<ModalProps, 'visible'>) {
  const t = useTranslate();
  const leave = () => {
    if (sending?.takeBack() ?? true) onClose();
  };
  const restart = useEffectEvent(() => sending?.restart());
  useEffect(() => () => restart(), []);
  return (
    <NativeModal
      visible
      onRequestClose={leave}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
    >
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Touchable
          label={t('common.close')}
          accessible={dismissOnBackdrop}
          onPress={dismissOnBackdrop ? leave : undefined}
          style={styles.backdrop}
        />
        <View style={styles.dialog}>
          {title && (
            <View style={styles.header}>
              <Text variant="h3" align="center">
                {title}
              </Text>
              {caption && (
                <Text variant="bodySm" tone="subtle" align="center">
                  {caption}
                </Text>
              )}
            </View>
          )}
          {children && (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              style={styles.content}
              contentContainerStyle={styles.pieces}
            >
              <WhileSending isPending={sending?.isPending ?? false}>{children}</WhileSending>
            </ScrollView>
          )}
          {footer && <View style={styles.footer}>{footer}</View>}
        </View>
      </KeyboardAvoidingView>
      {/* The one of the screen lies below. */}
      <OfflineBanner glyphTop={spacing.xs} />
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  // Above and below, the space around the dialog is its own margin: the keyboard takes the screen's lower padding.
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.lg },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: tints.scrim },
  dialog: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 360,
    marginVertical: spacing.lg,
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radius.xl,
    backgroundColor: colors.surface,
  },
  content: { flexGrow: 0, flexShrink: 1 },
  pieces: { gap: spacing.md },
  header: { gap: spacing.xs },
  footer: { flexDirection: 'row', gap: 10 },
});
