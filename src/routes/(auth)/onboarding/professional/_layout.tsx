export { ProfessionalOnboardingLayout as default } from '@/features/professional/wizard/ProfessionalOnboardingLayout';
