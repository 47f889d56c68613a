export { LocalOnboardingLayout as default } from '@/features/local-worker/wizard/LocalOnboardingLayout';
