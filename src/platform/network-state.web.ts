/** Tells whether the browser is connected: once at the start, then at each change. */
export function watchNetworkState(listener: (isConnected: boolean) => void): () => void {
  const report = () => listener(navigator.onLine);
  report();
  addEventListener('online', report);
  addEventListener('offline', report);
  return () => {
    removeEventListener('online', report);
    removeEventListener('offline', report);
  };
}
