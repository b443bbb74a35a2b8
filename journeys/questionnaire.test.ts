/*
 * Walks through a paged questionnaire with answers left out, returns to a gap by way of the review
 * page, and submits. The checks move from the screen to the back end: first progress, error and
 * focus, then the answers and the module results in the recorded report. The test plan has to be
 * in place before the app opens.
 */
import type { RawTask } from '@/fhir';
import { testPlan } from '../backend/data/questionnaires/testPlan';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { reportedAnswers, reports } from './support/reportedAnswers';

test('a paged questionnaire shows its progress, leads to missing answers, and is sent once', async ({
  page,
  backend,
}) => {
  backend.data({ planDefinitions: testPlan });
  await openApp(page, '/action/paged?from=/settings/location');
  const next = page.getByRole('button', { name: 'Next' });
  const group = (name: string) => page.getByRole('radiogroup', { name });

  await group('Do you have a fever? Required').getByLabel('Yes').check();
  await expect(page.getByText('34% Complete')).toBeVisible();
  await expectAccessible(page);
  // Next does not stop at a gap here: both pages are left with a required question open, and the
  // review is what reports them.
  await next.click();
  await next.click();
  await expect(
    page.getByText(
      'You cannot review and submit until you have completed all the required questions.',
    ),
  ).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Symptoms (1 Questions)' }).click();
  await expect(page).toHaveURL('/action/paged?from=%2Fsettings%2Flocation&page=0');
  await expect(page.getByText('This field is required')).toBeVisible();
  // The question itself gets the focus, so that the next Tab leads to its options.
  await expect(page.locator('#feeling-noFocus')).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(page.getByText('66% Complete')).toBeVisible();
  await next.click();
  await group('Have you been near somebody who is ill? Required').getByLabel('No').check();
  // The double click tries to send the report twice.
  await page.getByRole('button', { name: 'Submit' }).dblclick();

  await expect(page).toHaveURL('/settings/location');
  expect(await reportedAnswers(backend)).toMatchObject({
    fever: [{ valueBoolean: true }],
    feeling: [{ valueCoding: { code: 'well' } }],
    contact: [{ valueBoolean: false }],
  });
  // The action reports the module `household` only. The result of `isolate`, on which it depends,
  // is not sent.
  const [{ task }] = reports(backend) as unknown as [{ task: RawTask }];
  // Outputs without a `valueObject` drop out. The expected array has one entry, so a second
  // module's result would fail the test.
  const results = task.output?.flatMap(({ valueObject }) => valueObject ?? []);
  expect(results).toMatchObject([{ name: 'household', score: 1 }]);
});
