export { DesignSystemScreen as default } from '@/features/dev/DesignSystemScreen';
