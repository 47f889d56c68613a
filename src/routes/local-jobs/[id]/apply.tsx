export { ApplyForLocalJobScreen as default } from '@/features/local-jobs/ApplyForLocalJobScreen';
