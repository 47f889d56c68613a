export { LocalOnboardingIndex as default } from '@/features/local-worker/wizard/LocalOnboardingIndex';
