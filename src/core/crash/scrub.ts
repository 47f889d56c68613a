import type { ErrorEvent } from '@/platform/crash-client';

/** Takes everything out of a crash report that could tell who somebody is or what they wrote. */
export function scrub(event: ErrorEvent): ErrorEvent {
  const { breadcrumbs, contexts, extra, request, user, message, exception, ...rest } = event;
  return {
    ...rest,
    ...(message && { message: 'An app error occurred' }),
    ...(exception && {
      exception: {
        ...exception,
        values: exception.values?.map((value) => ({ ...value, value: 'Details removed' })),
      },
    }),
  };
}
