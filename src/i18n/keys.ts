import type { en } from './catalogs/en';
import type { TextParams } from './text-params';

type Leaf<Node, Path extends string = ''> = {
  [Name in keyof Node & string]: Node[Name] extends string
    ? `${Path}${Name}`
    : Leaf<Node[Name], `${Path}${Name}.`>;
}[keyof Node & string];

/** Texts that need no values; tables carry these (`titleKey: PlainKey`). */
export type PlainKey = Exclude<Leaf<typeof en>, keyof TextParams | `${string}_one` | `${string}_other`>;

export interface Translate {
  (key: PlainKey): string;
  <Key extends keyof TextParams>(key: Key, params: TextParams[Key]): string;
}
