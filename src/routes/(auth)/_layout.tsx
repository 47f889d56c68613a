export { AuthLayout as default } from '@/features/account/sign-up/AuthLayout';
