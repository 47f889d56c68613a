/** Chat messages and conversations, as they travel. */

export type MessageType = 'TEXT' | 'IMAGE';

export interface Message {
  /** Rises in the order of storing. */
  id: number;
  /** The sender's own id of the message. */
  clientId: string;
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
  profile: { user: { id: number; name: string }; photo: string | null };
  unreadCount: number;
  lastMessage?: Message;
  lastMessageAt: string;
  context: { type: 'BOOKING'; id: number; label: string } | null;
}
