export { ExploreJobsScreen as default } from '@/features/explore/ExploreJobsScreen';
