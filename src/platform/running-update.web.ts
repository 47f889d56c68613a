/** The browser always runs what it was served. */
export const runningUpdate = (): { id: string | null; channel: string | null } => ({
  id: null,
  channel: null,
});
