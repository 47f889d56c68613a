export { EmployerJobScreen as default } from '@/features/posted-jobs/EmployerJobScreen';
