export { EmployerLayout as default } from '@/features/employer-shell/EmployerLayout';
