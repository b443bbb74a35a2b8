/*
 * Tests the titles, region names, font size check and header logo of the branding module. The
 * tests share mutable state: the runtime settings, a stubbed fetch and the root element's font
 * size, which the hooks prepare before each test or reset after it. For the logo, showLogo sets up
 * all inputs: the edition through the BRAND setting, the region through the store and the
 * organisation's logo through the context.
 */
import { screen, waitFor } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import { createIntl } from 'react-intl';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { languageReducer } from '@/core/language';
import { QueryClientRoot } from '@/core/query';
import { runtimeConfig } from '@/core/settings';
import { configureStore } from '@/core/store';
import { setProvince } from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { renderInKit } from '@/testing/renderInKit';
import { regionCodes } from '@/vocabulary';
import {
  formatRegionName,
  getPageTitle,
  getProvincialLogo,
  getProvincialLogoTitle,
  HeaderBarLogo,
  isSystemFontEnlarged,
  LogoContext,
  type OrganizationLogo,
} from '.';

/**
 * The code under test reads this same object, so assigning BRAND switches the edition without
 * loading the modules again.
 */
const { settings } = runtimeConfig;
const intl = createIntl({ locale: 'en' });
const fetched = vi.fn<typeof fetch>();

beforeEach(() => {
  settings.API_ENDPOINT = 'https://api.test';
  // A response body can be read only once, so the mock builds a new Response for each call.
  vi.stubGlobal(
    'fetch',
    fetched.mockReset().mockImplementation(async () => Response.json({ audiences: ['everyone'] })),
  );
});
// Both values live outside the rendered tree, so unmounting does not undo them and they would leak
// into the next test.
afterEach(() => {
  settings.BRAND = undefined;
  document.documentElement.style.fontSize = '';
});

test.each([
  ['VELMORA', 'Stats, Velmora COVID-19'],
  ['EV', 'Stats, EV COVID-19 Support'],
  ['SOLVANE', 'Stats, Solvane Health'],
])('getPageTitle appends the app name of the edition %s', (brand, title) => {
  settings.BRAND = brand;
  expect(getPageTitle(intl, 'Stats')).toBe(title);
});

// In the last row the lookup of "VM-XX-abbr" finds no usable message, so the code comes back as it
// went in, without the suffix.
test.each([
  ['VM-EV', false, 'Estrevale'],
  ['VM-EV', true, 'E.V.'],
  ['VMCode', false, 'Velmora'],
  ['VM-XX', true, 'VM-XX'],
])('formatRegionName(%j, %s) returns %s', (code, isAbbreviated, name) => {
  expect(formatRegionName(code, isAbbreviated)).toBe(name);
});

// The size is cut to a whole number before the comparison: 17.9px counts as 17, which is not above
// the limit, while 18 is.
test.each([
  ['17px', false],
  ['17.9px', false],
  ['18px', true],
])('with a root font size of %s, isSystemFontEnlarged returns %s', (fontSize, isEnlarged) => {
  document.documentElement.style.fontSize = fontSize;
  expect(isSystemFontEnlarged()).toBe(isEnlarged);
});

// The title is empty when a region has no symbol. The test keeps pictures and titles in step, so
// that a region cannot gain one without the other.
test.each(regionCodes)('the government of %s has a logo with a title, or neither', (region) => {
  expect(Boolean(getProvincialLogo(region))).toBe(getProvincialLogoTitle(intl, region) !== '');
});

/**
 * The region is dispatched before the render, so the first render already sees it. The context's
 * setLogo does nothing, so the given logo stays in place for the whole test. getByRole throws
 * unless there is exactly one image.
 */
function showLogo(brand: string, region: string, logo?: OrganizationLogo) {
  settings.BRAND = brand;
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { language: languageReducer, omv: covidAppReducer },
    sagas: [],
  });
  store.dispatch(setProvince(region));
  renderInKit(
    <Provider store={store}>
      <QueryClientRoot>
        <LogoContext value={{ logo, setLogo: () => {} }}>
          <HeaderBarLogo />
        </LogoContext>
      </QueryClientRoot>
    </Provider>,
  );
  return screen.getByRole<HTMLImageElement>('img');
}

// The first two rows lie on either side of the 414px limit, at which the region's logo gives way
// to the country's. The third shows that a wide screen alone does not bring a region's logo. In
// the last two rows the edition decides, whatever the region.
test.each([
  { brand: 'VELMORA', region: 'VM-AU', width: 415, picture: 'VM-AU' },
  { brand: 'VELMORA', region: 'VM-AU', width: 414, picture: 'VM' },
  { brand: 'VELMORA', region: 'VM-GL', width: 1280, picture: 'VM' },
  { brand: 'EV', region: 'VM-EV', width: 1280, picture: 'province' },
  { brand: 'SOLVANE', region: 'VM-EV', width: 1280, picture: 'company' },
])('HeaderBarLogo of $brand in $region, $width px wide, shows the logo $picture', (row) => {
  // Evaluates the query against the row's width: for "(max-width: 414px)", 415 <= 414 is false and
  // 414 <= 414 is true. A query without a max-width in px gives NaN, which matches no width.
  vi.stubGlobal('matchMedia', (query: string) => ({
    matches: row.width <= Number(/max-width: (\d+)px/.exec(query)?.[1]),
    // useMediaQuery subscribes to changes, so both methods must exist although no change is ever
    // reported.
    addEventListener: () => {},
    removeEventListener: () => {},
  }));
  // The slash and the extension make the match exact: "/VM.svg" does not occur in "/VM-AU.svg".
  expect(showLogo(row.brand, row.region).src).toContain(`/${row.picture}.svg`);
});

test('HeaderBarLogo shows the image file of a DocumentReference', async () => {
  // The PDF comes first, so that taking the first attachment instead of the first image would fail
  // the test.
  const content = [
    { attachment: { contentType: 'application/pdf', url: 'https://files.test/letter' } },
    { attachment: { contentType: 'image/png', url: 'https://files.test/logo' } },
  ];
  fetched.mockImplementation(async () =>
    Response.json({ resourceType: 'DocumentReference', id: 'logo', content }),
  );
  const logo = showLogo('SOLVANE', 'VM-EV', { reference: 'DocumentReference/logo' });
  // The company's logo fills the place until the document has been fetched.
  expect(logo.src).toContain('/company.svg');
  await waitFor(() => expect(logo.src).toBe('https://files.test/logo'));
  // The reference "DocumentReference/logo" becomes a path with the type in lower case, below the
  // endpoint set in beforeEach.
  expect(fetched.mock.lastCall?.[0]).toBe('https://api.test/api/v2/documentreference/logo');
});
