import * as SecureStore from 'expo-secure-store';

/** The last thing asked of each key: the next one waits for it, so that no late write follows a deletion. */
const lastOfKey = new Map<string, Promise<unknown>>();

function inTurn<Result>(key: string, work: () => Promise<Result>): Promise<Result> {
  const turn = (lastOfKey.get(key) ?? Promise.resolve()).then(work);
  lastOfKey.set(
    key,
    turn.catch(() => undefined),
  );
  return turn;
}

/** What the phone can no longer decrypt counts as not stored, or as `unreadable`. */
export const getItem = (key: string, unreadable: string | null = null): Promise<string | null> =>
  inTurn(key, () => SecureStore.getItemAsync(key)).catch(() => unreadable);

export const setItem = (key: string, value: string): Promise<void> =>
  inTurn(key, () => SecureStore.setItemAsync(key, value));

export const deleteItem = (key: string): Promise<void> => inTurn(key, () => SecureStore.deleteItemAsync(key));
