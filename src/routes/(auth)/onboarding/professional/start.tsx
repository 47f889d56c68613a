export { ProfessionalStartScreen as default } from '@/features/professional/wizard/ProfessionalStartScreen';
