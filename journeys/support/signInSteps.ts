import type { Page } from 'playwright-core';
import { samplePassword } from '../../backend';

export async function logIn(page: Page, email: string, password = samplePassword()) {
  await page.getByLabel('Email', { exact: true }).fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.keyboard.press('Enter');
}

/** Signs up, beginning at the consent screen, without consent to marketing. */
export async function consentAndSignUp(page: Page, email: string, password = 'Harbour-77') {
  await page.getByRole('checkbox', { name: /I have read and agree/ }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('Email', { exact: true }).fill(email);
  await page.getByLabel('Create Password').fill(password);
  await page.getByLabel('Confirm Password').fill(password);
  await page.getByRole('button', { name: 'Sign Up' }).click();
}

/** Follows the link of the newest mail with this subject. */
export async function openMail(page: Page, subject: string) {
  await page.goto('/identity/mail');
  await page.getByRole('link', { name: subject }).first().click();
}

/**
 * Waits until the account's data has been restored. After a restore that was interrupted, the next
 * page would begin a new one.
 */
export const waitForRestore = (page: Page) =>
  page.waitForFunction(() => sessionStorage.getItem('lastRestore'));
