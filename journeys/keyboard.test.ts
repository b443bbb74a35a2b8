/*
 * Uses the app by keyboard and checks where the focus goes and whether the focused control can be
 * seen. Part of the tests walk through a screen with coveredAfter, which collects the names of
 * hidden controls, so an empty list is the good result. The others perform one action that
 * removes, disables or adds a control and then look for the focus in its new place. Small windows
 * are set before opening, so that bars and titles have something to cover.
 */
import type { Page } from 'playwright-core';
import { selfCheckConstants } from '../backend/appConstants';
import { expect, openApp, test } from './support/journey';
import { setTextSize } from './support/setTextSize';
import { tabTo } from './support/steps';

/** Presses a key, and returns the controls whose top edge was covered while focused. */
async function coveredAfter(
  page: Page,
  key: 'Tab' | 'Shift+Tab',
  presses: number,
): Promise<string[]> {
  const covered: string[] = [];
  for (let press = 0; press < presses; press += 1) {
    await page.keyboard.press(key);
    const name = await page.evaluate(() => {
      const control = document.activeElement as HTMLElement;
      // Probes a point in the middle of the control, 2 pixels below its top edge, where a sticky
      // header would cover it first.
      const { left, top, width } = control.getBoundingClientRect();
      const topmost = document.elementFromPoint(left + width / 2, top + 2);
      // Compares with the parent, because a sibling such as a styled label may lie on top of the
      // control by design. A point outside the window gives null, which the parent does not
      // contain, so a control scrolled out of view counts as covered too.
      return control.parentElement?.contains(topmost)
        ? undefined
        : (control.ariaLabel ?? control.id);
    });
    // Only undefined means uncovered. A control with neither label nor id is reported as an empty
    // string.
    if (name !== undefined) covered.push(name);
  }
  return covered;
}

test('with Shift+Tab the focused control is never covered by the header or a dialog title', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openApp(page, '/kindness', { account: 'member' });
  const showMore = page.getByRole('button', { name: 'Show 10 More' });
  await expect(showMore).toBeVisible();
  // Starts from the far end of the list, so that going back scrolls upwards and brings controls
  // close to the header.
  await tabTo(page, showMore);
  expect(await coveredAfter(page, 'Shift+Tab', 10)).toEqual([]);

  await page.goto('/settings/registrationCodes/northgate-mining');
  await expect(page.getByText('Robin Marchand')).toBeVisible();
  await page.getByRole('button', { name: 'Organization options' }).press('Enter');
  await page.getByRole('menuitem', { name: 'Edit Profile' }).press('Enter');
  await tabTo(page, page.getByRole('button', { name: 'Confirm' }));
  expect(await coveredAfter(page, 'Shift+Tab', 7)).toEqual([]);
});

// Zooming divides the window's size in CSS pixels: at 300 % a width of 1280 becomes about 427. The
// first two cases leave out textSize and get 1.
test.for([
  { name: 'a window zoomed to 300 %', width: 427, height: 227 },
  { name: 'a phone held sideways', width: 915, height: 360 },
  { name: 'a phone with text twice as large', width: 390, height: 844, textSize: 2 },
])(
  'the bars of a questionnaire never cover the focused control in $name',
  async ({ width, height, textSize = 1 }, { page }) => {
    await page.setViewportSize({ width, height });
    await setTextSize(page, textSize);
    await openApp(page, '/action/health-history');
    const next = page.getByRole('button', { name: 'Next' });
    await tabTo(page, next);
    // Fifteen steps back and fifteen forward cover both directions, in which controls come into
    // view at the upper or the lower bar.
    expect(await coveredAfter(page, 'Shift+Tab', 15)).toEqual([]);
    expect(await coveredAfter(page, 'Tab', 15)).toEqual([]);
  },
);

test('typing scrolls the whole field into view after the keyboard of a phone made the window low', async ({
  page,
}) => {
  await openApp(page, '/action/health-history');
  const name = page.getByRole('textbox', { name: 'Last name' });
  await name.click();
  // Lowers the window after the field has the focus, as a phone's keyboard does. The ratio of 1
  // below asks for the whole field, not just a part of it.
  await page.setViewportSize({ width: 390, height: 390 });
  await page.keyboard.type('Roy');
  await expect(name).toBeInViewport({ ratio: 1 });
});

