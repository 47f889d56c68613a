export { EmployerActivityScreen as default } from '@/features/employer-shell/EmployerActivityScreen';
