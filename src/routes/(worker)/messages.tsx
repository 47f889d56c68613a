export { MessagesScreen as default } from '@/features/messaging/MessagesScreen';
