export { AreaScreen as default } from '@/features/local-worker/wizard/AreaScreen';
