import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { reportRenderError } from '@/core/crash/report';
import { ErrorState } from '@/design/ErrorState';
import { colors } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface ErrorBoundaryProps {
  /** The flow's name in the crash report. */
  label: string;
  fallback?: (error: unknown, reset: () => void) => ReactNode;
  children: ReactNode;
}

/** Shows an error with a retry in place of screens that crashed while they were drawn, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { crash: { error: unknown } | null }> {
  state = { crash: null as { error: unknown } | null };

  static getDerivedStateFromError = (error: unknown) => ({ crash: { error } });

  componentDidCatch(error: unknown) {
    reportRenderError(this.props.label, error);
  }

  reset = () => this.setState({ crash: null });

  render() {
    const { crash } = this.state;
    const { children, fallback } = this.props;
    if (!crash) return children;
    return fallback ? fallback(crash.error, this.reset) : <ScreenCrashed onRetry={this.reset} />;
  }
}

export function ScreenCrashed({ onRetry }: { onRetry: () => void }) {
  const t = useTranslate();
  return <ErrorState message={t('common.errors.screenCrashed')} retry={onRetry} style={styles.page} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.background },
});
