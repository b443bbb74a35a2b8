/*
 * Tests the laboratory code at three levels: the pure functions that choose a result, single
 * components with given props, and whole screens that load from a test backend. The helpers at the
 * top build one order, its observations and a patient. They share the order id "o" and fixed dates
 * in March 2021, from which the expected due dates and expiries follow. Screen tests sign in and
 * set up faulty or special replies in prepare.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { setOrganization } from '@/core/appContext';
import { selectUserProfile } from '@/core/appState';
import { Observation, Patient, ProcedureRequest } from '@/fhir';
import {
  northgateMining,
  organizationReference,
  renderRoute,
  renderScreen,
  type TestBackend,
} from '@/testing';
import type { TestingFrequency } from '@/vocabulary';
import { computeLabTestResult, orderTestResult } from './labTestResult';
import { ResultsTable } from './organization/ResultsTable';
import { TestResultDisplay } from './TestResultDisplay';
import { UpcomingTest } from './UpcomingTest';

/**
 * Noon UTC keeps the calendar day the same in time zones less than 12 hours away, which steadies
 * the dates that UpcomingTest is expected to show.
 */
const order = new ProcedureRequest({ id: 'o', meta: { created: '2021-03-01T12:00:00Z' } });
const every = (value: number, code = 'h') => ({ repeating: true, duration: { value, code } });

/**
 * The time carries its own zone, as in "09:00Z". An observation belongs to the shared order unless
 * another orderId is given, because basedOn must match the order's reference.
 */
const result = (code: string, time: string, status = 'final', orderId = 'o') =>
  new Observation({
    status,
    interpretation: { coding: [{ code }] },
    basedOn: [{ reference: `ProcedureRequest/${orderId}` }],
    meta: { lastUpdated: `2021-03-02T${time}` },
  });

// 10:00-05:00 is 15:00 UTC and so later than 12:00Z, although it sorts lower as text; this case
// fails if times are compared as strings. With equal times the first item wins, since the sort is
// stable.
test.each([
  ['the newest result', [result('NEG', '09:00Z'), result('POS', '10:00Z')], 'Positive'],
  [
    'the newest result across time zones',
    [result('NEG', '12:00Z'), result('POS', '10:00-05:00')],
    'Positive',
  ],
  [
    'the first of two results with equal times',
    [result('IND', '09:00Z'), result('NEG', '09:00Z')],
    'Indeterminate',
  ],
  [
    'no result entered in error',
    [result('POS', '09:00Z'), result('NEG', '10:00Z', 'entered-in-error')],
    'Positive',
  ],
  [
    'no cancelled result',
    [result('POS', '09:00Z'), result('NEG', '10:00Z', 'cancelled')],
    'Positive',
  ],
  [
    '"Unable to Process" if the only result was cancelled',
    [result('NEG', '10:00Z', 'cancelled')],
    'Unable to Process',
  ],
  ['no result of another order', [result('NEG', '09:00Z', 'final', 'other')], undefined],
])('orderTestResult returns %s', (_, results, expected) => {
  expect(orderTestResult(results, order)).toBe(expected);
});

/**
 * The frequency is assigned only if there is one, so that the case without it falls back to the
 * organisation's interval.
 */
function patientWith(frequency?: TestingFrequency) {
  const patient = new Patient({});
  if (frequency) patient.testingFrequency = frequency;
  return patient;
}

// The order dates from 2021, so the organisation's 48 hours have long passed. The patient's
// 10,000,000 hours last over 1,100 years, which keeps the result valid, and a one-time test
// doesn't expire.
test.each([
  { own: undefined, expected: 'Expired' },
  { own: { repeating: false }, expected: 'Negative' },
  { own: every(10_000_000), expected: 'Negative' },
])('an old result is $expected if the patient’s testing frequency is $own', ({ own, expected }) => {
  expect(computeLabTestResult(order, patientWith(own), every(48), result('NEG', '09:00Z'))).toBe(
    expected,
  );
});

