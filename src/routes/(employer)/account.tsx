export { EmployerAccountScreen as default } from '@/features/employer-shell/EmployerAccountScreen';
