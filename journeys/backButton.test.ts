/*
 * Checks that Back on Android and Escape on a computer close only the topmost layer. The first
 * test runs once with a simulated native shell, which raises a Back event, and once with a browser
 * whose close watchers are tracked. It goes through dialogs, lists, a tooltip and a save in
 * progress, then leaves the questionnaire. The second test stacks several layers and closes them
 * by key.
 */
import type { Locator, Page } from 'playwright-core';
import { holdRequests } from './support/holdRequests';
import { expect, openApp, test } from './support/journey';
import { moveTo, openPage, press } from './support/steps';

declare global {
  // Present only where `playAndroidBrowser` has run. Declaring it with `var` makes it a property
  // of `globalThis` and `window` for TypeScript.
  var isCloseWatched: (() => boolean) | undefined;
}

/**
 * Chromium on a computer closes a `CloseWatcher` at the Escape key, like the one on Android at the
 * Back button. To make the key stand for the button, this hides it from the page.
 */
function playAndroidBrowser(): void {
  // Playwright sends this function to the page as text, so it can use nothing from outside its own
  // body.
  const open = new Set<CloseWatcher>();
  globalThis.isCloseWatched = () => open.size > 0;
  window.CloseWatcher = class extends CloseWatcher {
    constructor() {
      super();
      open.add(this);
      this.addEventListener('close', () => open.delete(this));
    }
    /**
     * `destroy` ends a watcher without a `close` event, so the listener above would leave it in
     * the set.
     */
    override destroy(): void {
      super.destroy();
      open.delete(this);
    }
  };
  const hideEscape = (event: KeyboardEvent) => {
    // Stops only the page's listeners. The default action stays, so the browser still closes the
    // watcher.
    if (event.key === 'Escape' && event.isTrusted) event.stopImmediatePropagation();
  };
  window.addEventListener('keydown', hideEscape, { capture: true });
}

/** Makes the app show its page for errors that it did not expect. */
const raiseError = (page: Page) =>
  page.evaluate(() => {
    window.dispatchEvent(new ErrorEvent('error', { filename: 'app.js' }));
  });

const pressBack = {
  async shell(page: Page) {
    // The first call of the function that also adds the listener.
    await page.waitForFunction(() =>
      window.nativeShell?.calls.some(({ plugin }) => plugin === 'SplashScreen'),
    );
    await page.evaluate(() => window.nativeShell?.raise('App', 'backButton', { canGoBack: true }));
  },
  async browser(page: Page, { closes }: { closes: boolean }) {
    // With no watcher open, Escape would do nothing, and with one open, going back would be the
    // wrong gesture. It polls because a layer may still be opening or closing.
    await expect.poll(() => page.evaluate(() => window.isCloseWatched?.())).toBe(closes);
    await (closes ? page.keyboard.press('Escape') : page.goBack());
  },
};

