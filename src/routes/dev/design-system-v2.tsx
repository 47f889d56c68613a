export { DesignSystemV2Screen as default } from '@/features/dev/DesignSystemV2Screen';
