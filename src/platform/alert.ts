import { Alert, type AlertButton } from 'react-native';

export type { AlertButton };

/**
 * Asks or tells something above everything else. A second alert replaces the first: open a following one
 * in the first one's `onPress`. Three buttons at most.
 */
export function showAlert(title: string, message?: string, buttons?: AlertButton[]) {
  Alert.alert(title, message, buttons);
}
