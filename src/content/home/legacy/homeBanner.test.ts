/*
 * Checks how visit count, region and locale decide the banner, including the wrap-around of the
 * twelve banners: 12 % 12 is 0, the greeting.
 */
import { expect, test } from 'vitest';
import { chooseHomeBanner } from './chooseHomeBanner';

// Parameter defaults replace undefined but not null, so the case with region null really tests a
// missing region.
test.each([
  { count: 0, picture: 'welcome' },
  { count: 0, region: 'VM-EV', picture: 'welcomeToEstrevale' },
  { count: 1, picture: 'handWashing' },
  { count: 11, picture: 'mentalHealth' },
  { count: 12, picture: 'greeting' },
  { count: 13, picture: 'handWashing' },
  { count: 4, picture: 'flattenTheCurve' },
  { count: 4, locale: 'fr', picture: 'flattenTheCurveFrench' },
  { count: 1, region: null, picture: undefined },
])('visit $count shows banner $picture', ({ count, region = 'VM-GL', locale = 'en', picture }) => {
  expect(chooseHomeBanner({ region, locale, count })?.picture).toBe(picture);
});
