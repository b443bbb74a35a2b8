/*
 * Fills in the health history questionnaire in a browser and compares what reaches the backend
 * with what was entered, then checks the layout with enlarged text on phones. The input tests move
 * between pages with `openPage`, submit once and read everything through `reportedAnswers`, keyed
 * by question. The `from` in their address names the screen that follows submission, and they wait
 * for it before they read the answers. The layout tests set the window and text size before they
 * open the app.
 */
import { HEIGHT_QUESTION_LINK_ID } from '@/fhir';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { reportedAnswers } from './support/reportedAnswers';
import { setTextSize } from './support/setTextSize';
import { openPage } from './support/steps';

test('the health history questionnaire sends typed, searched and slider answers as entered', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/health-history?from=/settings/location');

  // Typed without a country code, the number is expected in the answers as `+1 202 555 0199` with
  // its label in front.
  await page.getByRole('textbox', { name: /doctor’s phone/ }).pressSequentially('202 555 0199');
  const condition = page.getByRole('combobox', { name: /lasting condition/ });
  await condition.fill('asth');
  await condition.press('Enter');
  await expect(page.getByRole('option', { name: 'Asthma' })).toBeVisible();
  await expectAccessible(page);
  // The first Enter is pressed while the results are already open. ArrowDown and the last Enter
  // then choose Asthma, which must be the only answer.
  for (const key of ['Enter', 'ArrowDown', 'Enter']) await condition.press(key);

  await openPage(page, 'Everyday life');
  const languages = page.getByRole('combobox', { name: /Which languages/ });
  // Both languages must be kept, in the order in which they were chosen.
  for (const language of ['Cree', 'Urdu']) {
    await languages.pressSequentially(language);
    await languages.press('Enter');
  }

  await openPage(page, 'Your last illness');
  const day = page.getByRole('textbox', { name: 'When did it begin?' });
  await day.pressSequentially('20210315');
  // From the end of `2021/03/15`, three steps left pass `15` and the slash. The two Backspaces
  // then remove `03` and leave both slashes standing.
  for (const key of ['ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace', 'Backspace'])
    await day.press(key);
  await expect(day).toHaveValue('2021//15');
  // The letter is dropped and the two digits fill the gap, which gives November.
  await page.keyboard.type('1x1');
  await expect(day).toHaveValue('2021/11/15');

  await openPage(page, 'A call from the clinic');
  await page.getByRole('spinbutton', { name: 'Year' }).pressSequentially('2031');
  await page.getByLabel('Choose a word').last().click();
  await expect(page.getByRole('button', { name: 'Submit', exact: true })).toBeHidden();
  await page.getByRole('spinbutton', { name: 'Month' }).click();
  // Typing moves on from the month to the day by itself: `03`, then `15`. With the year entered
  // earlier, the answer is `2031-03-15`.
  await page.keyboard.type('0315');

  await openPage(page, 'Pain and well-being');
  const pain = page.getByRole('slider', { name: /worst pain/ });
  const { width = 0 } = (await pain.boundingBox()) ?? {};
  // The scale is taken to begin and end 12.5 pixels inside the box. For a width of 325 the click
  // lands at 12.5 + 0.8 × 300 = 252.5, which has to give 8.
  await pain.click({ position: { x: 12.5 + 0.8 * (width - 25), y: 12 } });
  // End jumps to the highest value, 5.
  await page.getByRole('slider', { name: /energy/ }).press('End');
  await page.getByRole('radio', { name: 'mild pain' }).press('Space');
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Submit', exact: true }).click();
  await expect(page).toHaveURL('/settings/location');
  const answers = await reportedAnswers(backend);
  expect(answers).toMatchObject({
    'doctor-phone': [{ valueString: 'Work: +1 202 555 0199' }],
    'main-condition': [{ valueCoding: { code: 'asthma' } }],
    languages: [{ valueCoding: { code: 'cr' } }, { valueCoding: { code: 'ur' } }],
    'illness-start': [{ valueDate: '2021-11-15' }],
    'call-day': [{ valueString: '2031-03-15' }],
    'pain-worst': [{ valueInteger: 8 }],
    energy: [{ valueInteger: 5 }],
    'child-pain': [{ valueString: '3' }],
  });
  // `toMatchObject` ignores additional keys, so an answer that must be absent needs its own check.
  expect(answers).not.toHaveProperty('reach');
});