test.for(['shell', 'browser'] as const)(
  'on Android (%s), Back closes one layer at a time, and leaves the questionnaire only then',
  async (place, { page }) => {
    // Must come before `openApp`, since an init script only affects later navigations.
    if (place === 'browser') await page.addInitScript(playAndroidBrowser);
    await openApp(page, '/settings/location', { shell: place === 'shell' ? {} : undefined });
    await expect(page.getByRole('heading', { name: 'Location' })).toBeVisible();
    await moveTo(page, '/action/health-history?from=/settings/location');
    const closeWithBack = async (layer: Locator) => {
      // Without this, a layer that never opened would pass as closed.
      await expect(layer).toBeVisible();
      await pressBack[place](page, { closes: true });
      await expect(layer).toBeHidden();
    };
    const help = page.getByRole('button', { name: 'help menu' });
    const option = page.getByRole('option');
    const dialog = page.getByRole('dialog');

    await page.getByRole('textbox', { name: 'Last name' }).fill('Okafor');
    await help.click();
    await closeWithBack(dialog);
    await expect(help).toBeFocused();

    // The error page now lies over the help dialog. The first Back may close only the error page,
    // and the second closes the dialog.
    await help.click();
    await raiseError(page);
    await closeWithBack(page.getByRole('alertdialog'));
    await closeWithBack(dialog);

    await page.getByRole('button', { name: 'Help', exact: true }).first().hover();
    await closeWithBack(page.getByRole('tooltip'));

    const condition = page.getByRole('combobox', { name: /lasting condition/ });
    await condition.fill('asth');
    await condition.press('Enter');
    await closeWithBack(option.filter({ hasText: 'Asthma' }));

    const bloodType = page.getByRole('combobox', { name: /blood type/ });
    await bloodType.fill('Green');
    await closeWithBack(page.getByText('No results found'));
    await expect(bloodType).toBeFocused();

    await openPage(page, 'Past care');
    const day = page.getByRole('textbox', { name: 'Date' }).first();
    await day.focus();
    // The calendar's button is hidden from assistive technology.
    await page.locator('button[aria-hidden]').first().click();
    await closeWithBack(page.getByRole('dialog', { name: 'Calendar' }));
    await expect(day).toBeFocused();

    await openPage(page, 'Vaccinations');
    await press(page, /Add or select/);
    await press(page, 'Add new');
    // The list of options lies over the dialog. The loop below fills in the same dialog, so it
    // fails if Back closed that as well.
    await dialog.getByRole('combobox', { name: 'Vaccine' }).fill('var');
    await closeWithBack(option.filter({ hasText: 'varicella' }));
    for (const [name, text] of Object.entries({ Vaccine: 'varic', Month: 'May', Year: '2019' })) {
      await dialog.getByRole('combobox', { name }).fill(text);
      await page.keyboard.press('Enter');
    }
    // Holding the request keeps the save unfinished while Back is pressed. Afterwards the dialog
    // must still be there, with the new vaccine checked.
    const release = await holdRequests(page, '**/v1/immunization');
    const saving = page.waitForRequest('**/v1/immunization');
    await press(page, 'Save');
    await saving;
    await pressBack[place](page, { closes: true });
    release();
    await expect(dialog.getByRole('checkbox', { name: 'varicella' })).toBeChecked();
    await closeWithBack(dialog);

    await openPage(page, 'About you');
    // The name typed at the start has outlived every Back so far. Now no layer is open, so the
    // next one leaves the questionnaire.
    await expect(page.getByRole('textbox', { name: 'Last name' })).toHaveValue('Okafor');
    await pressBack[place](page, { closes: false });
    await expect(page).toHaveURL('/settings/location');
  },
);

test('the Escape key closes one layer at a time, in a browser with close watchers too', async ({
  page,
}) => {
  await openApp(page, '/settings');
  await page.locator('[data-qa-id="settings-diagnostics"]').click({ clickCount: 5 });
  await press(page, 'Clear ALL Cache');
  const question = page.getByRole('dialog', { name: 'Are you sure?' });
  // The app's own dialogs fade out, and a second close request would only reach the fading one.
  await question.evaluate((dialog) => {
    // This layer disappears during the key event itself. If the same key press also reached the
    // dialog below, `question` would close with it, and the check of `next` would fail.
    const layer = document.createElement('div');
    layer.role = 'dialog';
    layer.ariaLabel = 'At once';
    layer.tabIndex = -1;
    layer.onkeydown = (event) => {
      event.stopPropagation();
      layer.remove();
      dialog.focus();
    };
    dialog.append(layer);
    layer.focus();
  });
  await raiseError(page);
  const diagnostics = page.getByRole('dialog', { name: 'Diagnostics' });
  // From the top layer down: each press must hide `closed` and leave `next` visible.
  for (const [closed, next] of [
    [page.getByRole('alertdialog', { name: 'Something went wrong.' }), question],
    [page.getByRole('dialog', { name: 'At once' }), question],
    [question, diagnostics],
  ] as const) {
    await page.keyboard.press('Escape');
    await expect(closed).toBeHidden();
    await expect(next).toBeVisible();
  }
});
