export { ChangeContactScreen as default } from '@/features/account/ChangeContactScreen';
