export { ProfessionalOnboardingIndex as default } from '@/features/professional/wizard/ProfessionalOnboardingIndex';
