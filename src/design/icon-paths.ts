import type { ArtworkNode } from './artwork';
import { firstIconPaths } from './generated/first-icon-paths';
import type { IconName } from './generated/icon-names';
import { otherIconPaths } from './generated/other-icon-paths';

export const iconPaths = { ...firstIconPaths, ...otherIconPaths } as Record<IconName, ArtworkNode[]>;
