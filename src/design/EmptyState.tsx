import { StateBlock, type StateBlockProps } from './StateBlock';

/** A list or section without rows. */
export const EmptyState = ({ icon = 'inbox-line-linear', ...block }: StateBlockProps) => (
  <StateBlock icon={icon} {...block} />
);
