export { redirectSystemPath } from '@/core/root/first-address';
