export { EmployerIntentScreen as default } from '@/features/account/EmployerIntentScreen';
