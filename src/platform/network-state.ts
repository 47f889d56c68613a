import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

/**
 * Tells whether the phone is connected: once at the start, then at each change. A state that leaves the
 * question open counts as offline, but until the first report nothing is said, so that a late one holds
 * no request.
 */
export function watchNetworkState(listener: (isConnected: boolean) => void): () => void {
  const report = (state: NetInfoState) => listener(state.isConnected === true);
  let heard = false;
  const stop = NetInfo.addEventListener((state) => {
    heard = true;
    report(state);
  });
  NetInfo.fetch().then(
    (state) => {
      if (!heard) report(state);
    },
    () => undefined,
  );
  return stop;
}
