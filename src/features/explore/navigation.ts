import { goBackOr } from '@/core/links/links';

/** Back; or to the board of jobs, when the job was opened by its address. */
export const leaveForBoard = (tab: 'professional' | 'gigs') =>
  goBackOr(tab === 'gigs' ? '/(auth)/explore/jobs?tab=gigs' : '/(auth)/explore/jobs');
