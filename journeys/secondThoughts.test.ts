/*
 * Gives answers to a two-page questionnaire, takes most of them back, and checks what reaches the
 * backend. The first page ends with cleared fields and a lone unit, the second with the one number
 * that is kept. The test changes pages in between, because a field that is built again could bring
 * back its default or an old value.
 */
import { controlQuestion, page as pageOf, question } from '../backend/data/questionnaires/items';
import { DEFAULT_DATE_EXT_URL } from '../src/fhir';
import { expect, openApp, test } from './support/journey';
import { profilePath, profileWith } from './support/profileWith';
import { reportedAnswers } from './support/reportedAnswers';
import { openPage, press } from './support/steps';

test('what somebody has removed stays removed on another page, and a unit alone is no answer', async ({
  page,
  backend,
}) => {
  const startsToday = { extension: [{ url: DEFAULT_DATE_EXT_URL, valueBoolean: true }] };
  const visit = [
    question('day', 'date', 'When did you see the doctor?', startsToday),
    controlQuestion('stay', 'period', 'When were you in hospital?'),
    controlQuestion('weights', 'weight', 'What did you weigh?', { repeats: true }),
    controlQuestion('fever', 'temperature', 'How high was your fever?'),
  ];
  const way = [controlQuestion('distance', 'unit', 'How far is the clinic?', { required: true })];
  const pages = [pageOf('visit', 'Your visit', visit), pageOf('way', 'Your way there', way)];
  backend.data(profileWith('A visit', pages, 'multiPage'));
  await openApp(page, profilePath);

  const day = page.getByRole('group', { name: 'see the doctor' }).getByRole('textbox');
  // The default date has to arrive before the field is cleared. Otherwise the test would empty an
  // empty field, and the default could still come in later.
  await expect(day).toHaveValue(/^\d{4}\/\d\d\/\d\d$/);
  await day.fill('');

  const half = (name: string) => {
    const fields = page.getByRole('group', { name, exact: true });
    return {
      day: fields.getByRole('textbox', { name: 'Date' }),
      time: fields.getByRole('combobox'),
    };
  };
  const [start, end] = [half('Start'), half('End')];
  await start.day.fill('2021/03/15');
  await start.time.fill('8:00 AM');
  await start.time.press('Enter');
  // The day of the start is copied to the end, so the end holds a value nobody typed, and it must
  // stay empty once removed.
  await expect(end.day).toHaveValue('2021/03/15');
  await end.day.fill('');
  await end.time.fill('');
  await end.time.press('Tab');

  const weight = page.getByRole('group', { name: 'What did you weigh' }).getByRole('textbox');
  await weight.fill('150');
  await weight.fill('');
  const fever = page.getByRole('group', { name: 'How high was your fever' });
  await fever.getByRole('combobox').selectOption('F');
  // The period still has its start here, and the fever has a unit without a number. Neither counts
  // as progress.
  await expect(page.getByText('0% Complete', { exact: true })).toBeVisible();

  await openPage(page, 'Your way there');
  const distance = page.getByRole('textbox', { name: 'How far is the clinic' });
  await distance.fill('12');
  await openPage(page, 'Your visit');
  await expect(day).toHaveValue('');
  await expect(end.day).toHaveValue('');
  await expect(end.time).toHaveValue('');
  await start.day.fill('');
  await start.time.fill('');
  await start.time.press('Tab');

  await openPage(page, 'Your way there');
  await expect(page.getByText('This field is required')).toBeHidden();
  await press(page, 'Submit');
  await expect(page).toHaveURL('/settings/location');
  // The comparison is exact on the questions, so a leftover unit or an emptied date would fail
  // here.
  expect(await reportedAnswers(backend)).toEqual({ distance: [{ valueQuantity: { value: 12 } }] });
});
