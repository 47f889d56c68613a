export { AccountTypeScreen as default } from '@/features/account/AccountTypeScreen';
