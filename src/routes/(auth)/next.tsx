export { NextStepScreen as default } from '@/features/account/sign-up/NextStepScreen';
