import { expect, expectAccessible, openApp, test } from './support/journey';
import { reportedAnswers } from './support/reportedAnswers';

test('the health history questionnaire sends typed, searched and slider answers as entered', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/health-history?from=/settings/location');
  const openPage = async (title: string) => {
    const value = await page.getByRole('option', { name: title }).getAttribute('value');
    await page.locator('select', { hasText: title }).selectOption(value);
  };

  await page.getByRole('textbox', { name: /doctor’s phone/ }).pressSequentially('202 555 0199');
  const condition = page.getByRole('combobox', { name: /lasting condition/ });
  await condition.fill('asth');
  await condition.press('Enter');
  await expect(page.getByRole('option', { name: 'Asthma' })).toBeVisible();
  await expectAccessible(page);
  for (const key of ['Enter', 'ArrowDown', 'Enter']) await condition.press(key);

  await openPage('Everyday life');
  const languages = page.getByRole('combobox', { name: /Which languages/ });
  for (const language of ['Cree', 'Urdu']) {
    await languages.pressSequentially(language);
    await languages.press('Enter');
  }

  await openPage('Your last illness');
  const day = page.getByRole('textbox', { name: 'When did it begin?' });
  await day.pressSequentially('20210315');
  for (const key of ['ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace', 'Backspace'])
    await day.press(key);
  await expect(day).toHaveValue('2021//15');
  await page.keyboard.type('1x1');
  await expect(day).toHaveValue('2021/11/15');

  await openPage('A call from the clinic');
  await page.getByRole('spinbutton', { name: 'Year' }).pressSequentially('2031');
  await page.getByLabel('Choose a word').last().click();
  await expect(page.getByRole('button', { name: 'Submit', exact: true })).toBeHidden();
  await page.getByRole('spinbutton', { name: 'Month' }).click();
  await page.keyboard.type('0315');

  await openPage('Pain and well-being');
  const pain = page.getByRole('slider', { name: /worst pain/ });
  const { width = 0 } = (await pain.boundingBox()) ?? {};
  await pain.click({ position: { x: 12.5 + 0.8 * (width - 25), y: 12 } });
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
  expect(answers).not.toHaveProperty('reach');
});
