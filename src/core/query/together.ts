/**
 * Several writes as one. Fails with the first failure in the list, but not before all have ended: none may still run
 * beside the next try.
 */
export async function together(writes: unknown[]): Promise<void> {
  for (const outcome of await Promise.allSettled(writes)) {
    if (outcome.status === 'rejected') throw outcome.reason;
  }
}
