import { useQueryClient, type Mutation } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

/**
 * Without a connection a write is held until there is one, and by then its form may be long gone. Writes that
 * are started through the returned function are dropped if they are still held when the screen is left.
 */
export function useHeldWrites() {
  const writes = useQueryClient().getMutationCache();
  const startedRef = useRef<Mutation[]>([]);

  useEffect(
    () => () => {
      for (const write of startedRef.current) if (write.state.isPaused) writes.remove(write);
    },
    [writes],
  );

  return <Result>(start: () => Result): Result => {
    const earlier = new Set(writes.getAll());
    const result = start();
    startedRef.current = writes.getAll().filter((write) => !earlier.has(write));
    return result;
  };
}
