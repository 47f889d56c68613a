export { EmailEnrollmentScreen as default } from '@/features/account/sign-up/EmailEnrollmentScreen';
