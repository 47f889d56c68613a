export { NextStepScreen as default } from '@/features/account/NextStepScreen';
