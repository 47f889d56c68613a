export { PublishedScreen as default } from '@/features/local-worker/wizard/PublishedScreen';
