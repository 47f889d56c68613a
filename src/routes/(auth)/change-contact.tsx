export { ChangeContactScreen as default } from '@/features/account/sign-up/ChangeContactScreen';
