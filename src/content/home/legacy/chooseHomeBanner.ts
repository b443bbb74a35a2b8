import { homeBannerMessages } from './homeBannerMessages';
import { type Banner, homeBanners } from './homeBanners';

type Visit = { region: string | null; locale: string; count: number };

/** Chooses the next banner for each visit, or a welcome until the first visit has been counted. */
export function chooseHomeBanner({ region, locale, count }: Visit): Banner | undefined {
  if (!region) return undefined;
  if (count === 0) {
    const picture = region === 'VM-EV' ? 'welcomeToEstrevale' : 'welcome';
    return { picture, text: homeBannerMessages.homeBannerWelcome };
  }
  const banner = homeBanners[count % homeBanners.length];
  // This picture contains text, so it has a French version.
  if (banner?.picture === 'flattenTheCurve' && locale === 'fr') {
    return { ...banner, picture: 'flattenTheCurveFrench' };
  }
  return banner;
}
