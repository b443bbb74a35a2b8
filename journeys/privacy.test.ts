import type { Page } from 'playwright-core';
import { sampleAccounts } from '../backend';
import { expect, openApp, test } from './support/journey';
import { logIn } from './support/signInSteps';

const { member } = sampleAccounts;

const localEntries = (page: Page) => page.evaluate(() => ({ ...localStorage }));

test('after a logout the browser keeps only what belongs to the device', async ({
  page,
  context,
}) => {
  await openApp(page, '/login?redirect=/resources/breathing', {
    storage: { [`lastVerificationSendDate-${member.email}`]: '2021-03-01T10:00:00Z' },
  });
  await logIn(page, member.email);
  await expect(page).toHaveURL('/resources/breathing');
  await expect.poll(() => localEntries(page)).toHaveProperty('breathing');
  await page.goto('/menu');
  await expect(page.getByText(member.email)).toBeVisible();
  const before = await localEntries(page);
  expect(await context.cookies()).not.toEqual([]);

  await page.getByRole('button', { name: /Logout/ }).click();
  await expect(page.getByText('Français')).toBeVisible();
  expect(await context.cookies()).toEqual([]);
  await expect
    .poll(async () => Object.keys(await localEntries(page)).sort())
    .toEqual(['deviceUuid', 'sessionId', 'sessionTimestamp', 'signOutMark']);
  const after = await localEntries(page);
  expect(after.deviceUuid).toBe(before.deviceUuid);
  expect(after.sessionId).not.toBe(before.sessionId);
});