test('doses, own options and a corrected date are sent as they were entered', async ({
  page,
  context,
  backend,
}) => {
  // The notes are pasted from the real clipboard further down, which needs the browser's
  // permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Fixes today as 15 June 2026, which decides whether the dates typed below lie in the past or
  // the future.
  await page.clock.setFixedTime('2026-06-15T12:00:00-04:00');
  await openApp(page, '/action/health-history?from=/settings/location');

  await openPage(page, 'Everyday life');
  const transport = page.getByRole('combobox', { name: 'How do you get around?' });
  await transport.pressSequentially('Bus 2*500m, 3*250m');
  await transport.press('Tab');
  await expect(transport).toHaveValue('Bus 2*500m, 3*250m');
  // The option has already been accepted once. Adding to it must replace the whole text, not
  // create a second answer.
  await transport.press('End');
  await transport.pressSequentially(' daily');
  await transport.press('Tab');

  await openPage(page, 'Your last illness');
  // Exact names are case-sensitive, so the listed `Rest` and the user's own `rest` stay distinct.
  // The listed one is unticked first, and the answer must keep the lower case.
  const rest = page.getByRole('checkbox', { name: 'Rest', exact: true });
  await rest.check();
  await rest.uncheck();
  await page.getByRole('button', { name: 'Add other' }).click();
  await page.getByRole('textbox', { name: 'custom option' }).pressSequentially('rest');

  const fever = page.getByRole('group', { name: 'When did you last have a fever?' });
  const day = fever.getByRole('textbox', { name: 'Date' });
  await day.pressSequentially('20251105');
  await fever.getByRole('combobox', { name: 'Time' }).fill('8 pm');
  await day.press('Home');
  // The four Deletes remove the year from the front. Once 2026 is typed, the date is 2026/11/05
  // for a moment, which is after today. ArrowRight then skips the slash, and `02` replaces `11`,
  // which gives 2026/02/05.
  for (let digit = 0; digit < 4; digit += 1) await day.press('Delete');
  await day.pressSequentially('2026');
  for (const key of ['ArrowRight', 'Delete', 'Delete', '0', '2']) await day.press(key);

  await openPage(page, 'Measurements');
  // 170 feet is no possible height, so the prompt has to stay although both fields are filled.
  await page.getByRole('textbox', { name: 'feet' }).fill('170');
  await page.getByRole('textbox', { name: 'How much do you weigh?' }).fill('150');
  await page.keyboard.press('Tab');
  await expect(page.getByText('Enter your height and weight to see your BMI')).toBeVisible();
  // 5 feet 10 inches are 70 inches, or 177.8 cm, which is sent as 178. With 150 pounds, about 68
  // kg, the BMI is roughly 21.5 and so normal.
  await page.getByRole('textbox', { name: 'feet' }).fill('5');
  await page.getByRole('textbox', { name: 'inches' }).fill('10');
  await page.keyboard.press('Tab');
  await expect(page.getByText(/Normal Weight/)).toBeVisible();

  await openPage(page, 'Show and describe');
  const notes = page.getByRole('textbox', { name: /care team/ });
  // The second line starts with a plus sign, which Markdown would read as a list item. Pasted and
  // typed text both contain stars, which could turn into emphasis.
  await page.evaluate((text) => navigator.clipboard.writeText(text), 'Insulin 1*10 units\n+ 1.25');
  await notes.press('Control+V');
  await notes.pressSequentially(' 2*5 units, *3*');
  await expect(notes).toHaveText('Insulin 1*10 units+ 1.25 2*5 units, *3*');

  // Coming back to the page shows that the user's own option is still there and ticked.
  await openPage(page, 'Your last illness');
  await expect(page.getByRole('checkbox', { name: 'rest', exact: true })).toBeChecked();
  await page.getByRole('button', { name: 'Submit', exact: true }).click();
  await expect(page).toHaveURL('/settings/location');
  // Stars and the leading plus arrive with a backslash, so they stay plain characters in Markdown.
  // The fever has the offset −05:00 because February has standard time, although the clock stands
  // in summer.
  expect(await reportedAnswers(backend)).toMatchObject({
    transport: [{ valueCoding: { display: 'Bus 2*500m, 3*250m daily' } }],
    remedies: [{ valueCoding: { display: 'rest' } }],
    'last-fever': [{ valueDateTime: '2026-02-05T20:00:00-05:00' }],
    [HEIGHT_QUESTION_LINK_ID]: [{ valueQuantity: { value: 178 } }],
    'care-notes': [{ valueString: 'Insulin 1\\*10 units\n\n\\+ 1.25 2\\*5 units, \\*3\\*' }],
  });
});

