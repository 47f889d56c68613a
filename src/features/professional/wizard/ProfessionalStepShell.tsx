import { useState, type ReactNode } from 'react';

import { goBackOr, router, type AppPath } from '@/core/links/links';
import { useTakenBackFirst } from '@/core/query/useSending';
import type { BlockTone } from '@/design/block-tones';
import { BlockBadge } from '@/design/BlockBadge';
import { BlockScreen } from '@/design/BlockScreen';
import type { IconName } from '@/design/Icon';
import { colors } from '@/design/tokens';
import { WhileSending } from '@/design/WhileSending';
import { useTranslate } from '@/i18n/LocaleProvider';

import { useActivationSending } from './ActivationSending';

interface ProfessionalStepShellProps {
  heading: string;
  subheading: string;
  eyebrow?: string;
  /** Takes the eyebrow's place. */
  badge?: { icon: IconName; tone: keyof typeof badgeInks; label: string };
  /** Where Back leads when the app was opened at this step; without it there is no way back then. */
  fallbackBack?: AppPath;
  footer?: ReactNode;
  tone?: BlockTone;
  children: ReactNode;
}

/** The frame of a step. */
export function ProfessionalStepShell({
  heading,
  subheading,
  badge,
  fallbackBack,
  tone = 'sky',
  children,
  ...page
}: ProfessionalStepShellProps) {
  const t = useTranslate();
  const sending = useActivationSending();
  useTakenBackFirst(sending);
  const [isFirst] = useState(() => !router.canGoBack());
  return (
    <BlockScreen
      {...page}
      tone={tone}
      title={heading}
      subtitle={subheading}
      badge={
        badge && (
          <BlockBadge tone="white" icon={badge.icon} iconColor={badgeInks[badge.tone]} label={badge.label} />
        )
      }
      backLabel={t('common.back')}
      onBack={isFirst && !fallbackBack ? undefined : () => goBackOr(fallbackBack ?? '/')}
    >
      <WhileSending isPending={sending.isPending}>{children}</WhileSending>
    </BlockScreen>
  );
}

const badgeInks = { success: colors.successInk, accent: colors.accent, primary: colors.primary };
