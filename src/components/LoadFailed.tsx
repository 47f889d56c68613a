import { getApiErrorMessage } from '@/core/api/error-message';
import { ErrorState } from '@/design/ErrorState';
import { useTranslate } from '@/i18n/LocaleProvider';

interface LoadFailedProps {
  error: unknown;
  onRetry: () => unknown;
}

/** The `ErrorState` of a request that failed: the error becomes words for people. */
export function LoadFailed({ error, onRetry }: LoadFailedProps) {
  return <ErrorState message={getApiErrorMessage(error, useTranslate())} retry={() => void onRetry()} />;
}
