import { channel, isEmbeddedLaunch, updateId } from 'expo-updates';

/** The over-the-air update that runs, or nothing when it is the code built into the app. */
export const runningUpdate = () => ({
  id: isEmbeddedLaunch ? null : updateId,
  channel: isEmbeddedLaunch ? null : channel,
});
