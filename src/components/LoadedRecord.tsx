import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ApiError } from '@/core/api/api-error';
import { getApiErrorMessage } from '@/core/api/error-message';
import { isRecordId } from '@/core/query/record-id';
import { Banner } from '@/design/Banner';
import { ErrorState } from '@/design/ErrorState';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { useTranslate } from '@/i18n/LocaleProvider';

import { FailedScreen } from './FailedScreen';
import { LoadFailed } from './LoadFailed';

interface LoadedRecordProps<Row> {
  /** From the screen's address; one that is no record's id finds nothing and asks nothing. */
  id: number;
  query: RecordQuery<Row>;
  /** Shown until the record is there. */
  placeholder: ReactNode;
  onBack: () => void;
  /** Said when there is no such record. */
  missing?: string;
  /**
   * Draws the record. It stays when loading it again fails: `notice` then says so, and is null else. What a person
   * types is kept by the screen around it.
   */
  children: (record: Row, notice: ReactNode) => ReactNode;
}

interface RecordQuery<Row> {
  data: Row | null | undefined;
  error: unknown;
  isPending: boolean;
  isError: boolean;
  refetch: () => unknown;
}

/** The one record that a screen is about: its placeholder, its failure with a retry and a way back, and itself. */
export function LoadedRecord<Row>({
  id,
  query,
  placeholder,
  onBack,
  missing,
  children,
}: LoadedRecordProps<Row>) {
  const { data, error, isError, refetch } = query;
  if (data && !isGone(error)) {
    return children(data, isError ? <RefreshFailed error={error} onRetry={refetch} /> : null);
  }
  if (query.isPending && isRecordId(id)) return placeholder;
  return (
    <FailedScreen onBack={onBack}>
      {isError ? (
        <LoadFailed error={error} onRetry={refetch} />
      ) : (
        <ErrorState message={missing} retry={isRecordId(id) ? () => void refetch() : undefined} />
      )}
    </FailedScreen>
  );
}

/** Says above what was loaded earlier that loading it again has failed. */
export function RefreshFailed({ error, onRetry }: { error: unknown; onRetry: () => unknown }) {
  const t = useTranslate();
  const retry = (
    <Touchable label={null} hitSlop={16} onPress={() => void onRetry()} style={styles.retry}>
      <Text variant="buttonSm" tone="primary">
        {t('common.retry')}
      </Text>
    </Touchable>
  );
  return <Banner tone="warning" message={getApiErrorMessage(error, t)} action={retry} />;
}

/** A failure in the place of what could not be loaded, or in a line above what is still there from before. */
export const QueryFailed = ({
  data,
  ...failure
}: {
  data: unknown;
  error: unknown;
  onRetry: () => unknown;
}) => (data === undefined ? <LoadFailed {...failure} /> : <RefreshFailed {...failure} />);

/** The record is no longer this person's to see. */
const isGone = (error: unknown) => error instanceof ApiError && [403, 404].includes(error.status);

const styles = StyleSheet.create({ retry: { marginStart: 'auto' } });
