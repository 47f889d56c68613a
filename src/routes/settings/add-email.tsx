export { AddEmailScreen as default } from '@/features/account/settings/AddEmailScreen';
