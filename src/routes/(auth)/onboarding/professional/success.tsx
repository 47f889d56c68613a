export { ProfessionalSuccessScreen as default } from '@/features/professional/wizard/ProfessionalSuccessScreen';
