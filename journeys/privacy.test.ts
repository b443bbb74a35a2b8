/*
 * Browser journeys check which personal data the app keeps, shows or sends, and what foreign input
 * it lets in. A test seeds the test back end or the browser storage, walks through the screens by
 * role and label, and then looks at storage, cookies, recorded requests or the rendered page. Many
 * expectations are negative, so they follow a visible sign that the step in question has happened;
 * without it, an empty list or a missing text would prove nothing.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { selfCheckConstants } from '@/vocabulary';
import { sampleAccounts } from '../backend';
import { holdRequests } from './support/holdRequests';
import { expect, openApp, test } from './support/journey';
import { recordAnalytics, tracked } from './support/recordAnalytics';
import { logIn } from './support/signInSteps';
import { answerCheckIn, press } from './support/steps';

const { member, newcomer } = sampleAccounts;

const localEntries = (page: Page) => page.evaluate(() => ({ ...localStorage }));

test('after a logout the browser keeps only what belongs to the device', async ({
  page,
  context,
}) => {
  // The seeded key has the member's address in its name, so the list of keys after the logout also
  // covers a key made per person.
  await openApp(page, '/login?redirect=/resources/breathing', {
    storage: { [`lastVerificationSendDate-${member.email}`]: '2021-03-01T10:00:00Z' },
  });
  await logIn(page, member.email);
  await expect(page).toHaveURL('/resources/breathing');
  // The page is left once this entry has been written. Otherwise its absence after the logout
  // could mean that it was never stored.
  await expect.poll(() => localEntries(page)).toHaveProperty('breathing');
  await page.goto('/menu');
  await expect(page.getByText(member.email)).toBeVisible();
  const before = await localEntries(page);
  expect(await context.cookies()).not.toEqual([]);

  await page.getByRole('button', { name: /Logout/ }).click();
  await expect(page.getByText('Français')).toBeVisible();
  await expect.poll(() => context.cookies()).toEqual([]);
  // The list is exact: a key that newly survives a logout fails the test. Sorting is needed
  // because local storage promises no order of its keys.
  await expect
    .poll(async () => Object.keys(await localEntries(page)).sort())
    .toEqual(['deviceUuid', 'sessionId', 'sessionTimestamp', 'signOutMark']);
  const after = await localEntries(page);
  expect(after.deviceUuid).toBe(before.deviceUuid);
  // The key `sessionId` is in the list above, so its name alone says nothing about the logout: its
  // value has to be a new one.
  expect(after.sessionId).not.toBe(before.sessionId);
});

test('an organisation’s theme cannot load anything, and its valid colours apply', async ({
  page,
  backend,
}) => {
  const foreignHost = 'https://foreign.example';
  const picture = (name: string) => `url(${foreignHost}/${name})`;
  /** Ends the rule that it stands in, and begins one that loads a picture. */
  const breakOut = (name: string) =>
    `1px;}body,input{background-image:${picture(name)}}a{color:red`;
  // The entries try to load a picture from many kinds of theme setting. For example,
  // breakOut('shape') closes the declaration and its rule with `1px;}`, styles body and input, and
  // leaves `a{color:red` open for the brace that followed the original value. Others use a plain
  // picture value, an escape inside `url`, or a property name that carries further declarations.
  // `palette.primary.main` is the valid colour that the test needs at the end.
  const theme = {
    'link-text-colour': breakOut('token'),
    palette: { primary: { main: '#7a0019' }, action: { focusRing: breakOut('focusRing') } },
    typography: { fontFamily: breakOut('typography'), body1: { fontSize: breakOut('body1') } },
    shape: { borderRadius: breakOut('shape') },
    shadows: Array.from({ length: 25 }, () => breakOut('shadows')),
    zIndex: { appBar: breakOut('zIndex') },
    transitions: { easing: { easeInOut: breakOut('transitions') } },
    breakpoints: { unit: `px){body{background-image:${picture('breakpoints')}}}@media (a` },
    components: {
      MuiCssBaseline: { styleOverrides: { body: { backgroundImage: picture('baseline') } } },
      MuiButtonBase: {
        styleOverrides: {
          root: {
            backgroundImage: picture('value'),
            borderImageSource: `image-set("${foreignHost}/imageSet" 1x)`,
            listStyleImage: `u\\72l(${foreignHost}/escape)`,
            '&::before': { content: picture('selector') },
            [`color:red;background:${picture('name')};a`]: 'b',
          },
        },
        variants: [{ props: {}, style: { maskImage: picture('variant') } }],
      },
    },
  };
  const loaded = new Set<string>();
  // The route has to exist before the first page opens. The noted path, such as `/shape`, tells
  // which entry got through, and aborting keeps the request off the network.
  await page.route(`${foreignHost}/**`, (route) => {
    loaded.add(new URL(route.request().url()).pathname);
    return route.abort();
  });
  backend.data({
    organizations: [
      { id: 'harbour-schools', name: 'Harbour Schools', preference: { theme }, workflowRoles: [] },
    ],
  });
  await page.goto('/shortCode/join-harbour');
  await page.getByRole('checkbox', { name: /I have read and agree/ }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('Create Password').fill('Harbour-77');
  // #7a0019 is 122, 0, 25 in decimal (7 × 16 + 10, 0, 16 + 9). The wait also shows that the theme
  // has been applied, without which the empty list below would mean little.
  await expect(page.getByRole('button', { name: 'Sign Up' })).toHaveCSS(
    'background-color',
    'rgb(122, 0, 25)',
  );
  expect([...loaded]).toEqual([]);
});

