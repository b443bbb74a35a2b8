/*
 * Fills in the medication and vaccine pages of the health history as a user would, then compares
 * what reached the test backend. The tests look at two results: the answers from
 * `reportedAnswers`, which are read after `Submit`, and the separate requests that create or
 * change a record. One test is about layout only and measures fields against the submit bar on a
 * small phone.
 */
import { expect, expectAccessible, openApp, test } from './support/journey';
import { reportedAnswers } from './support/reportedAnswers';
import { openPage, press } from './support/steps';

test('an edited immunization changes in both questions that use it, and keeps its lot number', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/health-history?from=/settings/location');
  const dialog = page.getByRole('dialog');
  // Selects the same Tdap record under both questions, so that one later edit has to show in both
  // answers.
  for (const title of ['Vaccinations', 'Reactions to vaccines']) {
    await openPage(page, title);
    await press(page, /Add or select/);
    await dialog.getByRole('checkbox', { name: 'Tdap' }).press('Space');
    await expect(dialog.getByRole('checkbox', { name: 'Tdap' })).toBeFocused();
    await press(page, 'Confirm');
  }

  await expect(dialog).toBeHidden();
  // The button ignores a press within 200 ms of the one before.
  await expect(async () => {
    // `isHidden` answers at once, without waiting. The button is pressed only while the dialog is
    // closed, and if the press was ignored, the `expect` below fails and `toPass` tries again.
    if (await dialog.isHidden()) await press(page, /Add or select/);
    expect(await dialog.isVisible()).toBe(true);
  }).toPass();
  await press(page, 'Add new');
  await dialog.getByRole('combobox', { name: 'Vaccine' }).fill('varic');
  await page.keyboard.press('Enter');
  await dialog.getByRole('combobox', { name: 'Month' }).fill('May');
  await page.keyboard.press('Enter');
  await dialog.getByRole('combobox', { name: 'Year' }).fill('2019');
  await page.keyboard.press('Enter');
  await press(page, 'Save');
  await expect(dialog.getByRole('checkbox', { name: 'varicella' })).toBeChecked();
  await expectAccessible(page);

  await press(page, 'Edit Tdap');
  await dialog.getByRole('textbox', { name: 'Note' }).fill('Sore arm');
  await press(page, 'Save');
  // Before the edit is saved, the dialog names the questions that it will change. The first
  // `Confirm` accepts this, and the second closes the selection.
  await expect(dialog.getByRole('listitem')).toHaveText(['Vaccinations', 'Reactions to vaccines']);
  await press(page, 'Confirm');
  await expect(dialog.getByRole('checkbox', { name: 'Tdap' })).toBeChecked();
  await press(page, 'Confirm');
  await expect(page.getByRole('cell', { name: 'Sore arm' })).toBeVisible();
  await press(page, 'Submit');

  // Builds the expected answer in the order name, month, others, each wrapped in an `answer` list.
  // For Tdap this gives four items: the name, `2019-05`, the note and the reference to the record.
  const named = (immunization: string, ...others: object[]) => ({
    item: [{ valueString: immunization }, { valueDate: '2019-05' }, ...others].map((answer) => ({
      answer: [answer],
    })),
  });
  const tdap = named('Tdap', { valueString: 'Sore arm' }, { valueString: 'Immunization/tdap' });
  // `toMatchObject` still compares the length of arrays, so `{}` stands for one more entry with
  // any content: the varicella, which was added under the second question only.
  expect(await reportedAnswers(backend)).toMatchObject({
    'vaccines-received': [tdap],
    'vaccines-reacted-to': [tdap, {}],
  });
  const changes = backend
    .requests()
    .filter(({ path, method }) => path.includes('immunization') && method !== 'GET');
  // The new record comes first and the edit second. The test never enters the lot number or the
  // day of the month, so the edit has to send back what the record already held.
  expect(changes.map(({ body }) => body)).toMatchObject([
    {
      status: 'completed',
      date: '2019-05',
      vaccineCode: { coding: [{ code: '21' }] },
      patient: {},
    },
    { id: 'tdap', lotNumber: 'C5521AA', date: '2019-05-14', note: [{ text: 'Sore arm' }] },
  ]);
});

