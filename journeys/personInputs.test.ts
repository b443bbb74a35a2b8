/*
 * This journey fills in dates, addresses and a contact in French and checks that the backend gets
 * language-neutral or English values. Most choices go through a helper that types part of a label
 * and confirms with Enter. The form is submitted before the reported answers are read.
 */
import { expect, expectAccessible, openApp, test } from './support/journey';
import { reportedAnswers } from './support/reportedAnswers';

test('personal details entered in French are sent in a form that does not depend on the language', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/health-history?from=/settings/location', { locale: 'fr' });
  const pages = page.locator('select', { hasText: 'Pour votre dossier' });
  const value = await pages
    .getByRole('option', { name: 'Pour votre dossier' })
    .getAttribute('value');
  await pages.selectOption(value);

  const choose = async (name: string, text: string) => {
    const select = page.getByRole('combobox', { name, exact: true }).first();
    await select.fill(text);
    await select.press('Enter');
  };
  await choose('Mois', 'févr');
  // The day is chosen before the year; 1992 is a leap year, so the three parts form the valid date
  // 1992-02-29.
  await choose('Jour', '29');
  await choose('Année', '1992');
  await choose('Province ou territoire', 'Estr');
  await page.getByRole('textbox', { name: 'Numéro de carte santé' }).fill('9123 456 702');

  const home = page.getByRole('group', { name: 'Où habitez-vous?' });
  await home.getByRole('textbox', { name: 'Ligne 1' }).fill('1 Main St');
  await choose('Province', 'Estr');
  await home.getByRole('combobox', { name: 'Pays' }).selectOption('États-Unis d’Amérique');
  // Changing the country empties the province, which is why the address reported below has none.
  await expect(home.getByRole('combobox', { name: 'Province' })).toHaveValue('');
  await choose('Lien', 'Tante');
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Soumettre', exact: true }).click();
  await expect(page).toHaveURL('/settings/location');
  const aunt = { answer: [{ valueCoding: { code: 'aunt', display: 'Aunt' } }] };
  // Empty objects accept whatever stands in their place, but the contact must have five items with
  // the relationship second. The spaces typed in the card number are gone.
  expect(await reportedAnswers(backend)).toMatchObject({
    'birth-date': [{ valueDate: '1992-02-29' }],
    'health-card': [{ valueString: 'EV|9123456702' }],
    'home-address': [{ valueString: '1 Main St, United States of America' }],
    'emergency-contact': [{ item: [{}, aunt, {}, {}, {}] }],
  });
});
