import { expect, expectAccessible, openApp, test } from './support/journey';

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

test('the profile form is validated, saved on the device and never sent', async ({
  page,
  backend,
}) => {
  // Lets the request with the device's bundle fail, so that the bundle is sent after the profile is
  // saved.
  backend.faults([{ path: bundlePath, status: 400 }]);
  await openApp(page, path);
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const select = (name: string) => page.getByRole('combobox', { name, exact: true });
  const save = page.getByRole('button', { name: 'Save' });

  await expect(select('Year')).toBeVisible();
  await expect(field('Health Card Number')).toHaveAccessibleDescription('');
  await save.click();
  await expect(page.getByText('This field is required').first()).toBeInViewport();
  await expectAccessible(page);

  for (const [name, text] of Object.entries(typed)) await field(name).fill(text);
  await page.getByLabel('Female').check();
  for (const [name, text] of Object.entries(chosen)) {
    await select(name).fill(text);
    await page.getByRole('option', { name: text, exact: true }).click();
  }
  await save.click();
  await expect(page).toHaveURL('/settings/location');

  backend.faults([]);
  await page.goto(path);
  for (const [name, text] of Object.entries(typed)) await expect(field(name)).toHaveValue(text);
  for (const [name, text] of Object.entries(chosen)) await expect(select(name)).toHaveValue(text);
  await expect(page.getByLabel('Female')).toBeChecked();

  await field('Given Name(s)').fill('Somebody else');
  await page.getByRole('banner').getByRole('button').click();
  await expect(page).toHaveURL('/settings/location');
  await page.goto(path);
  await expect(field('Given Name(s)')).toHaveValue('Mireille');

  const isSent = () =>
    backend.requests().some((request) => request.path === bundlePath && request.status !== 400);
  await expect.poll(isSent).toBe(true);
  expect(JSON.stringify(backend.requests())).not.toMatch(/Thibodeau|9123947241/);
});
