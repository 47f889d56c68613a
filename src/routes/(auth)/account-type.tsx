export { AccountTypeScreen as default } from '@/features/account/sign-up/AccountTypeScreen';
