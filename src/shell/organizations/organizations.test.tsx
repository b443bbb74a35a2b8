/*
 * Tests joining, editing and leaving an organisation through the rendered screens, plus the
 * grouping of categories. A test backend answers the requests, records them and can be told to
 * fail on chosen paths. The helpers type and click as a user would, and the tests then compare the
 * visible text, the last request body and the store. Sign-in and faults are set in `prepare` where
 * the first requests depend on them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PATIENT_IS_TREL_VO_EXT_URL } from '@/fhir';
import { selectOrganizationRegistrations } from '@/state';
import { renderRoute, renderScreen, type TestBackend } from '@/testing';
import { groupCategoriesByParent, RegistrationCodeDialog } from '.';

// `void` matters here: the spy is itself a function, and Vitest would call a function returned
// from `beforeEach` as a cleanup.
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue());
afterEach(() => void vi.restoreAllMocks());

const signIn = (backend: TestBackend) =>
  localStorage.setItem('id_token', backend.token('member@velmora.example'));

/**
 * Takes the newest request whose path contains the text. Without such a request the result is
 * undefined, and the assertion on it fails.
 */
const lastBody = (backend: TestBackend, path: string) =>
  backend.requests().findLast((request) => request.path.includes(path))?.body;

const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByRole('textbox', { name: label }), { target: { value } });

/**
 * Looks the button up again on each attempt, because a render may replace it, and waits until it
 * is enabled, because a click on a disabled button has no effect.
 */
async function confirm(): Promise<void> {
  const button = () => screen.getByText('Confirm').closest('button') as HTMLButtonElement;
  await waitFor(() => expect(button().disabled).toBe(false));
  fireEvent.click(button());
}

/**
 * Returns right after the code is submitted, so a caller has to wait for the text of the next step
 * itself.
 */
async function enterCode(code: string, options?: Parameters<typeof renderScreen>[1]) {
  const view = await renderScreen(<RegistrationCodeDialog open onClose={() => {}} />, options);
  await type('Registration code', code);
  await confirm();
  return view;
}

test('groupCategoriesByParent sorts numeric ids first and accepts a parent after its child', () => {
  const category = (id: number | string, parent_id?: number) => ({
    id,
    parent_id,
    label: `label ${id}`,
    enabled: true,
  });
  // Categories 2 and 1 create the group "9" before its parent arrives, and the parent then keeps
  // their options. The keys are inserted as team, 10, 9 but read back as 9, 10, team. The options
  // keep their input order, 2 before 1.
  const groups = groupCategoriesByParent([
    category('team'),
    category(10),
    category(2, 9),
    category(1, 9),
    category(9),
  ]);
  expect(
    Object.values(groups).map(({ label, options }) => [label, options.map(({ id }) => id)]),
  ).toEqual([
    ['label 9', [2, 1]],
    ['label 10', []],
    ['label team', []],
  ]);
});

test('a user whose session ends while registering is asked to log in and keeps the typed values', async () => {
  // The code is typed in lower case with spaces around it. The verify path carries it encoded as
  // typed, while the screen and the register request show HARBOUR1.
  const { backend, store } = await enterCode(' harbour1 ', {
    prepare(testBackend) {
      signIn(testBackend);
      testBackend.faults([{ path: '/register', status: 401 }]);
    },
  });
  await screen.findByText('HARBOUR1');
  expect(backend.requests().at(-1)?.path).toContain('/%20harbour1%20/verify');
  // This confirms the organisation found for the code. The second `confirm` below submits the
  // details and meets the 401.
  await confirm();
  await type('First name', 'Ada');
  await type('Last name', 'Roy');
  await type('Email', 'ada@harbour.example');
  await confirm();

  await screen.findByText(/You need to be logged in/);
  expect(screen.getByDisplayValue('Ada')).toBeTruthy();
  expect(lastBody(backend, '/register')).toMatchObject({
    code: 'HARBOUR1',
    selectedCategories: [],
  });
  // The refused registration must not reach the store.
  expect(selectOrganizationRegistrations(store.getState())).toEqual([]);
});

// The three faults are a server error, a reply that contains nothing but `valid`, and a dropped
// connection.
test.each([{ status: 500 }, { body: { valid: true } }, { drop: true }])(
  'a code verification that ends in %j shows a request failure, not an invalid code',
  async (fault) => {
    await enterCode('NORTH1', {
      prepare: (backend) => backend.faults([{ path: '/verify', ...fault }]),
    });
    // Waiting for the failure comes first. Before it appears, the check for an absent text would
    // pass without proving anything.
    await screen.findByText(/That did not work/);
    expect(screen.queryByText(/Invalid code/)).toBeNull();
  },
);

test('joining with a second code adds its category to those that the server holds now', async () => {
  // `more` is spread last, so it can add fields or replace the defaults.
  const observation = (code: string, more = {}) => ({
    resourceType: 'Observation',
    id: code,
    subject: { reference: 'Patient/member-northgate' },
    valueCodeableConcept: { coding: [{ code, display: code }], text: code },
    ...more,
  });
  // Only category 12 is in effect: 8231 is an occupation, and the period of 22 is over. At 10:00
  // UTC, for example, its end reads 11:00+05:00, which is 06:00 UTC.
  const held = [
    observation('TrelvoCategory/12'),
    observation('8231', { code: { coding: [{ code: 'occupation' }] } }),
    // This period has ended, although its end is greater than the current UTC time as a string.
    observation('TrelvoCategory/22', {
      effectivePeriod: {
        end: new Date(Date.now() + 3_600_000).toISOString().replace('Z', '+05:00'),
      },
    }),
  ];
  const registration = {
    patient: { reference: 'Patient/member-northgate' },
    organization: { reference: 'Organization/northgate-mining', display: 'Northgate Mining' },
    // Another device has replaced this category since.
    observations: [observation('TrelvoCategory/11')],
  };
  const { backend, history } = await enterCode('NORTH2', {
    state: { organizationRegistrations: [registration] },
    prepare: (prepared) => {
      signIn(prepared);
      prepared.data({ resources: held });
    },
  });
  await screen.findByText('North pit');
  await confirm();
  await waitFor(() =>
    expect(history.location.pathname).toBe('/settings/registrationCodes/northgate-mining'),
  );
  // 12 comes from the server and 21 from the new code. 11 existed only in the local copy and 22
  // has ended, so neither is sent as a category. The observations go along as the server holds
  // them, including the ended one.
  expect(lastBody(backend, 'editOrganizationRegistration')).toMatchObject({
    categories: [{ reference: 'TrelvoCategory/12' }, { reference: 'TrelvoCategory/21' }],
    observations: held,
  });
});