// The due dates count from 1 March: 72 hours lead to 4 March, 24 hours to 2 March and one week,
// 168 hours, to 8 March. The unknown unit "fortnight" shows nothing, because the patient's
// frequency still takes precedence over the organisation's 72 hours.
test.each([
  { own: undefined, text: 'Upcoming TestRequired every 72 hrs (3 days)Mar 04, 2021' },
  { own: every(24), text: 'Upcoming TestRequired every 24 hrs (Daily)Mar 02, 2021' },
  { own: every(1, 'WK'), text: 'Upcoming TestRequired every 168 hrs (7 days)Mar 08, 2021' },
  { own: { repeating: false }, text: undefined },
  { own: every(2, 'fortnight'), text: undefined },
])('UpcomingTest for the test interval $own.duration shows $text', async ({ own, text }) => {
  await renderScreen(
    <UpcomingTest patient={patientWith(own)} lastTestDate={order.created} orgFreq={every(72)} />,
  );
  // If the section isn't rendered, the optional chaining gives undefined, which is what the last
  // two cases expect.
  expect(document.querySelector('[data-qa-id="test-frequency"]')?.textContent).toBe(text);
});

// The text content joins both lines without a space, hence "NegativeNew test ordered". The capital
// T in "Unable To Process" tells the message apart from the raw value "Unable to Process".
test.each<[Parameters<typeof TestResultDisplay>[0], string]>([
  [{ testResult: 'Negative', orderStatus: 'cancelled' }, 'Unable To Process'],
  [{ testResult: 'Negative', observationStatus: 'preliminary' }, 'Preliminary Negative'],
  [{ testResult: 'Positive', observationStatus: 'amended' }, 'Corrected Positive'],
  [{ testResult: 'Pending', prevResult: 'Negative' }, 'NegativeNew test ordered'],
  [{ testResult: 'Expired', prevResult: 'Negative' }, 'NegativeTest result expired'],
  [
    { testResult: 'Pending', prevResult: 'Invalid', prevResultExpired: true },
    'InvalidExpired, new test ordered',
  ],
  [{ testResult: 'NA' }, '--'],
])('TestResultDisplay with the props %j shows "%s"', async (props, text) => {
  await renderScreen(
    <main>
      <TestResultDisplay {...props} />
    </main>,
  );
  expect(screen.getByRole('main').textContent).toBe(text);
});

const signIn = (backend: TestBackend) =>
  localStorage.setItem('id_token', backend.token('member@velmora.example'));

test('the test results screen sends no patient request without a patient id', async () => {
  const path = '/yourstatus/testresults?organizationId=northgate-mining';
  const { backend } = await renderRoute(path, { prepare: signIn });
  // The request list is read only after the screen has settled; checked earlier, it could be empty
  // merely because nothing had been sent yet.
  await screen.findByText('No Results');
  expect(backend.requests().filter(({ path }) => path.endsWith('/v1/patient'))).toEqual([]);
});

// An empty object as the reply must count as a failure just like status 500, and neither may pass
// for an empty history.
test.each([{ status: 500 }, { body: {} }])('test results offer a retry after %j', async (fault) => {
  await renderRoute(
    '/yourstatus/testresults?organizationId=northgate-mining&patientId=member-northgate',
    {
      prepare(backend) {
        signIn(backend);
        backend.faults([{ path: 'v1/patient', ...fault }]);
      },
    },
  );
  await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('No Results')).toBeNull();
});

test('the test results screen offers signed-out users a login that leads back to the screen', async () => {
  const path = '/yourstatus/testresults?organizationId=northgate-mining&patientId=member-northgate';
  await renderRoute(path);
  const login = await screen.findByRole<HTMLAnchorElement>('link', { name: 'Login' });
  // The path itself contains an ampersand. If it weren't encoded, the redirect would end before
  // patientId and this comparison would fail.
  expect(new URL(login.href).searchParams.get('redirect')).toBe(path);
  expect(screen.queryByText(/network/)).toBeNull();
});

