export { EmployerHomeScreen as default } from '@/features/employer-shell/EmployerHomeScreen';
