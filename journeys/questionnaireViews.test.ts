/*
 * Covers questionnaires as a wizard, on a single page and with repeated answers, and also the PDF
 * viewer. The test plan is loaded into the back end before each test, and a questionnaire is then
 * opened by its path. Where answers are submitted, the test waits for the settings page, which
 * `from` names, and then compares the recorded answers. The PDF tests replace the requested file
 * by a document written out below, so the viewer draws content that the test knows.
 */
import type { Page } from 'playwright-core';
import { beforeEach, describe } from 'vitest';
import { testPlan } from '../backend/data/questionnaires/testPlan';
import { expect, expectAccessible, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { reportedAnswers, reports } from './support/reportedAnswers';
import { press } from './support/steps';

beforeEach<{ backend: JourneyBackend }>(({ backend }) => {
  backend.data({ planDefinitions: testPlan });
});

const choose = (page: Page, name: string) => page.getByRole('radio', { name }).check();

describe('a questionnaire in the form of a wizard', () => {
  test('shows or skips a page depending on an earlier answer, both with Next and with Back', async ({
    page,
    backend,
  }) => {
    await openApp(page, '/action/wizard?from=/settings/location');
    await expect(page.getByText('These questions take about two minutes.')).toBeVisible();
    await press(page, 'Next');
    await expect(page).toHaveTitle('Fever');
    await press(page, 'Next');
    await expect(page.getByText('This field is required')).toBeVisible();
    await expectAccessible(page);

    // With No, the page `Your fever` is skipped in both directions: Next leads from Fever to
    // Today, and Back from Today to Fever. Yes then brings it in between.
    await choose(page, 'No');
    await press(page, 'Next');
    await expect(page).toHaveTitle('Today');
    // The title of the new page must also stand in a live region, for screen readers.
    // `toBeAttached` suffices, as such a region may be hidden from view.
    await expect(page.locator('[aria-live=polite]', { hasText: /^Today$/ })).toBeAttached();
    await press(page, 'Back');
    await expect(page).toHaveTitle('Fever');
    await choose(page, 'Yes');
    await press(page, 'Next');
    await expect(page).toHaveTitle('Your fever');
    await page.getByRole('textbox').fill('38.5');
    await press(page, 'Next');
    await choose(page, 'Ill');
    await page.getByRole('button', { name: 'Submit' }).dblclick();
    await expect(page).toHaveURL('/settings/location');
    expect(await reportedAnswers(backend)).toMatchObject({
      fever: [{ valueBoolean: true }],
      temperature: [{ valueQuantity: { value: 38.5 } }],
      feeling: [{ valueCoding: { code: 'ill' } }],
    });
  });

  test('shows its introduction once, and explains a word if Enter is pressed', async ({ page }) => {
    // An earlier response to the wizard is put into the state, so the introduction is passed over
    // and the word can be focused without a press on Next.
    const responseIndex = { wizard: [{ date: '2021-03-10T15:00:00Z', responseReference: '' }] };
    await openApp(page, '/action/wizard', { locale: 'fr', state: { responseIndex } });
    const word = page.getByRole('button', { name: 'fever' });
    await word.focus();
    await page.keyboard.press('Enter');
    const help = page.getByRole('dialog', { name: 'Fever' });
    await expect(help.getByRole('heading', { name: 'Fever' })).toBeFocused();
    await expect(help.getByRole('definition').first()).toHaveText('38 °C or more');
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    await expect(word).toBeFocused();
  });
});

test('a one-page questionnaire cannot be sent until a missing answer has been given', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/single-page?from=/settings/location');
  await choose(page, 'No');
  await press(page, 'Submit');
  await expect(page.getByText('This field is required')).toBeVisible();
  await expectAccessible(page);
  // Checked after the error has appeared, when the press on Submit has been dealt with.
  expect(reports(backend)).toEqual([]);

  await page.getByRole('textbox', { name: /postal code/ }).fill('D1F 2Q3');
  await expect(page.getByText('This field is required')).toBeHidden();
  await press(page, 'Submit');
  await expect(page).toHaveURL('/settings/location');
  // `{}` matches an answer of any shape: this demands exactly one, and leaves its value open.
  expect(await reportedAnswers(backend)).toMatchObject({ 'postal-code': [{}] });
});

