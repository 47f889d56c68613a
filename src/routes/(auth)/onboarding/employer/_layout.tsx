export { EmployerOnboardingLayout as default } from '@/features/account/EmployerOnboardingLayout';
