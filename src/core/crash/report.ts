import { runningUpdate } from '@/platform/running-update';

import { scrub } from './scrub';

const dsn = process.env.EXPO_PUBLIC_CRASH_REPORT_DSN?.trim();
type Client = typeof import('@/platform/crash-client');

let client: Promise<Client> | undefined;

/** Starts the crash client, once, when its endpoint is set. The phone has it before anything is drawn. */
export function startCrashReporting() {
  if (!dsn || client) return;
  client = import('@/platform/crash-client').then((loaded) => {
    loaded.init({
      dsn,
      environment: 'production',
      sendDefaultPii: false,
      // The phone's own part of the client would send what it catches as it is, and a report of each start.
      enableNativeCrashHandling: false,
      enableAutoSessionTracking: false,
      beforeBreadcrumb: () => null,
      beforeSend: scrub,
    });
    const { id, channel } = runningUpdate();
    loaded.setTag('update.id', id ?? 'embedded');
    loaded.setTag('update.channel', channel ?? 'none');
    return loaded;
  });
  client.catch(() => undefined);
}

/** Reports a crash of drawing; one that comes before the client is loaded waits for it. */
export function reportRenderError(flow: string, error: unknown) {
  void client?.then(
    ({ captureException }) => captureException(error, { tags: { flow } }),
    () => undefined,
  );
}
