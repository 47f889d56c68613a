import type { Message } from '@/data/messages/records';
import type {
  Notification as NotificationRecord,
  NotificationPreferences,
} from '@/data/notifications/records';
import type { Locale } from '../texts';

export interface Notification extends Omit<NotificationRecord, 'title' | 'message'> {
  userId: number;
  /** As somebody reads it who has the app in this language. */
  words: (locale: Locale) => Pick<NotificationRecord, 'title' | 'message'>;
}

/** A phone that wants to be notified; nothing is pushed from here. */
interface PushDevice {
  id: number;
  userId: number;
  token: string;
}

export const contactTables = () => ({
  messages: new Map<number, Message>(),
  notifications: new Map<number, Notification>(),
  /** What people changed, by user id. */
  preferences: new Map<number, Partial<NotificationPreferences>>(),
  pushDevices: new Map<number, PushDevice>(),
  /** Whose connections the desk cuts, by user id. */
  cutOff: new Set<number | 'everybody'>(),
});
