export { InterviewsLayout as default } from '@/features/applications/InterviewsLayout';
