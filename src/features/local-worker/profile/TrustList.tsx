import type { IdentityStatus } from '@/core/worker/records';
import { ActionChip } from '@/components/ActionChip';
import { Card } from '@/design/Card';
import { colors } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import type { PlainKey } from '@/i18n/keys';
import { useTranslate } from '@/i18n/LocaleProvider';

import { TrustRow } from './TrustRow';

interface TrustListProps {
  phoneVerified: boolean;
  onVerifyPhone?: () => void;
  /** Absent before any document was sent. */
  identityStatus?: IdentityStatus;
  identityRejectionReason?: string;
  /** Offered while no document stands for the person. */
  onIdentityPress?: () => void;
  certificationCount: number;
}

/** What makes clients trust a local worker, and the way to what is missing. */
export function TrustList({
  phoneVerified,
  onVerifyPhone,
  identityStatus,
  identityRejectionReason,
  onIdentityPress,
  certificationCount,
}: TrustListProps) {
  const t = useTranslate();
  const isRejected = identityStatus === 'REJECTED';
  const { labelKey, tone } = identityStatus ? (chips[identityStatus] ?? chips.PENDING) : chips.none;
  return (
    <Card padded={false}>
      {onVerifyPhone && !phoneVerified ? (
        <TrustRow
          icon="phone-calling-bold"
          iconColor={colors.warningInk}
          label={t('worker.trust.phoneNotVerified')}
          caption={t('worker.trust.verifyPhoneCaption')}
          trailing={<ActionChip label={t('worker.trust.verify')} />}
          action={t('worker.trust.verifyPhone')}
          onPress={onVerifyPhone}
        />
      ) : (
        <TrustRow
          icon="phone-calling-bold"
          label={t(phoneVerified ? 'worker.phoneVerified' : 'worker.trust.phoneNotVerified')}
          success={phoneVerified}
        />
      )}
      <designV1.Divider tone="soft" />
      <TrustRow
        icon="card-bold"
        label={t('worker.trust.identity')}
        caption={isRejected ? (identityRejectionReason ?? t('worker.trust.uploadNew')) : undefined}
        trailing={<designV1.StatusChip label={t(labelKey)} tone={tone} />}
        action={t('worker.trust.upload')}
        onPress={!identityStatus || isRejected ? onIdentityPress : undefined}
      />
      <designV1.Divider tone="soft" />
      <TrustRow
        icon="diploma-bold"
        label={t('worker.trust.certifications', { count: certificationCount })}
        success={certificationCount > 0}
      />
    </Card>
  );
}

const chips = {
  none: { labelKey: 'worker.trust.notAdded', tone: 'neutral' },
  PENDING: { labelKey: 'status.booking.PENDING', tone: 'warning' },
  APPROVED: { labelKey: 'worker.trust.verified', tone: 'success' },
  REJECTED: { labelKey: 'worker.trust.needsAttention', tone: 'error' },
} as const satisfies Record<IdentityStatus | 'none', { labelKey: PlainKey; tone: string }>;
