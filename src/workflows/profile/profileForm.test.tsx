/*
 * Runs the profile form and its task view as a person would use them, from filling in fields to
 * pressing Save. The form tests load a sample Patient into the store, and collect each submit
 * after converting it back to a Patient, so they cover the form, the reducer and the conversion
 * together. The task view test instead puts the Patient into the query cache and reads it back
 * from there, with a mocked task update to simulate failures.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { formActions } from '@/core/forms';
import { extendQueryClient, queryClient } from '@/core/query';
import { withInjectedReducer } from '@/core/store';
import { Identifier, PATIENT_TESTING_FREQUENCY_EXT_URL, type RawPatient, Task } from '@/fhir';
import { renderScreen } from '@/testing';
import { choose, fillIn } from '@/testing/fillIn';
import { PatientFormModel, type PatientModel } from './model/patientFormModel';
import { PatientProfileForm, type PatientProfileFormProps } from './PatientProfileForm';
import { PatientProfileTaskView } from './PatientProfileTaskView';
import { PROFILE_FORM_MODEL, PROFILE_SLICE, patientProfileReducer } from './patientProfileReducer';
import { PATIENT_SECTION_DEFAULTS } from './sectionDefaults';

/**
 * Three given names make the form show three inputs, one more than the usual first and middle
 * name.
 */
const buildPatient = (): RawPatient => ({
  resourceType: 'Patient',
  id: 'p1',
  name: [{ given: ['Anna', 'Maria', 'Josephine'], family: 'Roy' }],
  telecom: [
    { system: 'email', value: 'anna@example.com' },
    { system: 'phone', value: '+15145550101', use: 'home' },
  ],
  gender: 'female',
  birthDate: '1980-04-09',
  identifier: [{ system: Identifier.phnIdentifier.system, value: 'none' }],
});

const Form = withInjectedReducer(
  { key: PROFILE_SLICE, reducer: patientProfileReducer },
  PatientProfileForm,
);

/**
 * The returned array is filled later, on each valid submit, so an empty array means that the save
 * was blocked.
 */
async function openForm(props: Partial<PatientProfileFormProps>) {
  const saved: unknown[] = [];
  const onSubmit = (values: unknown) =>
    saved.push(PatientFormModel.toFhir((values as PatientModel).get('patient') as PatientModel));
  const { store } = await renderScreen(
    <Form model={PROFILE_FORM_MODEL} onSubmit={onSubmit} showValidation {...props} />,
  );
  // The form has to be on screen before the Patient is loaded, because rendering it is what adds
  // its reducer to the store.
  await screen.findByText('Patient information');
  act(
    () =>
      void store.dispatch(
        formActions.load(
          `${PROFILE_FORM_MODEL}.patient`,
          PatientFormModel.fromFhir(buildPatient()),
        ),
      ),
  );
  await screen.findByRole('combobox', { name: 'Year' });
  return saved;
}

const save = () => fireEvent.click(screen.getByRole('button', { name: 'Save' }));

test('PatientProfileForm with every field shown saves the entered values and changes nothing else', async () => {
  const shown = { show: true, required: false };
  const keys = [...Object.keys(PATIENT_SECTION_DEFAULTS), 'genderIdentity'];
  const saved = await openForm({
    patientConfig: Object.fromEntries(keys.map((key) => [key, shown])),
  });
  // Several addresses are shown, each with its own city, so a query for a single match would fail.
  await screen.findAllByRole('textbox', { name: 'City' });
  await fillIn('Alternate phone number', '5145550102');
  await fillIn("Partner's Family Name (Last Name)", 'Kim');
  await choose('Testing frequency', '48 hrs (2 days)');
  save();

  // The telecom list is taken out to append the alternate phone, which is stored with its country
  // code and rank 10. The other untouched fields must come back as they were, with no empty
  // entries for the sections left blank.
  const { telecom = [], ...patient } = buildPatient();
  expect(saved).toEqual([
    {
      ...patient,
      telecom: [...telecom, { system: 'phone', value: '+15145550102', use: 'mobile', rank: 10 }],
      contact: [
        { relationship: [{ coding: [{ code: 'partner' }] }], name: { family: 'Kim', text: 'Kim' } },
      ],
      extension: [
        {
          url: PATIENT_TESTING_FREQUENCY_EXT_URL,
          valueObject: { repeating: true, duration: { code: 'h', unit: 'hours', value: 48 } },
        },
      ],
    },
  ]);
  const ids = [...document.querySelectorAll('form [id]')].map(({ id }) => id);
  // The set drops repeated ids, so the lists differ as soon as two elements share one, which is a
  // risk with several name and address sections in one form.
  expect(ids).toEqual([...new Set(ids)]);
});

test('a given name that is too long and a missing consent each show an error and block the save', async () => {
  const saved = await openForm({
    patientConfig: { name: { firstNameMaxLength: 5 } },
    showConsent: true,
    consentText: 'I agree',
  });
  save();
  // With a limit of 5, "Anna" has 4 characters and "Maria" exactly 5, so only "Josephine" may show
  // the error.
  expect(await screen.findAllByText('Must be 5 or less characters')).toHaveLength(1);
  await screen.findByText('Consent is required');
  expect(saved).toEqual([]);

  fireEvent.change(screen.getByDisplayValue('Josephine'), { target: { value: 'Jo' } });
  fireEvent.click(screen.getByRole('checkbox', { name: 'I agree' }));
  save();
  // The length must match too, so this also proves that the blocked attempt saved nothing. The
  // display text is built from the edited names.
  expect(saved).toMatchObject([{ name: [{ text: 'Anna Maria Jo Roy' }] }]);
});

test('PatientProfileTaskView ignores a second tap on Save, stays open after a failure, and closes once it has saved', async () => {
  const client = extendQueryClient(queryClient);
  const failure = new Error('No care plan');
  // The first two calls fail and later ones succeed, so one retry is not enough and the form has
  // to be saved again.
  const updateTask = vi.fn().mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
  const back = vi.fn();
  const task = new Task({ resourceType: 'Task', id: 't1', for: { reference: 'Patient/p1' } });
  await renderScreen(
    <PatientProfileTaskView
      task={task}
      readResource={() => undefined}
      updateTask={updateTask}
      back={back}
    />,
    { prepare: () => client.writeResource(buildPatient()) },
  );
  await screen.findByRole('combobox', { name: 'Year' });
  await fillIn('Family Name (Last Name)', 'Lee');
  save();
  // There is no wait between the two clicks, so the second arrives while the first save is still
  // running.
  save();

  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(updateTask).toHaveBeenCalledOnce();
  expect(back).not.toHaveBeenCalled();
  // The Patient keeps the new name although the task update failed.
  expect(client.readResource('Patient/p1')).toMatchObject({ name: [{ family: 'Lee' }] });
  fireEvent.click(retry);
  fireEvent.click(await screen.findByRole('button', { name: 'Close' }));
  // Closing the error leaves the form usable: another edit and save reach the third call, which
  // succeeds and closes the view.
  await fillIn('Family Name (Last Name)', 'Roy');
  save();
  await waitFor(() => expect(back).toHaveBeenCalledOnce());
  expect(client.readResource('Patient/p1')).toMatchObject({ name: [{ family: 'Roy' }] });
});
