import type { Page } from 'playwright-core';
import { selfCheckConstants } from '../backend/appConstants';
import { expect, openApp, test } from './support/journey';

const allClear = { postalCode: 'G1A 1A1', audience: ['everyone', 'assessment:carry-on'] };

const emergencyAdvice = (page: Page) => page.getByRole('heading', { name: 'Call 9-1-1 now' });

async function submitEmergency(page: Page) {
  await page
    .getByRole('radiogroup', { name: 'Do you have any of these signs right now?' })
    .getByRole('radio', { name: 'Yes' })
    .click();
  await page.getByRole('button', { name: 'Submit', exact: true }).click();
  await expect(emergencyAdvice(page)).toBeVisible();
}

test('a late registration reply in another tab does not undo an emergency', async ({
  page,
  context,
}) => {
  // A busy or frozen tab hears of the other tab's changes only after its own reply.
  await page.addInitScript(() => {
    BroadcastChannel.prototype.addEventListener = () => {};
  });
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/deviceInfo*', async (route) => {
    await held;
    await route.continue();
  });
  await openApp(page, '/home', { state: { ...allClear, isProvinceSet: false } });
  const request = page.waitForRequest('**/deviceInfo*');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await request;

  const other = await context.newPage();
  await other.goto(selfCheckConstants.SELF_ASSESSMENT_LINK);
  await submitEmergency(other);
  const finished = page.waitForEvent('requestfinished', (sent) =>
    sent.url().includes('deviceInfo'),
  );
  release();
  await finished;

  await other.goto('/recommendation');
  await expect(emergencyAdvice(other)).toBeVisible();
});
