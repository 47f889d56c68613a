import { router } from '@/core/links/links';

/** Back; or to the board of jobs, when the job was opened by its address. */
export function leaveForBoard(tab: 'professional' | 'gigs') {
  if (router.canGoBack()) router.back();
  else router.replace(tab === 'gigs' ? '/(auth)/explore/jobs?tab=gigs' : '/(auth)/explore/jobs');
}
