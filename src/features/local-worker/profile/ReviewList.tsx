import { StyleSheet, View } from 'react-native';

import { TitleWithTime } from '@/components/TitleWithTime';
import type { InformalRating } from '@/core/worker/records';
import { Card } from '@/design/Card';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

interface ReviewListProps {
  reviews: readonly InformalRating[];
  /** In place of the text that speaks to the worker. */
  emptyMessage?: string;
  limit?: number;
}

/** What clients said of a local worker, the first few of it. */
export function ReviewList({ reviews, emptyMessage, limit = 3 }: ReviewListProps) {
  const t = useTranslate();
  if (!reviews.length)
    return (
      <Card>
        <Text tone="subtle">{emptyMessage ?? t('worker.reviews.empty')}</Text>
      </Card>
    );
  return (
    <View style={styles.list}>
      {reviews.slice(0, limit).map((review) => (
        <ReviewCard key={review.id} review={review} />
      ))}
    </View>
  );
}

function ReviewCard({ review: { fromUser, rating, review, createdAt } }: { review: InformalRating }) {
  const t = useTranslate();
  return (
    <Card>
      <View style={styles.head}>
        <designV1.Avatar name={fromUser.name} uri={fromUser.image} size={38} tone="accent" />
        <View style={styles.reviewer}>
          <TitleWithTime variant="titleSm" at={createdAt} time={{ variant: 'micro', tone: 'faint' }}>
            {fromUser.name || t('activity.card.client')}
          </TitleWithTime>
          <designV1.StarRating value={rating} size={11} />
        </View>
      </View>
      {review ? (
        <Text tone="muted" style={styles.review}>
          {review}
        </Text>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm + 2 },
  reviewer: { flex: 1, gap: 3 },
  review: { marginTop: 10 },
});
