/*
 * Checks how an organisation's preferences reach the screens as a theme and a logo, and how
 * buildTheme merges unchecked options into the edition's theme. The first two tests render Look
 * inside the app's providers and read both contexts from the text of its button, after dispatching
 * a profile or changing the language. The others call buildTheme directly and compare its result
 * with a theme built from fewer or no options, so they don't depend on the edition's own values,
 * apart from one text colour.
 */
import { useTheme } from '@mui/material/styles';
import { act, screen } from '@testing-library/react';
import { use } from 'react';
import { expect, test } from 'vitest';
import { shellActions } from '@/core/appState';
import { changeLocale } from '@/core/language';
import { carnWellSolvaneLogo, LogoContext, ThemeContext } from '@/shell/branding';
import { renderScreen } from '@/testing';
import { carnWellTheme, solvaneTheme } from '@/ui';
import type { OrganizationPreference } from '@/vocabulary';
import { buildTheme } from './buildTheme';

const withPrimary = (main: unknown) => ({ palette: { primary: { main } } });

/**
 * Shows the primary colour and the logo in one string, so that a test can compare both at once. A
 * click sets both through the contexts, as a screen of the app can do.
 */
function Look() {
  const { logo, setLogo } = use(LogoContext);
  const { setTheme } = use(ThemeContext);
  const invite = () => {
    setTheme(withPrimary('#123456'));
    setLogo('invited.png');
  };
  return (
    <button type="button" onClick={invite}>{`${useTheme().palette.primary.main} ${logo}`}</button>
  );
}

test('ThemeProvider applies the theme and logo of the user’s current organisation', async () => {
  const { store } = await renderScreen(<Look />);
  // The order of the rows matters, because all of them go through one store and one rendered tree.
  // The third row has no preferences and must leave the look of the second as it is. The last row
  // has no theme, so the colour of the second stays, but its masthead feature removes the logo
  // although orgLogo is set.
  const steps: [OrganizationPreference | undefined, string][] = [
    [
      { features: { carnWellTesting: true }, theme: {} },
      `${carnWellTheme.palette.primary.main} ${carnWellSolvaneLogo}`,
    ],
    [
      { features: { carnWellTesting: true }, theme: withPrimary('#7a0019'), orgLogo: 'own.png' },
      '#7a0019 own.png',
    ],
    [undefined, '#7a0019 own.png'],
    [{ features: { useLogoForMasshead: true }, orgLogo: 'own.png' }, '#7a0019 undefined'],
  ];
  await screen.findByRole('button');
  for (const [preference, look] of steps) {
    // In the row without a preference the user still belongs to the organisation, and only
    // organizationPreferences is undefined.
    const profile = {
      organizations: [{ reference: 'Organization/a' }],
      organizationPreferences: preference && { 'Organization/a': preference },
    };
    act(() => void store.dispatch(shellActions.profileFetched(profile)));
    expect(screen.getByRole('button').textContent).toBe(look);
  }
});

test('a theme and a logo that a screen has set survive a change of language', async () => {
  const { store } = await renderScreen(<Look />);
  const before = await screen.findByRole('button');
  act(() => before.click());
  act(() => void store.dispatch(changeLocale('fr')));
  // The old button must leave the document first, which shows that the tree was mounted anew.
  // Otherwise the next line could find the old button and pass without any state having survived.
  await expect.poll(() => before.isConnected, { timeout: 5000 }).toBe(false);
  await screen.findByText('#123456 invited.png');
});

// In turn: a colour name, a hex colour without its #, an object as a colour, a string where an
// object belongs, and a null that replaces the breakpoints. None of them may throw or change the
// primary colour.
test.each([
  withPrimary('maroon'),
  withPrimary('7a0019'),
  withPrimary({}),
  { palette: { primary: '#7a0019' } },
  { breakpoints: { values: null } },
])('buildTheme keeps the edition’s primary colour for the unusable options %j', (overrides) => {
  expect(buildTheme(solvaneTheme, overrides).palette.primary.main).toBe(
    buildTheme(solvaneTheme).palette.primary.main,
  );
});

test('buildTheme ignores an invalid colour and keeps the valid ones', () => {
  const { palette } = buildTheme(solvaneTheme, {
    palette: { primary: { main: 'rgb(1, 2, 3)' }, text: { primary: 'maroon' } },
  });
  // The colour name is dropped on its own: the text colour stays #333, while the valid primary
  // colour beside it is applied.
  expect([palette.primary.main, palette.text.primary]).toEqual(['rgb(1, 2, 3)', '#333']);
});

test('buildTheme treats null in the options as absent', () => {
  // The nulls stand at several depths, from a whole section such as shape down to a single shade.
  // Only the primary colour may have an effect, so the result must equal a theme built from that
  // colour alone.
  const overrides = {
    palette: { primary: { main: '#123456', dark: null }, text: null, background: { paper: null } },
    typography: { button: null },
    shape: null,
    components: { MuiButton: { styleOverrides: { text: null } } },
  };
  expect(JSON.stringify(buildTheme(solvaneTheme, overrides))).toBe(
    JSON.stringify(buildTheme(solvaneTheme, withPrimary('#123456'))),
  );
});

test('buildTheme applies an organisation’s component styles but not its component props', () => {
  // The same props are tried in two places: as defaultProps of one component and directly under
  // the name of another. Neither may reach the theme, whereas the margin in styleOverrides must.
  const props = { dangerouslySetInnerHTML: { __html: '<img src=x onerror=steal()>' } };
  const { components } = buildTheme(solvaneTheme, {
    components: {
      MuiButton: { defaultProps: props, styleOverrides: { text: { margin: 1 } } },
      MuiPaper: props,
    },
  });
  expect(JSON.stringify(components)).not.toContain('steal');
  // The root styles, which the options don't mention, must remain beside the added text styles.
  expect(Object.keys(components?.MuiButton?.styleOverrides ?? {})).toEqual(['root', 'text']);
});

test('buildTheme keeps usual values and drops those that could begin a rule or load a file', () => {
  // Harmless values that resemble the rejected texts below: paired quotes, colour functions with
  // brackets and commas, and !important. There are 25 shadows because MUI has one for each
  // elevation from 0 to 24.
  const usual = {
    typography: { fontFamily: '"Open Sans", \'Lato\', sans-serif!important', fontSize: 15 },
    shape: { borderRadius: '0.5rem' },
    shadows: Array(25).fill('0px 2px 1px -1px rgba(0,0,0,0.2), 0 0 hsl(210, 40%, 30%)'),
    'link-text-colour': '#123456',
    components: {
      MuiButton: { variants: [{ props: { disabled: true }, style: { margin: '0 -4px' } }] },
    },
  };
  expect(buildTheme(solvaneTheme, usual)).toMatchObject(usual);

  const edition = JSON.stringify(buildTheme(solvaneTheme, {}));
  // Each text has one feature to reject, such as a separator, a brace, a comment, a backslash, an
  // unpaired quote or a function. The last one ends in the name of a permitted function, so a
  // check of the ending alone would let it through.
  const texts = [
    'a;b',
    'a:b',
    '{',
    '}',
    'a/*',
    '\\75rl',
    '@a',
    'url(a)',
    'var(a)',
    'a"',
    "'a",
    'xrgb(1)',
  ];
  for (const text of texts) {
    // Each text is tried as a plain value, as an entry of a list and as a key. The theme must then
    // equal the one built from empty options.
    const unsafe = { shape: { borderRadius: text }, shadows: ['none', text], [text]: 'red' };
    expect(JSON.stringify(buildTheme(solvaneTheme, unsafe)), text).toBe(edition);
  }
});
