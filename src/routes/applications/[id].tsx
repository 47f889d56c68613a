export { ApplicationDetailScreen as default } from '@/features/applications/ApplicationDetailScreen';
