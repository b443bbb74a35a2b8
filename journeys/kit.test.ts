/*
 * Builds the component kit page with Vite into a temporary folder, serves it from a backend of its
 * own and tests it in a real browser. The server in `kit` is shared by the tests: it has to be up
 * before the first of them and is stopped after the last. Each test enters through `openKit`,
 * whose query sets what the page shows, and then checks accessibility, keyboard use, focus or the
 * actions of a laboratory order.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { build } from 'vite';
import { afterAll, beforeAll } from 'vitest';
import { createBackend, readAppFiles, serveApp } from '../backend';
import { expect, expectAccessible, test } from './support/journey';
import { tabTo } from './support/steps';

let kit: Awaited<ReturnType<typeof serveApp>>;

// The normal build of the app does not include kit.html, so it is built here.
beforeAll(async () => {
  const folder = mkdtempSync(join(tmpdir(), 'kit-'));
  // Vite warns about an output folder outside the project unless `emptyOutDir` is set explicitly,
  // and `logLevel` lets warnings through.
  await build({
    logLevel: 'warn',
    build: { outDir: folder, emptyOutDir: true, rolldownOptions: { input: 'kit.html' } },
  });
  // The built files have to be read before the folder is removed. The tests run when it is already
  // gone, so nothing served later may depend on it.
  kit = await serveApp(createBackend({ brand: 'VELMORA', control: false }), readAppFiles(folder));
  rmSync(folder, { recursive: true });
}, 120_000);

afterAll(() => kit.stop());

/** Opens the component kit page, and waits for the inputs whose code loads on demand. */
async function openKit(page: Page, query: Record<string, string> = {}) {
  // `{ section: 'Cards' }` gives `?section=Cards`, and an empty query leaves a bare `?`.
  await page.goto(`${kit.url}/kit.html?${new URLSearchParams(query)}`);
  await expect(page.getByLabel('Edition')).toBeVisible();
  const inputs = page.locator('[id$="-noFocus"]');
  // A count of zero also holds on a page that is still empty, so the wait for `Edition` has to
  // come first.
  await expect(inputs.getByText(/^(Loading|Chargement)/)).toHaveCount(0);
}

test.for([
  { theme: 'Velmora', locale: 'en' },
  { theme: 'Estrevale', locale: 'fr' },
  { theme: 'Solvane', locale: 'ar' },
])('the component kit page is accessible in the theme $theme', async (query, { page }) => {
  await openKit(page, query);
  await expect(page.getByRole('cell', { name: '8 weeks' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'This one' })).toHaveCount(0);
  await expectAccessible(page);
});

test('the Tab key reaches the end of the component kit page, and no control traps the focus', async ({
  page,
}) => {
  await openKit(page);
  // The handle keeps the set and the button inside the page, because DOM elements cannot be passed
  // to the test. The button is appended last, so in the normal tab order it comes after the
  // controls of the kit.
  const walk = await page.evaluateHandle(() => {
    const visited = new Set<unknown>();
    document.addEventListener('focusin', ({ target }) => visited.add(target));
    return { visited, end: document.body.appendChild(document.createElement('button')) };
  });
  const countVisited = () => walk.evaluate(({ visited }) => visited.size);

  // Presses Tab in batches until no new element gets the focus.
  for (let before = -1, count = 0; count > before; count = await countVisited()) {
    // `before` starts at -1 so that the first batch runs although the count is 0. With 70 controls
    // and the end button, the counts go 0, 50, 71, 71, and the third batch ends the loop.
    before = count;
    await Promise.all(Array.from({ length: 50 }, () => page.keyboard.press('Tab')));
  }
  // The count stops growing after a full walk, but also in a trap, so the end button decides. If
  // it was never reached, the HTML of the focused element appears in the failure message.
  const trap = await walk.evaluate(({ visited, end }) =>
    visited.has(end) ? undefined : document.activeElement?.outerHTML,
  );
  expect(trap).toBeUndefined();
});