test('the drug search finds a misspelt name by keyboard, and a new prescription is sent', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/health-history?from=/settings/location');
  await openPage(page, 'Medications');
  await page.getByRole('combobox', { name: 'Medication', exact: true }).pressSequentially('asprin');
  await expect(page.getByText('Nothing found for asprin. Did you mean:')).toBeVisible();
  // The three rounds choose the corrected spelling, then the drug, then its strength.
  for (const name of ['aspirin', 'Aspirin (Oral Pill)', '81 mg Tab']) {
    const option = page.getByRole('option', { name, exact: true });
    await expect(option).toBeVisible();
    await page.keyboard.press('ArrowDown');
    // Enter takes the highlighted option, so the test waits for the highlight before it presses
    // the key.
    await expect(option).toHaveClass(/Mui-focused/);
    await page.keyboard.press('Enter');
  }
  // `keyboard.type` writes to whatever has the focus, so after the last choice the focus has to be
  // in the field for the note already.
  await page.keyboard.type('At breakfast');
  await page.keyboard.press('Control+Enter');
  await expect(page.getByRole('button', { name: /Enlarge picture/ })).toHaveCount(2);
  await expectAccessible(page);

  await press(page, /Add or select/);
  await press(page, 'Add new');
  // Native selects have the role `combobox` as well, so this finds both the fields that are typed
  // into and those used with `selectOption`.
  const field = (name: string) =>
    page.getByRole('dialog').getByRole('combobox', { name, exact: true });
  await field('Medication Name').fill('metf');
  await page.getByRole('option', { name: 'Metformin' }).click();
  await field('Month').fill('Mar');
  await page.keyboard.press('Enter');
  await field('Year').fill('2021');
  await page.keyboard.press('Enter');
  await page.getByRole('radio', { name: 'Yes' }).check();
  await field('How do you take it?').selectOption({ label: 'Oral' });
  await field('Strength').selectOption({ label: '1,000 mg' });
  await page.getByRole('textbox', { name: 'value' }).fill('1');
  await field('unit').selectOption({ label: 'tablet' });
  await field('How Often').selectOption({ label: 'Twice daily' });
  await expectAccessible(page);
  await press(page, 'Save');
  await press(page, 'Confirm');
  await press(page, 'Submit');

  expect(await reportedAnswers(backend)).toMatchObject({
    prescriptions: [{ item: [{ answer: [{ valueString: 'Metformin' }] }, {}] }],
    'pain-reliever': [
      {
        valueCoding: {
          code: '900081',
          extension: [{ valueString: '81 mg Tab' }, { valueString: 'At breakfast' }],
        },
      },
    ],
  });
  const created = backend
    .requests()
    .find(({ method, path }) => method === 'POST' && path.endsWith('MedicationStatement'));
  // The form's entries become plain values: `1,000 mg` turns into the number 1000 with the code
  // `mg`, one tablet into the `rateQuantity`, and March 2021 into `2021-03`.
  expect(created?.body).toMatchObject({
    status: 'unknown',
    effectivePeriod: { start: '2021-03' },
    dosage: [
      {
        doseAndRate: [
          { doseQuantity: { value: 1000, code: 'mg' }, rateQuantity: { value: 1, code: 'tablet' } },
        ],
      },
    ],
  });
});

test('on a small phone the submit bar never covers the focused field', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openApp(page, '/action/health-history');
  await openPage(page, 'Medications');
  const fields = page.getByRole('textbox');
  // `all()` does not wait for elements, so the number of fields has to be settled first.
  await expect(fields).toHaveCount(4);
  const bar = await page.locator('footer').boundingBox();
  for (const field of await fields.all()) {
    // `nearest` scrolls no further than needed, so a field from below stops at the lower edge,
    // where the bar could cover it.
    await field.evaluate((element) => element.scrollIntoView({ block: 'nearest' }));
    const bottom = await field.evaluate((element) => element.getBoundingClientRect().bottom);
    // If the bar has no box, the limit is 0 and a field in view fails the test.
    expect(bottom).toBeLessThan(bar?.y ?? 0);
  }
});

test('a vaccine form keeps its entries after Escape, and a second save after a lost reply adds no second record', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/health-history?from=/settings/location');
  await openPage(page, 'Vaccinations');
  const dialog = page.getByRole('dialog');
  const note = dialog.getByRole('textbox', { name: 'Note' });
  await press(page, /Add or select/);
  await press(page, 'Add new');
  for (const [name, text] of [
    ['Vaccine', 'varic'],
    ['Month', 'May'],
    ['Year', '2019'],
  ] as const) {
    await dialog.getByRole('combobox', { name }).fill(text);
    await page.keyboard.press('Enter');
  }
  await note.fill('Left arm');
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await press(page, /Add or select/);
  // The button now leads straight back to the unfinished form instead of the list.
  await expect(note).toHaveValue('Left arm');

  const records = /\/v1\/immunization$/i;
  // The request reaches the backend, which stores the record, but the app sees a failed
  // connection. The `$` in the pattern leaves out addresses that go on with an id, and `times: 1`
  // lets later saves through.
  await page.route(records, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await press(page, 'Save');
  await expect(dialog.getByText(/could not be saved/)).toBeVisible();
  await note.clear();
  // Typed as slowly as by a person, because a button ignores a second click right after the first.
  await note.pressSequentially('Right arm', { delay: 100 });
  await press(page, 'Save');
  await expect(dialog.getByRole('checkbox', { name: 'varicella' })).toBeChecked();
  await press(page, 'Confirm');
  await press(page, 'Submit');
  const { 'vaccines-received': answers } = await reportedAnswers(backend);
  expect(answers).toHaveLength(1);
  expect(JSON.stringify(answers)).toContain('Right arm');
  const changes = backend
    .requests()
    .filter(({ path, method }) => path.includes('immunization') && method !== 'GET');
  // The second save has to be a `PUT` to the record from the first attempt. Another `POST` would
  // leave two records.
  expect(changes).toMatchObject([
    { method: 'POST', body: { note: [{ text: 'Left arm' }] } },
    { method: 'PUT', body: { note: [{ text: 'Right arm' }], date: '2019-05' } },
  ]);
});
