import type { Sent } from '@/core/api/sent';

/** Chat messages and conversations, as they travel. */

export type MessageType = 'TEXT' | 'IMAGE';

export interface Message {
  /** Rises in the order of storing. */
  id: number;
  /** The sender's own id of the message. */
  clientId?: string; // what other programs send has none
  senderId: number;
  recipientId: number;
  type: MessageType;
  content: string;
  fileUrl: string | null;
  bookingId: number | null;
  sentAt: string;
  readAt: string | null;
}

export interface MessageContact {
  profile: { user: { id: number; name: string }; photo?: string | null };
  unreadCount: number;
  lastMessage?: Message;
  lastMessageAt: string;
  context?: { type: 'BOOKING'; id: number; label: string } | null;
}

export type SentContact = Sent<
  MessageContact,
  'unreadCount',
  { profile: { user: { id: number; name?: string | null }; photo?: string | null } }
>;
