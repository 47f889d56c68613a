// The older kit: `import * as designV1 from '@/design/v1'`, then `designV1.Button`.
export { Text } from './Text';
export * from './tokens';
