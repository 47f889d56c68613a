export { EmailEnrollmentScreen as default } from '@/features/account/EmailEnrollmentScreen';
