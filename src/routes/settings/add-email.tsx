export { AddEmailScreen as default } from '@/features/account/AddEmailScreen';
