export { EmployerOnboardingLayout as default } from '@/features/account/sign-up/EmployerOnboardingLayout';
