export { TrustScreen as default } from '@/features/local-worker/wizard/TrustScreen';
