import { Alert, type AlertButton } from 'react-native';

export type { AlertButton };

/**
 * Asks or tells something above everything else. A second alert replaces the first: open a following one
 * in the first one's `onPress`. Three buttons at most.
 */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  const way = buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
  // The phone's back, and a press beside the alert, close it where that decides nothing.
  // Of three, the phone highlights the last.
  const inPlace =
    buttons.length === 3 && way ? [way, ...buttons.filter((button) => button !== way)] : buttons;
  Alert.alert(title, message, inPlace, { cancelable: way !== undefined && !way.onPress });
}