test('tabs, radio buttons and tooltips work by keyboard alone', async ({ page }) => {
  await openKit(page, { section: 'Cards' });
  const edition = page.getByLabel('Edition');
  await tabTo(page, edition);
  await page.keyboard.press('ArrowDown');
  await expect(edition).toHaveValue('Estrevale');

  await tabTo(page, page.getByRole('tab', { name: 'Vaccines' }));
  await page.keyboard.press('End');
  // The panel is expected to follow the focus: no Enter is pressed between End and the check of
  // its text.
  await expect(page.getByRole('tab', { name: 'Travel and quarantine' })).toBeFocused();
  await expect(page.getByRole('tabpanel')).toContainText('Read the rules of your region');

  await page.getByLabel('Section').selectOption('Fields');
  const coughs = page.getByRole('radiogroup', { name: 'How bad is your cough?' });
  await tabTo(page, coughs.getByRole('radio', { name: 'Mild' }));
  // Arrow keys both move through a radio group and check the button they reach, so no Space is
  // needed.
  await page.keyboard.press('ArrowRight');
  await expect(coughs.getByRole('radio', { name: 'Moderate' })).toBeChecked();

  await tabTo(page, page.getByRole('button', { name: 'Help', exact: true }).first());
  await expect(page.getByRole('tooltip')).toContainText('It stays on this device.');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tooltip')).toBeHidden();
});

test('a dialog keeps the focus inside, and gives it back when closed', async ({ page }) => {
  // In a narrower window the dialog would fill the screen.
  await page.setViewportSize({ width: 1280, height: 800 });
  await openKit(page, { section: 'Overlays' });
  const opener = page.getByRole('button', { name: 'Dialog', exact: true });
  await tabTo(page, opener);
  await page.keyboard.press('Enter');

  const dialog = page.getByRole('dialog', { name: 'Leave the self-check?' });
  const leave = dialog.getByRole('button', { name: 'Leave' });
  // Starting on `Leave` means that the first step of the loop, to `Close dialog`, has to go round
  // from the last button to the first.
  await tabTo(page, leave);
  // Tab goes round the buttons of the dialog, and not through the page below.
  for (const name of ['Close dialog', 'Stay', 'Leave']) {
    await tabTo(page, dialog.getByRole('button', { name }));
  }
  await expectAccessible(page);

  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();

  await tabTo(page, page.getByRole('button', { name: 'Carousel' }));
  await page.keyboard.press('Enter');
  const carousel = page.getByRole('dialog', { name: 'Onboarding' });
  const next = carousel.getByRole('button', { name: 'Next', exact: true });
  // `last()` picks one button, because Playwright refuses an assertion on several matches. Waiting
  // until it is enabled keeps the scan from starting too early.
  await expect(next.last()).not.toBeDisabled();
  await expectAccessible(page);
});

test('the menu of a laboratory order shows results, saves the requisition and prints the label', async ({
  page,
}) => {
  await openKit(page, { section: 'Laboratory' });
  const orders = page.getByRole('region', { name: 'Laboratory orders' });
  // `name` matches part of the row's accessible name, so the text of some neighbouring cells is
  // enough to find an order.
  const openMenu = (name: string) =>
    orders.getByRole('row', { name }).getByRole('button', { name: 'Actions' }).press('Enter');
  const choose = (name: string) => page.getByRole('button', { name }).press('Enter');

  await openMenu('Corrected Positive');
  // This wait proves that the menu is open. Without it, the check for the hidden `Generate label`
  // would also pass before the menu appears.
  await expect(page.getByRole('button', { name: 'View order' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Generate label' })).toBeHidden();
  await expectAccessible(page);
  await choose('View test details');
  const details = page.getByRole('dialog', { name: 'Robin Marchand test details' });
  // The array demands exactly two matches in this order. The pattern ignores case, so it finds
  // `Not detected` too.
  await expect(details.getByText(/detected/i)).toHaveText(['Detected', 'Not detected']);
  await expectAccessible(page);
  await details.getByRole('button', { name: 'Close dialog' }).click();

  // The wait starts before the menu is used, because a download that began earlier would be
  // missed.
  const download = page.waitForEvent('download');
  await openMenu('Pending test result');
  await choose('View order');
  expect((await download).suggestedFilename()).toBe('Robin Marchand-order-22.pdf');

  // Replaces `print` in the frame of the label, because a headless browser has no print dialog.
  const printed = page.evaluate(
    () =>
      new Promise((resolve) => {
        // Other elements fire `load` too, such as images, and they have no `contentWindow`. The
        // promise stays pending until the label calls `print`, so it is awaited only after the
        // menu was used.
        const watch = ({ target }: Event) => {
          const label = (target as HTMLIFrameElement).contentWindow;
          if (label) label.print = () => resolve(label.document.body.textContent);
        };
        // `load` events do not bubble, so a listener on the document sees those of a frame only in
        // the capture phase.
        document.addEventListener('load', watch, { capture: true });
      }),
  );
  await openMenu('Pending test result');
  await choose('Generate label');
  expect(await printed).toContain('NG-4022');

  await orders.getByLabel('The label service fails').check();
  await openMenu('Pending test result');
  await choose('Generate label');
  await expect(page.getByText('The label could not be generated. Please try again.')).toBeVisible();
});
