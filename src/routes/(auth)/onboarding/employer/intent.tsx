export { EmployerIntentScreen as default } from '@/features/account/sign-up/EmployerIntentScreen';
