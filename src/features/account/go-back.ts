import { router } from '@/core/links/links';

/** The way back; without one, as after a reload, "/" knows where the person belongs. */
export const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));
