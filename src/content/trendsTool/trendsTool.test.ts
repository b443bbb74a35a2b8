/*
 * Checks which trends page and which health regions end up in the URL for a locale, a set of tags
 * and the feature flag.
 */
import { expect, test } from 'vitest';
import { buildTrendsToolUrl } from './buildTrendsToolUrl';

// Tags without the health region prefix leave the page's default region 1 in place, and "es" gets
// the English page.
test.each([
  { locale: 'en', tags: ['everyone', 'geo:prov:ev'], page: '/en?HR=1&mapOpen=false' },
  { locale: 'fr', tags: [], page: '/fr?HR=1&mapOpen=false' },
  {
    locale: 'en',
    tags: ['geo:hruid:12', 'web', 'geo:hruid:34'],
    page: '/en?HR=12%2C34&mapOpen=false',
  },
  { locale: 'es', isNew: true, tags: [], page: '/redirect/?source=Solvane&location=1' },
  {
    locale: 'fr',
    isNew: true,
    tags: ['geo:hruid:7'],
    page: '/redirige/?location=7&source=Solvane',
  },
])('in $locale the tags $tags open $page', ({ locale, tags, isNew = false, page }) => {
  const url = buildTrendsToolUrl(locale, tags, isNew);
  expect(url.endsWith(page), url).toBe(true);
});