/**
 * The form shows neither the title, the second given name, the maiden name nor the older email, so
 * these fixtures reveal whether an edit loses them.
 */
const robin = { use: 'official', prefix: ['Dr.'], given: ['Robin', 'Maria'], family: 'Marchand' };
const maiden = { use: 'maiden', family: 'Roy' };
const work = { system: 'email', value: 'robin@work.example', use: 'work', rank: 1 };
const old = { system: 'email', value: 'robin@old.example', rank: 0 };

test.each([
  {
    label: 'Email',
    value: 'dr@work.example',
    telecom: [{ ...work, value: 'dr@work.example' }, old],
  },
  {
    label: 'First name',
    value: 'Robyn',
    name: [{ ...robin, given: ['Robyn', 'Maria'], text: 'Robyn Maria Marchand' }, maiden],
  },
])('an edit of the field $label changes nothing else of the stored Patient', async (row) => {
  // A row names only the field that its edit changes. The other one defaults to the stored value
  // and so has to come back unchanged.
  const { label, value, name = [robin, maiden], telecom = [work, old] } = row;
  const stored = {
    resourceType: 'Patient',
    id: 'member-northgate',
    managingOrganization: { reference: 'Organization/northgate-mining', display: 'Northgate' },
    name: [robin, maiden],
  };
  // The edit entry needs both the feature flag and a signed-in user.
  const { backend } = await renderRoute('/settings/registrationCodes/northgate-mining', {
    state: { appConfig: { features: { updateProfile: true } } },
    prepare: (prepared) => {
      signIn(prepared);
      const by = [{ ...stored, telecom: [work, old] }];
      // Replaces `results` in the reply to the patient search, so the page loads exactly this
      // Patient.
      prepared.faults([{ path: '/patient', replaced: { member: ['results'], by } }]);
    },
  });
  await screen.findByText('Robin Marchand');
  fireEvent.click(screen.getByLabelText('Organization options'));
  fireEvent.click(await screen.findByText('Edit Profile'));
  await type(label, value);
  await confirm();
  // `buildOrganizationPatient` adds this extension on each save. It is the one expected difference
  // besides the edited field.
  const extension = [{ url: PATIENT_IS_TREL_VO_EXT_URL, valueBoolean: true }];
  // `toHaveProperty` compares the whole value, so a surplus field in the sent Patient fails the
  // test, which `toMatchObject` would let pass.
  await waitFor(() =>
    expect(lastBody(backend, 'editOrganizationRegistration')).toHaveProperty('patient', {
      ...stored,
      name,
      telecom,
      extension,
    }),
  );
});

test('EditProfileDialog stores an edit only after the server has confirmed the edit', async () => {
  const { backend, store } = await renderRoute('/settings/registrationCodes/northgate-mining', {
    state: { appConfig: { features: { updateProfile: true } } },
    prepare: signIn,
  });
  const names = () =>
    selectOrganizationRegistrations(store.getState()).map(
      ({ organization }) => organization.display,
    );
  await screen.findByText('Robin Marchand');
  fireEvent.click(screen.getByLabelText('Organization options'));
  fireEvent.click(await screen.findByText('Edit Profile'));
  fireEvent.click(await screen.findByLabelText('Day shift'));

  // For one request the reply claims success but holds nothing else. The dialog must treat this as
  // a failure and leave the store as it was.
  backend.faults([{ path: 'editOrganizationRegistration', body: { status: 'success' }, times: 1 }]);
  await confirm();
  await screen.findByText(/That did not work/);
  expect(names()).toEqual(['Northgate Mining', 'Harbour Schools']);

  // The same dialog is confirmed again without new input, so the choice has survived the failure.
  // The edited registration now comes last, and this change of order shows that the store was
  // updated.
  await confirm();
  await waitFor(() => expect(names()).toEqual(['Harbour Schools', 'Northgate Mining']));
  expect(lastBody(backend, 'editOrganizationRegistration')).toMatchObject({
    categories: [{ reference: 'TrelvoCategory/22' }],
    observations: [{ id: 'member-shift' }, { id: 'member-site' }],
  });
});

test('leaving an organisation that the user has not joined sends no request', async () => {
  // Nobody is signed in and no registration is stored, so the menu offers leaving but not editing.
  const { backend, history } = await renderRoute('/settings/registrationCodes/harbour-schools');
  fireEvent.click(await screen.findByLabelText('Organization options'));
  expect(screen.queryByText('Edit Profile')).toBeNull();
  fireEvent.click(screen.getByText('Leave Organization'));
  await confirm();
  // No waiting is needed: without a registration, the click itself leads back to the list.
  expect(history.location.pathname).toBe('/settings/registrationCodes');
  // Covers the patient search too, which is skipped because there is no patient id.
  expect(backend.requests().filter(({ path }) => /leave|patient/.test(path))).toEqual([]);
});
