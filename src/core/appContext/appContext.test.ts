/*
 * Tests how the role, organisation and workflow role of the signed-in user are chosen, stored and
 * changed. The first tables call the pure choosing functions directly. The later tests render the
 * app with a fake backend and dispatch real actions, so that reducer, sagas and storage are tested
 * together. These tests wait by polling, because the sagas work asynchronously.
 */
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderScreen } from '@/testing';
import { MAKER_ORGANIZATION } from '@/vocabulary';
import { shellActions, type UserProfile } from '../appState';
import { push } from '../store';
import {
  appContextStorage,
  elevatePermissions,
  pickContextRole,
  selectContextOrganization,
  selectContextTaskId,
  selectContextWorkflowRole,
  setWorkflowRole,
} from '.';
import { chooseOrganization, chooseWorkflowRole } from './chooseContext';

const organization = (id: string) => ({ reference: `Organization/${id}` });
const [a, b, maker] = [organization('a'), organization('b'), MAKER_ORGANIZATION];
const [clerk, moa, foreign] = ['Clerk', 'MOA', 'Foreign'].map((id) => ({ id, display: id }));

/**
 * The token has to be in local storage before the app renders, since the authentication slice
 * reads it for its initial state.
 */
const signedIn = (path = '/') =>
  renderScreen(null, {
    path,
    prepare: (backend) => localStorage.setItem('id_token', backend.token('member@velmora.example')),
  });

// The first two rows list the stronger role last, which shows that precedence counts and not
// position. 'patient' and 'user' have no precedence, so the first one given wins.
test.each([
  [['caregiver', 'developer'], 'developer'],
  [['moa', 'pac-clerk'], 'pac-clerk'],
  [['patient', 'user'], 'patient'],
  [[], undefined],
])('pickContextRole(%j) returns %s', (roles, role) => {
  expect(pickContextRole(roles)).toBe(role);
});

// The wanted organisation is `a` in each row. The rows go down the fallbacks in order: `a` itself,
// the maker's organisation, the first one listed, a managing organisation and, for an empty
// profile, `a` again.
test.each<[UserProfile, object]>([
  [{ organizations: [maker, a] }, a],
  [{ organizations: [b, maker] }, maker],
  [{ organizations: [b] }, b],
  [{ profiles: [{}, { managingOrganization: b }] }, b],
  [{}, a],
])('chooseOrganization(%j, "Organization/a") returns %j', (profile, chosen) => {
  expect(chooseOrganization(profile, a)).toEqual(chosen);
});

// `foreign` is not among the roles at the organisation, so a patient gets MOA instead, while
// support staff keep it. The developer wants no role and gets the default of `workflowRoles`,
// which holds only `clerk`.
test.each([
  ['patient', clerk, clerk],
  ['patient', foreign, moa],
  ['support', foreign, foreign],
  ['developer', undefined, clerk],
])('chooseWorkflowRole for user role %s and wanted role %j returns %j', (role, wanted, chosen) => {
  const profile = {
    roles: [role],
    workflowRoles: [clerk],
    orgWorkflowRoles: { 'Organization/a': [clerk, moa] },
  } as UserProfile;
  expect(chooseWorkflowRole(profile, a, wanted)).toBe(chosen);
});

test('a fetched profile restores the stored organisation, and only setWorkflowRole stores a workflow role', async () => {
  const { store } = await renderScreen(null, { prepare: () => appContextStorage.setContextOrg(b) });
  const profile = {
    organizations: [a, b],
    orgWorkflowRoles: { 'Organization/b': [clerk, moa] },
  } as UserProfile;
  // `b` was stored before the app started and is listed in the profile, so it wins over `a`, which
  // comes first. No role was stored, so MOA is chosen by default.
  act(() => void store.dispatch(shellActions.profileFetched(profile)));
  expect(selectContextOrganization()(store.getState())).toEqual(b);
  expect(selectContextWorkflowRole()(store.getState())).toEqual(moa);
  expect(appContextStorage.getContextWorkflowRole()).toBeUndefined();

  store.dispatch(setWorkflowRole(clerk, profile));
  expect(appContextStorage.getContextWorkflowRole()).toEqual(clerk);
});

test("the current organisation is that of the task in the URL's token, even if an older task's response arrives later", async () => {
  const { store, backend } = await signedIn();
  // The delay makes the response for `old` arrive after the one for `t1`, which is the case that
  // `fetchTaskOrganization` has to ignore.
  backend.faults([{ path: '/Task/old/', delayMs: 200, body: { hospitalReference: a } }]);
  // Only the middle part matters here: it holds the task id at the path that `taskIdInToken`
  // reads.
  const token = `e30.${btoa(JSON.stringify({ command: { data: { taskId: 't1' } } }))}.`;
  // The last token cannot be decoded, so that navigation must leave `t1` as the current task.
  for (const url of ['/?taskId=old', `/?token=${encodeURIComponent(token)}`, '/?token=broken']) {
    act(() => void store.dispatch(push(url)));
  }

  const answered = (part: string) =>
    backend.requests().filter(({ path, status }) => path.includes(part) && status).length;
  // The profile is fetched when the app starts, and again for each task id, "old" and "t1".
  await expect.poll(() => answered('profile/info'), { timeout: 5000 }).toBe(3);
  // The profile for `old` is requested only after its delayed task response, so three answers mean
  // that this response has arrived. One more round trip gives the sagas time to act on it before
  // the checks.
  await fetch('/environment.js');
  expect(selectContextTaskId()(store.getState())).toBe('t1');
  expect(appContextStorage.getContextOrg()?.reference).toBe('Organization/harbour-schools');
});

test('elevatePermissions sends the current organisation, and shows the error message if the server refuses', async () => {
  const { store, backend } = await signedIn();
  // Without an organisation `elevatePermissions` shows its error without sending a request, so the
  // test has to wait for the profile first.
  await expect.poll(() => selectContextOrganization()(store.getState())).toBeDefined();
  backend.faults([{ path: 'v1/access', status: 403, body: { message: 'Ask your manager' } }]);
  store.dispatch(elevatePermissions('On call'));

  await screen.findAllByText('Failed to elevate permissions. Ask your manager');
  // No role was passed to `elevatePermissions`, so the saga's default 'staff' is sent.
  expect(backend.requests().find(({ path }) => path.endsWith('access'))?.body).toEqual({
    role: 'staff',
    scope: 'Organization/northgate-mining',
    reason: 'On call',
  });
});
