import { Alert, type AlertButton } from 'react-native';

export type { AlertButton };

/**
 * Asks or tells something above everything else. A second alert replaces the first: open a following one
 * in the first one's `onPress`. Three buttons at most.
 */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  const way = buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
  // The phone's back, and a press beside the alert, close it where that decides nothing.
  Alert.alert(title, message, buttons, { cancelable: way !== undefined && !way.onPress });
}
