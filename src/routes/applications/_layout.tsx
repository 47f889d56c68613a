export { ApplicationsLayout as default } from '@/features/applications/ApplicationsLayout';