test('the test results screen marks preliminary results and omits unreadable dates', async () => {
  const code = ProcedureRequest.ProcedureRequestCode.rudir19;
  // The order "open" has just a preliminary result. The order "settled" also has a final one, an
  // hour newer, which must win over its preliminary one.
  const reverseIncludes = {
    ProcedureRequest: ['open', 'settled'].map(
      (id) => new ProcedureRequest({ id, code, meta: { created: 'unreadable' } }).resource,
    ),
    Observation: [
      result('NEG', '09:00Z', 'preliminary', 'open').resource,
      result('NEG', '09:00Z', 'preliminary', 'settled').resource,
      result('POS', '10:00Z', 'final', 'settled').resource,
    ],
  };
  await renderRoute('/yourstatus/testresults?organizationId=a&patientId=b', {
    prepare(backend) {
      signIn(backend);
      backend.faults([{ path: 'v1/patient', body: { results: [], reverseIncludes } }]);
    },
  });
  await screen.findByRole('cell', { name: 'Positive' });
  const cells = screen.getAllByRole('cell').map((cell) => cell.textContent);
  // The empty strings are the date cells of the two orders, whose creation time can't be parsed.
  expect(cells).toEqual(['', 'Preliminary Negative', '', 'Positive']);
});

test('a cancelled laboratory order shows "Unable To Process" only if it has no result', async () => {
  const code = ProcedureRequest.ProcedureRequestCode.rudir19;
  const cancelled = (id: string) =>
    new ProcedureRequest({ id, code, status: 'cancelled' }).resource;
  // The observation refers to "o" by default, so the order "untested" is left without a result.
  const reverseIncludes = {
    ProcedureRequest: [cancelled('o'), cancelled('untested')],
    Observation: [result('POS', '09:00Z').resource],
  };
  await renderRoute('/yourstatus/testresults?organizationId=a&patientId=b', {
    prepare(backend) {
      signIn(backend);
      backend.faults([{ path: 'v1/patient', body: { results: [], reverseIncludes } }]);
    },
  });
  // findByText rejects more than one match, so this also proves that the order with a result
  // doesn't show the text.
  await screen.findByText('Unable To Process');
  expect(screen.queryByText('Positive')).not.toBeNull();
});

test('ResultsTable shows the columns and actions that the organisation’s features allow', async () => {
  const draft = new ProcedureRequest({ id: 'order-4104', status: 'draft' });
  const { store } = await renderScreen(
    <ResultsTable procedureRequests={[draft]} testResults={[]} />,
    {
      prepare(backend) {
        signIn(backend);
        const features = { carnWellTesting: true, carnWellPcrTesting: true, dunmireLabels: true };
        backend.data({ organizations: [{ ...northgateMining, preference: { features } }] });
      },
    },
  );
  expect(screen.queryByText('Test type')).toBeNull();
  const profile = () => selectUserProfile()(store.getState());
  // The profile loads after the first render, and setOrganization takes it as an argument, so the
  // test waits for it before dispatching.
  await expect.poll(() => profile().email).toBeDefined();
  act(
    () => void store.dispatch(setOrganization(organizationReference(northgateMining), profile())),
  );
  await screen.findByText('Test type');

  fireEvent.click(screen.getByRole('button', { name: 'Actions' }));
  expect(screen.queryByText('View order')).toBeNull();
  fireEvent.click(screen.getByText('Generate label'));
  // A function, because the frame appears only after the click; each poll has to query the
  // document again.
  const label = () => document.querySelector<HTMLIFrameElement>('#printWindow');
  // The s flag lets the dot match line breaks, as the name and the order number may stand on
  // different lines of the label.
  await expect.poll(() => label()?.srcdoc).toMatch(/Robin Marchand.*NG-4104/s);
  // Without allow-scripts, scripts inside the label don't run. The two permissions let the page
  // reach the frame's document and let the frame open dialogs such as the one for printing.
  expect(label()?.getAttribute('sandbox')).toBe('allow-same-origin allow-modals');
});
