import type { ReactElement } from 'react';

import { router } from '@/core/links/links';

import { ErrorBoundary, ScreenCrashed } from './ErrorBoundary';
import { FailedScreen } from './FailedScreen';

interface ScreenLayoutProps {
  route: { name: string };
  children: ReactElement;
}

/** The `screenLayout` of every stack and of the tabs: a screen that crashes takes no other with it, and Back works. */
export const screenBoundary = ({ route, children }: ScreenLayoutProps) => (
  <ErrorBoundary
    label={route.name}
    fallback={(_, retry) =>
      router.canGoBack() ? (
        <FailedScreen onBack={router.back}>
          <ScreenCrashed onRetry={retry} />
        </FailedScreen>
      ) : (
        <ScreenCrashed onRetry={retry} />
      )
    }
  >
    {children}
  </ErrorBoundary>
);
