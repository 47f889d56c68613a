import type { ArtworkNode } from './artwork';
import { firstIconPaths } from './generated/first-icon-paths';
import type { IconName } from './generated/icon-names';

/** The browser starts with the first screens' glyphs; the others are added with the other screens. */
export const iconPaths = { ...firstIconPaths };

export const pathsOf = (name: IconName): ArtworkNode[] => iconPaths[name] ?? [];