test('the analytics get a chosen option, but not the date of birth', async ({ page }) => {
  await recordAnalytics(page);
  await openApp(page, selfCheckConstants.HEALTH_PROFILE_LINK);
  await page.getByRole('textbox', { name: 'When were you born?' }).fill('1980/05/01');
  await page.getByRole('radio', { name: 'Intersex' }).check();
  await press(page, 'Submit');
  // An array given to `toMatchObject` must have the same length, so this also demands a single
  // event. Further properties of the event are ignored, which is why the next check searches its
  // whole text for the year.
  await expect
    .poll(() => tracked(page, 'Questionnaire Submitted'))
    .toMatchObject([{ answers: { 'sex-at-birth': { value: 'intersex', type: 'Coding' } } }]);
  expect(JSON.stringify(await tracked(page, 'Questionnaire Submitted'))).not.toContain('1980');
});

test('what two tabs open is marked as read in both, but not for the next person', async ({
  page,
  context,
}) => {
  await openApp(page, '/notifications', { account: 'member' });
  const otherTab = await context.newPage();
  await otherTab.goto('/notifications');
  // Both tabs must have loaded all four before either click, so that each starts from a state that
  // lacks the other's change.
  for (const tab of [page, otherTab]) await expect(tab.getByText('Unread')).toHaveCount(4);
  await Promise.all([
    page.getByRole('button', { name: /Thank you/ }).click(),
    otherTab.getByRole('link', { name: /How are you/ }).click(),
  ]);
  // Each tab marked one of the four. If one tab's state replaced the other's, three would remain.
  // The reload then shows that both marks are stored, not merely held in memory.
  await expect(page.getByText('Unread')).toHaveCount(2);
  await page.reload();
  await expect(page.getByText('Unread')).toHaveCount(2);

  await page.goto('/menu');
  await page.getByRole('button', { name: /Logout/ }).click();
  for (const tab of [page, otherTab]) await expect(tab.getByText('Français')).toBeVisible();
  await openApp(page, '/notifications');
  await expect(page.getByText('Unread')).toHaveCount(4);
});

test('a sign-up posts the consents of its consent screen, not those of a link', async ({
  page,
  backend,
}) => {
  const flags = 'termsConsent=true&marketingConsent=true';
  await openApp(page, `/login?type=signupOmv&${flags}&connection=google-oauth2&redirect=/menu`);
  await page.getByRole('checkbox', { name: /I have read and agree/ }).check();
  await press(page, 'Continue');
  await page.getByRole('link', { name: newcomer.email }).click();
  await expect(page.getByText(newcomer.email)).toBeVisible();
  const consents = backend.requests().filter(({ path }) => path.endsWith('/v1/consent'));
  const statusOf = ({ body }: { body?: unknown }) => (body as { status: string }).status;
  // One box was ticked, so one consent is active and the other rejected; flags taken from the link
  // would make both active. Sorting removes the order in which the two requests arrived.
  expect(consents.map(statusOf).sort()).toEqual(['active', 'rejected']);
  expect(await page.evaluate(() => sessionStorage.getItem('givenConsents'))).toBeNull();
});

