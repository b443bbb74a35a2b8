import { belowHeader } from '@/ui';

export const barHeight = 48;

/** Height in pixels from the medium breakpoint up. */
export const offlineBannerHeight = 50;

export type TopNavBars = {
  /** The screen has a header of its own, which stays above `QuestionnaireTopNav`. */
  hasGlobalHeader?: boolean;
  showOfflineBanner?: boolean;
};

/**
 * On wide screens, the distance from the window's top to the lower edge of `QuestionnaireTopNav`.
 */
export function topNavBottom({ hasGlobalHeader = true, showOfflineBanner }: TopNavBars): string {
  const header = hasGlobalHeader ? belowHeader : '0px';
  const bars = (showOfflineBanner ? offlineBannerHeight : 0) + barHeight;
  return `calc(env(safe-area-inset-top) + ${header} + ${bars}px)`;
}
