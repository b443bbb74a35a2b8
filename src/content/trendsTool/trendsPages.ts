/**
 * The health agency's trends tool and the newer page that redirects to it. `en` and `fr` name the
 * settings with the English and the French URL. `healthRegionKey` is the URL parameter for the
 * health regions.
 */
export const trendsPages = {
  trends: { healthRegionKey: 'HR', en: 'TRENDS_TOOL_URL', fr: 'TRENDS_TOOL_FRENCH_URL' },
  redirect: {
    healthRegionKey: 'location',
    en: 'TRENDS_REDIRECT_URL',
    fr: 'TRENDS_REDIRECT_FRENCH_URL',
  },
} as const;
