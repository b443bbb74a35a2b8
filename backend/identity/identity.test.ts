/*
 * Checks over HTTP that logins, return URLs and ownership of Patients are enforced. Each test gets
 * a new back end from `start`, and acts as a given account by passing a token made for its e-mail
 * address.
 */
import { expect, onTestFinished, test } from 'vitest';
import { createBackend, samplePassword, serveApp } from '..';
import { clientId } from './idToken';

async function start() {
  const backend = createBackend({ brand: 'VELMORA', control: true });
  const { url, stop } = await serveApp(backend, new Map());
  onTestFinished(stop);
  // Without a token, the header has nothing after "Bearer", which stands for a visitor who is not
  // signed in.
  const post = (path: string, body: object, token = '') =>
    fetch(url + path, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}` },
      body: JSON.stringify(body),
    });
  // Redirects are not followed, because the tests read the `location` header of the answer itself.
  const visit = (path: string, query: Record<string, string>) =>
    fetch(`${url}${path}?${new URLSearchParams(query)}`, { redirect: 'manual' });
  return { url, post, visit, ...backend.controls };
}

test('a login ticket works once, and only with a return URL of the app', async () => {
  const { url, post, visit } = await start();
  const login = { username: 'Member@velmora.example', password: samplePassword(), realm: 'any' };
  const { login_ticket } = await (await post('/identity/co/authenticate', login)).json();
  const returnedTo = async (redirect_uri: string) =>
    (
      await visit('/identity/authorize', { client_id: clientId, login_ticket, redirect_uri })
    ).headers.get('location');

  // This URL begins with the app's own, so comparing prefixes would not be enough. It comes first
  // to show that a refused return URL leaves the ticket unused: the next call succeeds with it,
  // and the third fails because it is spent.
  expect(await returnedTo(`${url}.evil.example/login`)).toBeNull();
  expect(await returnedTo(`${url}/login`)).toContain('id_token=');
  expect(await returnedTo(`${url}/login`)).toContain('#error=access_denied');
  expect((await visit('/identity/v2/logout', { returnTo: 'https://evil.example' })).status).toBe(
    400,
  );
});

test('nobody can claim another account’s Patient', async () => {
  const { post, token } = await start();
  const claim = { patientId: 'member-own', deviceId: 'member-phone' };
  const reply = await post(
    '/api/v1/ombrivo/claimPatient',
    claim,
    token('newcomer@velmora.example'),
  );
  expect(reply.status).toBe(403);
});

test('a Patient’s care plan can be replaced only by the account that owns the Patient', async () => {
  const { post, token } = await start();
  const send = async (email: string | undefined, ...resources: object[]) => {
    const entry = resources.map((resource) => ({ resource }));
    const bundle = { resourceType: 'Bundle', type: 'transaction', entry };
    return (await post('/api/v1/ombrivo/bundle', bundle, email && token(email))).status;
  };
  // The plan names the visitor as its subject, yet only the member may send it. So what counts is
  // who owns the plan stored under this id, not what the request says.
  const membersPlan = {
    resourceType: 'CarePlan',
    id: 'member-care-plan',
    subject: { reference: 'Patient/visitor' },
  };
  expect(await send(undefined, membersPlan)).toBe(403);
  expect(await send('newcomer@velmora.example', membersPlan)).toBe(403);
  expect(await send('member@velmora.example', membersPlan)).toBe(200);

  const visitor = { resourceType: 'Patient', id: 'visitor' };
  const plan = { ...membersPlan, id: 'visitor-care-plan' };
  // Sent twice, because the second time the plan and its Patient exist already and are replaced
  // without an account.
  expect(await send(undefined, plan, visitor)).toBe(200);
  expect(await send(undefined, plan, visitor)).toBe(200);
});