test('a question with several answers lets people add and delete them', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/lists?from=/settings/location');
  // The group names carry position and total, so they change as answers come and go: after the
  // first of two is deleted, Bees moves from 2/2 to 1/1.
  const allergy = (name: string) => page.getByRole('group', { name }).getByRole('textbox');
  const add = page.getByRole('button', { name: 'Add Another' }).last();
  await allergy('Allergy 1/1').fill('Peanuts');
  await add.click();
  await allergy('Allergy 2/2').fill('Bees');
  await page.getByRole('button', { name: 'Delete Allergy 1' }).click();
  await expect(allergy('Allergy 1/1')).toHaveValue('Bees');
  await expectAccessible(page);

  await press(page, 'Submit');
  await expect(page).toHaveURL('/settings/location');
  expect(await reportedAnswers(backend)).toMatchObject({ allergies: [{ valueString: 'Bees' }] });
});

/**
 * The drawn text `No fever` is what the test looks for. There is no cross-reference table, so the
 * viewer has to find the objects by itself.
 */
const summary = `%PDF-1.4
1 0 obj <</Type /Catalog /Pages 2 0 R>> endobj
2 0 obj <</Type /Pages /Kids [3 0 R] /Count 1 /MediaBox [0 0 300 200]>> endobj
3 0 obj <</Type /Page /Parent 2 0 R /Contents 4 0 R /Resources <</Font <</F 5 0 R>>>>>> endobj
4 0 obj <</Length 36>> stream
BT /F 18 Tf 20 100 Td (No fever) Tj ET
endstream endobj
5 0 obj <</Type /Font /Subtype /Type1 /BaseFont /Helvetica>> endobj
trailer <</Root 1 0 R>>`;

test('the PDF viewer opens only documents of the API, even if its URL allows another origin', async ({
  page,
  backend,
}) => {
  const opened: string[] = [];
  // The pattern allows no question mark before `.pdf`, so it catches the document but not the
  // viewer's page, whose query also names a PDF file. It applies to every origin, so a request to
  // the foreign one would be recorded too.
  await page.route(/^[^?]+\.pdf$/, (route) => {
    opened.push(route.request().url());
    return route.fulfill({ body: summary });
  });
  const open = (origin: string) => {
    const query = new URLSearchParams({ allowedorigin: origin, file: `${origin}/summary.pdf` });
    return page.goto(`/pdf-viewer.html?${query}`);
  };

  await open(backend.url);
  await expect(page.getByText('No fever')).toBeVisible();
  // The wait for a console message starts before the page opens, and gives the viewer time to
  // react to the foreign document. The list must then still hold the first document alone, which
  // showed that the viewer works.
  await Promise.all([page.waitForEvent('console'), open('https://elsewhere.example')]);
  expect(opened).toEqual([`${backend.url}/summary.pdf`]);
});

/** A page that a red JPEG 2000 picture fills. */
const scan = `%PDF-1.5
1 0 obj <</Type /Catalog /Pages 2 0 R>> endobj
2 0 obj <</Type /Pages /Kids [3 0 R] /Count 1 /MediaBox [0 0 300 200]>> endobj
3 0 obj <</Type /Page /Parent 2 0 R /Contents 4 0 R /Resources <</XObject <</I 5 0 R>>>>>> endobj
4 0 obj <</Length 26>> stream
300 0 0 200 0 0 cm /I Do
endstream endobj
5 0 obj <</Type /XObject /Subtype /Image /Width 4 /Height 4 /ColorSpace /DeviceRGB
/BitsPerComponent 8 /Filter [/ASCIIHexDecode /JPXDecode] /Length 293>> stream
ff4fff51002f00000000000400000004000000000000000000000004000000040000000000000000000307010107010107
0101ff52000c00000001010004040001ff5c00044040ff640025000143726561746564206279204f70656e4a5045472076
657273696f6e20322e352e30ff90000a0000000000210001ff93cfb4201150498a6520000580df802014005cafffd9>
endstream endobj
trailer <</Root 1 0 R>>`;

test('the PDF viewer shows a JPEG 2000 picture', async ({ page, backend }) => {
  await page.route(/^[^?]+\.pdf$/, (route) => route.fulfill({ body: scan }));
  await page.goto(`/pdf-viewer.html?file=${backend.url}/scan.pdf`);
  // Returns red, green, blue and opacity of the middle pixel. The spread makes a plain array,
  // which can leave the page and be compared. The picture is drawn some time after the page has
  // loaded, hence the poll below.
  const readCentre = () =>
    page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => {
      const context = canvas.getContext('2d');
      const centre = context?.getImageData(canvas.width / 2, canvas.height / 2, 1, 1).data;
      return [...(centre ?? [])];
    });
  await expect.poll(readCentre).toEqual([255, 0, 0, 255]);
});
