import type { Locator, Page } from 'playwright-core';
import { expect } from './expect';

export function heading(page: Page, name: string): Locator {
  return page.getByRole('heading', { name, exact: true });
}

/** Clicks the button of exactly this name. */
export async function press(page: Page, name: string | RegExp) {
  await page.getByRole('button', { name, exact: true }).click();
}

/** Clicks the link whose name contains this text. */
export async function follow(page: Page, name: string) {
  await page.getByRole('link', { name }).click();
}

/**
 * Changes the path without loading the page again, like a link in the app or the browser's buttons.
 */
export const moveTo = (page: Page, path: string) =>
  page.evaluate((place) => {
    window.history.pushState(null, '', place);
    window.dispatchEvent(new PopStateEvent('popstate'));
  }, path);

/** Checks one radio button for each question. */
export async function answer(page: Page, answers: Record<string, string>) {
  for (const [question, name] of Object.entries(answers)) {
    await page.getByRole('radiogroup', { name: question }).getByRole('radio', { name }).check();
  }
}

/** The answers to the self-assessment that need no precaution. */
export const well = {
  'Do you have any of these signs right now?': 'No',
  'How old are you?': '18 to 64',
  'Do you live with a long-term illness': 'No',
  'Do you live or work in a care home': 'No',
  'Do you have a fever': 'No',
  Cough: 'None',
  'Shortness of breath': 'None',
  'Have you lost your sense of smell or taste?': 'No',
  'Sore throat': 'None',
  Headache: 'None',
  'Do you have nausea': 'No',
  'In the last 14 days, have you been in close contact': 'No',
  'In the last 14 days, have you been outside Velmora?': 'No',
};

/**
 * Answers the self-assessment with a fever, so that it also asks for the postal code. The submit
 * waits up to ten seconds for the request `postalCodeAudience`.
 */
export async function answerFever(page: Page) {
  await answer(page, { ...well, 'Do you have a fever': 'Yes' });
  await page.getByRole('textbox', { name: /postal code/ }).fill('G1A 1A1');
}

/** Answers the status check-in. Symptoms give a red status, none a green one. */
export async function answerCheckIn(page: Page, symptoms: 'Yes' | 'No') {
  const questions = page.getByRole('radiogroup');
  await expect(questions).toHaveCount(4);
  for (const [index, question] of (await questions.all()).entries()) {
    await question.getByRole('radio', { name: index === 0 ? symptoms : 'No' }).check();
  }
}

/** Opens a page of a paged questionnaire through the select that a phone shows. */
export async function openPage(page: Page, title: string) {
  const value = await page.getByRole('option', { name: title }).getAttribute('value');
  await page.locator('select', { hasText: title }).selectOption(value);
}

/** Presses Tab until the target has the focus. */
export async function tabTo(page: Page, target: Locator) {
  for (let presses = 0; presses < 500; presses += 1) {
    await page.keyboard.press('Tab');
    if (await target.evaluate((element) => element === document.activeElement)) return;
  }
  throw new Error(`The Tab key does not reach ${target}`);
}
