export { PhoneScreen as default } from '@/features/account/sign-up/PhoneScreen';