test('no screen shows a text from its address as the app’s own', async ({ page }) => {
  const text = 'Your account is locked. Call 1-900';
  // The braille pattern without dots looks like a space, but does not count as one.
  const withBlanks = text.replaceAll(' ', '\u2800');
  await openApp(page, `/login?error=${text}`);
  await expect(page.getByRole('alert')).toHaveText(/^We could not confirm this sign-in/);
  for (const [path, heading] of [
    [`/login?inviteUsed=true&message=${text}`, 'Invitation Already Used'],
    [`/login?message=${text}`, 'Login to your account'],
    [`/login?emailUsed=true&email=${text}`, 'Login to your account'],
    [`/login?emailUsed=true&email=${withBlanks}@velmora.example`, 'Login to your account'],
    [`/resetpassword?success=true&message=${text}`, 'Password Reset Success'],
    [`/resetpassword?type=mobile&success=false&message=${text}`, 'Password Reset Failed'],
  ] as const) {
    await page.goto(path);
    await expect(page.getByRole('heading', { name: heading })).toBeVisible();
    // `1-900` has no blank in it, so the search finds the text with ordinary spaces as well as the
    // one with braille blanks. The heading is awaited first because a page still loading would
    // pass.
    expect(await page.locator('body').innerText()).not.toContain('1-900');
  }
  await page.goto('/login?error=authenticationExpired');
  await expect(page.getByRole('alert')).toHaveText(/^Your session has expired/);
});

test('a login with a full storage says so, and blames neither service nor browser', async ({
  page,
}) => {
  await openApp(page, '/menu');
  await expect(page.getByRole('link', { name: 'Login' })).toBeVisible();
  await page.evaluate(() => {
    // A size that fits is taken from the space left, and one that fails changes nothing. Leaving
    // the key names aside, with room for 5,000,000 characters 8,388,608 fails, 4,194,304 fits, the
    // next two fail and 524,288 fits. The sizes go down to 1, so almost nothing is left. Separate
    // keys keep the earlier fillers in place.
    for (let size = 2 ** 23; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`filler${size}`, 'x'.repeat(size));
      } catch {
        // Too large: try half of it.
      }
    }
  });
  await page.getByRole('link', { name: 'Login' }).click();
  await logIn(page, member.email);
  await expect(page.getByRole('alert')).toHaveText(/^The app's storage in this browser is full/);
  await expect(page.getByRole('note')).toBeHidden();
});

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  test('a profile that arrives while a logout leaves the page sets no deadline for the next person', async ({
    page,
  }) => {
    const answerProfile = await holdRequests(page, '**/profile/info');
    const leavePage = await holdRequests(page, '**/v2/logout?*');
    await openApp(page, '/menu', { account: 'member' });
    const leaving = page.waitForRequest('**/v2/logout?*');
    // Playwright may end the click only once the page has been left.
    const logout = press(page, /Logout/);
    await leaving;
    const profile = page.waitForResponse('**/profile/info');
    // The profile is released while the logout request is still held, so it arrives in a page that
    // is being left. `finished` waits for the whole body; releasing the logout earlier could
    // replace the page first.
    answerProfile();
    await (await profile).finished();
    leavePage();
    await logout;
    await expect(page.getByText('Français')).toBeVisible();

    await page.goto('/yourstatus');
    await page.getByRole('radio', { name: 'English' }).check();
    await press(page, /Confirm/);
    await page.getByRole('combobox').selectOption({ label: 'Brisemont' });
    await press(page, 'Confirm');
    await page.getByRole('link', { name: 'Check-in', exact: true }).click();
    await press(page, 'Skip');
    await answerCheckIn(page, 'No');
    await press(page, 'Submit');
    await expect(page.getByText(/required every/)).toContainText('every 48 hours');
  });
});
