export { redirectSystemPath } from '@/root/first-address';
