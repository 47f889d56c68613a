export { InterviewDetailScreen as default } from '@/features/applications/InterviewDetailScreen';
