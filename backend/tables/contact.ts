import type { Message } from '@/data/messages/records';
import type {
  Notification as NotificationRecord,
  NotificationPreferences,
} from '@/data/notifications/records';

export interface Notification extends NotificationRecord {
  userId: number;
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
