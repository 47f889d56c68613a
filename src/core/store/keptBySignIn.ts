import { currentSignIn } from '@/core/api/token-record';

/** For what outlasts a screen: each thing keeps its own for as long as the same person is signed in. */
export function keptBySignIn<Thing, Kept>(create: (thing: Thing) => Kept) {
  let owner = NaN;
  let kept = new Map<Thing, Kept>();
  return (thing: Thing): Kept => {
    if (owner !== currentSignIn()) kept = new Map();
    owner = currentSignIn();
    const own = kept.get(thing) ?? create(thing);
    kept.set(thing, own);
    return own;
  };
}
