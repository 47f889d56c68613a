export { ServicesScreen as default } from '@/features/local-worker/wizard/ServicesScreen';