test('with text three times as large, all circles of a rating are in one row on a small phone', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await setTextSize(page, 3);
  await openApp(page, '/action/health-history', { locale: 'fr' });
  await openPage(page, 'Douleur et bien-être');
  // The labels are French because the app is opened in that language.
  const circle = (rating: number) => page.locator('label', { hasText: `${rating} sur 5` });
  const best = await circle(5).boundingBox();
  // Equal top edges of the first and the last circle mean that the row has not wrapped.
  expect(best?.y).toBe((await circle(1).boundingBox())?.y);
  expect(best?.width).toBeGreaterThan(44);
  expect((best?.x ?? 0) + (best?.width ?? 0)).toBeLessThanOrEqual(320);
});

test('with text twice as large, the bars leave half of a phone to the questions and cover none that a link opens', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await setTextSize(page, 2);
  await openApp(page, '/action/health-history');
  const submit = page.getByRole('button', { name: 'Submit', exact: true });
  await expect(submit).toBeVisible();
  const phone = page.getByRole('textbox', { name: /doctor’s phone/ });
  await phone.focus();
  // Samples 100 points down the middle of the window, from 0 to 99 percent of its height, so the
  // count is a percentage. `elementFromPoint` returns the topmost element, so a point where a bar
  // covers the form does not count.
  const shareOfQuestions = await page.evaluate(() => {
    const heights = Array.from({ length: 100 }, (_, percent) => (percent * innerHeight) / 100);
    return heights.filter((y) => document.elementFromPoint(innerWidth / 2, y)?.closest('form'))
      .length;
  });
  expect(shareOfQuestions).toBeGreaterThanOrEqual(50);
  await submit.scrollIntoViewIfNeeded();
  // A ratio of 1 requires the whole button to be visible.
  await expect(submit).toBeInViewport({ ratio: 1 });

  await phone.fill('1');
  await openPage(page, 'Review');
  await page.getByRole('button', { name: /^About you/ }).click();
  const question = page.getByText('What is your doctor’s phone number?');
  // Compares the top of the question before and after 50 ms to tell whether scrolling has ended.
  // The point one pixel inside its corner must hit the text itself, which fails while a bar lies
  // over it. Polling repeats this until both hold.
  const hasArrivedOnTop = () =>
    question.evaluate(async (text) => {
      const earlierTop = text.getBoundingClientRect().top;
      await new Promise((resolve) => setTimeout(resolve, 50));
      const { left, top } = text.getBoundingClientRect();
      const isOnTop = text.contains(document.elementFromPoint(left + 1, top + 1));
      return isOnTop && top === earlierTop;
    });
  await expect.poll(hasArrivedOnTop).toBe(true);
});
