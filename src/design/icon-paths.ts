import type { ArtworkNode } from './artwork';
import { firstIconPaths } from './generated/first-icon-paths';
import type { IconName } from './generated/icon-names';
import { otherIconPaths } from './generated/other-icon-paths';

/** The other glyphs, 66 kB, run with the first one of them that is drawn. */
export const pathsOf = (name: IconName): ArtworkNode[] => firstIconPaths[name] ?? otherIconPaths[name] ?? [];
