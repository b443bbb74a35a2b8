/*
 * Exercises the profile form: its required fields, saving on the device, and the fit of its fields
 * at a large text size. The tables of labels and values drive both the filling and the later
 * check, so a field added to them is covered by both. `fillAndSave` expects the form to be open,
 * and ends on the settings page that `from` in the address names; a test then has to open the form
 * again before `expectProfile` can show what was stored.
 */
import type { Page } from 'playwright-core';
import { sampleAccounts } from '../backend';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { logIn } from './support/signInSteps';

const path = '/action/update-profile?from=/settings/location';
const bundlePath = '/api/v1/ombrivo/bundle';

const typed = {
  'Given Name(s)': 'Mireille',
  'Family Name (Last Name)': 'Thibodeau',
  Email: 'mireille@example.com',
  'Preferred phone number': '(514) 555-0101',
  'Health Card Number': '9123947241',
};
const chosen = { Month: 'May', Day: '19', Year: '1980', 'Province/Territory': 'Estrevale' };

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const select = (page: Page, name: string) => page.getByRole('combobox', { name, exact: true });

async function fillAndSave(page: Page) {
  for (const [name, text] of Object.entries(typed)) await field(page, name).fill(text);
  await page.getByLabel('Female').check();
  for (const [name, text] of Object.entries(chosen)) {
    await select(page, name).fill(text);
    await page.getByRole('option', { name: text, exact: true }).click();
  }
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page).toHaveURL('/settings/location');
}

async function expectProfile(page: Page) {
  for (const [name, text] of Object.entries(typed)) {
    await expect(field(page, name)).toHaveValue(text);
  }
  for (const [name, text] of Object.entries(chosen)) {
    await expect(select(page, name)).toHaveValue(text);
  }
  await expect(page.getByLabel('Female')).toBeChecked();
}

test('the profile form is validated, saved on the device and never sent', async ({
  page,
  backend,
}) => {
  // Lets the request with the device's bundle fail, so that the bundle is sent after the profile is
  // saved.
  backend.faults([{ path: bundlePath, status: 400 }]);
  await openApp(page, path);
  await expect(select(page, 'Year')).toBeVisible();
  await expect(field(page, 'Health Card Number')).toHaveAccessibleDescription('');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('This field is required').first()).toBeInViewport();
  await expectAccessible(page);

  await fillAndSave(page);
  // The back end accepts the bundle from here on, when the profile is already stored. A bundle
  // sent earlier could not show that the profile is left out.
  backend.faults([]);
  await page.goto(path);
  await expectProfile(page);

  // An edit left through the banner's button, without Save, must be gone when the form is opened
  // again.
  await field(page, 'Given Name(s)').fill('Somebody else');
  await page.getByRole('banner').getByRole('button').click();
  await expect(page).toHaveURL('/settings/location');
  await page.goto(path);
  await expect(field(page, 'Given Name(s)')).toHaveValue('Mireille');

  // Attempts refused with 400 do not count. The search for the name and the card number runs after
  // an accepted bundle, since before it their absence would prove little.
  const isSent = () =>
    backend.requests().some((request) => request.path === bundlePath && request.status !== 400);
  await expect.poll(isSent).toBe(true);
  expect(JSON.stringify(backend.requests())).not.toMatch(/Thibodeau|9123947241/);
});

test('a profile is kept when an account signs in in another tab before it is saved', async ({
  page,
  context,
}) => {
  // The form is open before the other tab signs in, so it is saved under a state that has changed
  // since it was loaded.
  await openApp(page, path);
  await expect(select(page, 'Year')).toBeVisible();
  const otherTab = await context.newPage();
  await otherTab.goto('/login?redirect=/menu');
  await logIn(otherTab, sampleAccounts.member.email);
  await expect(otherTab.getByText(sampleAccounts.member.email)).toBeVisible();

  await fillAndSave(page);
  await page.goto(path);
  await expectProfile(page);
});

test('with text twice as large, a phone number and a birth date still fit their fields', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await openApp(page, path);
  const number = field(page, 'Preferred phone number');
  const type = select(page, 'Type of phone number');
  const year = select(page, 'Year');
  await number.fill('(514) 555-0101');
  await year.fill('1980');
  const topOf = async (input: typeof number) => (await input.boundingBox())?.y ?? 0;
  // A precision of -1 allows a difference of less than 5 pixels (10 / 2), so the two fields stand
  // side by side in one row.
  await expect.poll(async () => (await topOf(type)) - (await topOf(number))).toBeCloseTo(0, -1);

  await page.addStyleTag({ content: 'html { font-size: 200% }' });
  for (const input of [number, year]) {
    // `scrollWidth` exceeds `clientWidth` when the content is wider than the box, so 0 means that
    // nothing is cut off.
    expect(await input.evaluate((box) => box.scrollWidth - box.clientWidth)).toBe(0);
  }
});
