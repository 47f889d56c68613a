export { DiscoverScreen as default } from '@/features/worker-shell/DiscoverScreen';
