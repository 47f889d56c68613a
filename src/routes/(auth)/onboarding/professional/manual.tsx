export { ProfessionalManualScreen as default } from '@/features/professional/wizard/ProfessionalManualScreen';
