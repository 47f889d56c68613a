// The older kit: `import * as designV1 from '@/design/v1'`, then `designV1.Button`.
export { Button } from './Button';
export { IconButton } from './IconButton';
export { Modal } from './Modal';
export { Sheet, type SheetHandle } from './Sheet';
export { Text } from './Text';
export * from './tokens';