test('"Show 10 More" moves the focus to the first new post, which shows the focus ring', async ({
  page,
}) => {
  await openApp(page, '/kindness');
  await page.getByRole('button', { name: 'Show 10 More' }).press('Enter');
  // Counting starts at 0, so this is the eleventh post, the first one after the ten shown before.
  const post = page.getByRole('article').nth(10);
  await expect(post).toBeFocused();
  // The focus ring is drawn as a box shadow, so "none" would mean that the focus is invisible.
  expect(await post.evaluate((box) => getComputedStyle(box).boxShadow)).not.toBe('none');
});

test('the scroll keys work as soon as a screen has opened', async ({ page }) => {
  await openApp(page, '/kindness');
  const showMore = page.getByRole('button', { name: 'Show 10 More' });
  await expect(showMore).toBeVisible();
  // Without this check the test could pass on a window high enough to show the button from the
  // start.
  await expect(showMore).not.toBeInViewport();
  // Nothing is clicked or focused before, since the key has to work without that.
  await page.keyboard.press('End');
  await expect(showMore).toBeInViewport();
});

test('dismissing a snackbar returns the focus to the control that was used before', async ({
  page,
}) => {
  await openApp(page, '/settings/location');
  const useLocation = page.getByRole('switch', { name: 'Use my location' });
  await useLocation.press('Space');
  // The Dismiss button disappears with its snackbar, so the focus needs a place to return to: the
  // switch pressed before.
  await page.getByRole('button', { name: 'Dismiss' }).press('Enter');
  await expect(useLocation).toBeFocused();
});

test('after the alert about missing answers is dismissed, Tab leads to the Submit button', async ({
  page,
}) => {
  await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, {
    state: { postalCode: 'G1A 1A1' },
  });
  const submit = page.getByRole('button', { name: 'Submit' });
  await submit.press('Enter');
  await page.getByRole('button', { name: 'Dismiss' }).press('Enter');
  await expect(page.getByText(/^Some answers are missing/)).toBeHidden();
  // A single Tab has to be enough. If the focus were lost with the alert, it would start again
  // from the top of the page.
  await page.keyboard.press('Tab');
  await expect(submit).toBeFocused();
});

test('after the first slide of the introduction, Tab still reaches all of its controls', async ({
  page,
}) => {
  await openApp(page, '/home', { state: { onboarded: false } });
  const next = page.getByRole('button', { name: 'Next', exact: true });
  await expect(next).toBeEnabled();
  await next.press('Enter');
  const slide = page.getByRole('group', { name: 'Second slide' });
  await expect(slide).toBeVisible();
  // Starts at the picker of the last slide. The next Tab has to come round to the visible slide
  // and not leave the introduction.
  await page.getByRole('button', { name: 'Slide 3 of 3' }).focus();
  await page.keyboard.press('Tab');
  await expect(slide).toBeFocused();
});

test('a refused login moves the focus from its button, which was disabled, to the reason', async ({
  page,
}) => {
  await openApp(page, '/login?email=member@velmora.example');
  await page.getByLabel('Password', { exact: true }).fill('a wrong password');
  await page.getByRole('button', { name: 'Login', exact: true }).press('Enter');
  // A button loses the focus when it is disabled, so the message takes it and screen readers
  // announce the reason.
  await expect(page.getByRole('alert')).toBeFocused();
});

test('submitting an empty Wall of Kindness post focuses the text field', async ({ page }) => {
  await openApp(page, '/kindness/add');
  await page.getByRole('button', { name: 'Submit' }).press('Enter');
  await expect(page.getByRole('textbox')).toBeFocused();
});

test('the Space key opens the marker of a clinic on the map', async ({ page }) => {
  await openApp(page, '/vaccines/appointments/locations?postalCode=G1A');
  // Enter works on links and buttons alike, but Space presses only buttons, so the marker has to
  // react as one.
  await page.getByRole('button', { name: 'Lakeport Exhibition Hall' }).press('Space');
  await expect(page.getByRole('link', { name: 'Details' })).toBeInViewport();
});
