/*
 * Drives the app in a browser with forced colours emulated and checks what can still be told
 * apart. Since the palette's values are up to the browser, the checks compare computed colours
 * with each other: equal where a part must look like text, different where a state must stand out.
 * Borders, outlines and changed pixels serve where colour is not the cue. The status card is the
 * exception, because its colour must survive the palette unchanged.
 */
import type { Locator } from 'playwright-core';
import { describe } from 'vitest';
import { testPlan } from '../backend/data/questionnaires/testPlan';
import { statusTags } from '../backend/data/selfCheck/statusCheckIn';
import { sampleCheckIns, trackerHistory, trackerStateFile } from '../backend/data/trackerHistory';
import { expect, openApp, test } from './support/journey';
import { openPage, press, tabTo } from './support/steps';

type Colour = 'color' | 'backgroundColor' | 'fill';

/**
 * The style is read inside the browser, once and without retrying. Callers wrap it in
 * `expect.poll` where a colour may still be changing after a click.
 */
const colour = (element: Locator, property: Colour) =>
  element.evaluate((target, name) => getComputedStyle(target)[name], property);

test.for(['dark', 'light'] as const)(
  'in a %s high-contrast palette, chosen answers, buttons, icons, charts and dialogs can be recognised',
  async (colorScheme, { page }) => {
    // The emulation belongs to the page and outlasts each `goto`, so one call covers all the
    // screens below.
    await page.emulateMedia({ forcedColors: 'active', colorScheme });

    await page.goto('/');
    await page.getByRole('radio', { name: 'English' }).check();
    const [english, french] = ['English', 'Français'].map((text) =>
      page.locator('label', { hasText: text }),
    ) as [Locator, Locator];
    // The unchosen label's colour is read once as the reference, and the chosen label is then
    // polled until it differs.
    await expect
      .poll(() => colour(english, 'backgroundColor'))
      .not.toBe(await colour(french, 'backgroundColor'));
    await expect(page.getByRole('button', { name: 'Confirm' })).toHaveCSS('border-style', 'solid');

    const { responseIndex } = trackerHistory(sampleCheckIns, 'en');
    const { appStorage } = trackerStateFile(sampleCheckIns, 'en');
    await openApp(page, '/home', {
      state: { responseIndex },
      appStorage: { 'query-cache': appStorage['query-cache'] },
    });
    // This one reading is the reference for the icon here and for the chart labels two screens
    // later. That works because the palette does not change during the test.
    const textColour = await colour(page.locator('body'), 'color');
    const dismiss = page.getByRole('button', { name: /Know when to call/ }).locator('svg');
    expect(await colour(dismiss, 'color')).toBe(textColour);
    // Several tabs can match each state, and Playwright refuses to evaluate a locator with more
    // than one match, so `last` picks one.
    const selected = page.getByRole('tab', { selected: true }).last();
    const other = page.getByRole('tab', { selected: false }).last();
    expect(await colour(selected, 'backgroundColor')).not.toBe(
      await colour(other, 'backgroundColor'),
    );

    const feedTab = page.getByRole('tab', { name: 'Active' });
    // Comparing pixels accepts whatever form the focus mark takes. This picture has to be taken
    // before the tab gets the focus.
    const unfocused = await feedTab.screenshot();
    await feedTab.focus();
    expect(await feedTab.screenshot()).not.toEqual(unfocused);

    await page.goto('/selfcheck/history');
    // SVG text is painted with `fill`, so its `color` would prove nothing.
    expect(await colour(page.locator('svg text', { hasText: '°C' }).first(), 'fill')).toBe(
      textColour,
    );

    await page.goto('/tracker/reminder');
    await page.getByRole('spinbutton', { name: 'Hours' }).click();
    // The typed time is 9:15 PM, which makes PM the chosen half of the day in the comparison
    // below.
    await page.keyboard.type('0915pm');
    await page.getByRole('button', { name: /Choose time/, includeHidden: true }).click();
    const [morning, evening] = ['AM', 'PM'].map((text) =>
      page.getByRole('dialog').getByText(text, { exact: true }),
    ) as [Locator, Locator];
    await expect
      .poll(() => colour(evening, 'backgroundColor'))
      .not.toBe(await colour(morning, 'backgroundColor'));

    await page.goto('/settings');
    await page.getByRole('button', { name: 'About' }).click();
    // Forced colours remove box shadows, so a border has to mark the edge of the dialog.
    await expect(page.getByRole('dialog')).toHaveCSS('border-style', 'solid');
  },
);

test('in a high-contrast palette, a questionnaire shows which pages are incomplete and which option is highlighted', async ({
  page,
  backend,
}) => {
  await page.emulateMedia({ forcedColors: 'active', colorScheme: 'dark' });
  await openApp(page, '/action/health-history');
  await openPage(page, 'Medications');
  const medication = page.getByRole('combobox', { name: 'Medication', exact: true });
  await medication.pressSequentially('asprin');
  // The search has ended. Each of its earlier replies removes the highlight.
  await expect(page.getByText('Nothing found for asprin. Did you mean:')).toBeVisible();
  await medication.press('ArrowDown');
  const option = page.getByRole('option', { name: 'aspirin' });
  await expect(option).toHaveClass(/Mui-focused/);
  const text = option.getByText('aspirin', { exact: true });
  // Text with a colour of its own could become unreadable on the highlight, so it has to follow
  // its option.
  expect(await colour(text, 'color')).toBe(await colour(option, 'color'));

  // The plan is replaced before the app is opened again, so that the new load gets it. Pressing
  // Next twice without answering leaves incomplete pages behind.
  backend.data({ planDefinitions: testPlan });
  await openApp(page, '/action/paged');
  await press(page, 'Next');
  await press(page, 'Next');
  const mark = page.getByRole('main').getByRole('img', { name: /incomplete/i });
  await expect(mark).toHaveCSS('background-color', await colour(page.locator('body'), 'color'));
});

test('a status card that is saved as an image keeps its colours in a high-contrast palette', async ({
  page,
}) => {
  await openApp(page, '/selfcheck/share', { state: { audience: ['everyone', statusTags.green] } });
  // Matches the element inside the card that has an icon as its direct child.
  const disc = page.locator('#statusCard :has(> svg)');
  // Read before the palette is switched on. The same value afterwards shows that the disc is
  // exempt from the replacement of colours.
  const green = await colour(disc, 'backgroundColor');
  await page.emulateMedia({ forcedColors: 'active', colorScheme: 'dark' });
  expect(await colour(disc, 'backgroundColor')).toBe(green);
});

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  test('the focus of cards and table rows has an outline, which high-contrast modes keep', async ({
    page,
  }) => {
    await openApp(page, '/home');
    const card = page.getByRole('link', { name: /Feeling sick/ });
    // Focus is reached with the keyboard because browsers may show no focus style after a click or
    // a scripted focus. No palette is emulated here: forced colours drop shadows but keep
    // outlines, so an outline in normal colours is enough.
    await tabTo(page, card);
    await expect(card).toHaveCSS('outline-style', 'solid');

    await page.goto('/stats');
    const row = page.getByRole('row', { name: 'Recovered' });
    await tabTo(page, row);
    await expect(row).toHaveCSS('outline-style', 'solid');
  });
});
