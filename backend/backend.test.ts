/*
 * Tests the back end by sending real HTTP requests to a running server. One backend object serves
 * the whole run, while each test gets its own server in front of it. The reset after each test
 * keeps replaced data, faults and recorded requests out of the next one. Tests arrange their state
 * through the /__control calls or directly through `backend.controls`, then check the status and
 * JSON body that `ask` returns. Where headers or plain text matter, they call `fetch` themselves.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createBackend, serveApp } from '.';
import { articles } from './data/articles';

/**
 * `control: true` opens the /__control paths and turns on the recording of requests. Without it,
 * `controls.requests()` would stay empty.
 */
const backend = createBackend({ brand: 'VELMORA', control: true });
const code = 'start();'.repeat(500);
let server: Awaited<ReturnType<typeof serveApp>>;

beforeEach(async () => {
  // The app consists of this one script, so any other name under /code/ is a missing file.
  server = await serveApp(backend, new Map([['/code/app.js', Buffer.from(code)]]));
});
afterEach(() => {
  backend.controls.reset();
  return server.stop();
});

/**
 * Without a body this sends a GET, with any other value a POST. A call that needs POST but no data
 * therefore passes `{}`. The reply must be JSON, or `json()` rejects and the test fails.
 */
async function ask(path: string, body?: unknown) {
  const reply = await fetch(
    server.url + path,
    body === undefined ? {} : { method: 'POST', body: JSON.stringify(body) },
  );
  return { status: reply.status, body: await reply.json() };
}

const titles = async (query: string) =>
  (await ask(`/feed/feed-items?${query}`)).body.map(({ title }: { title: string }) => title);

test('a simulated fault with `times: 1` affects one request only, and all requests are recorded', async () => {
  // Calls under /__control are not recorded themselves, so the list below holds exactly the two
  // feed requests.
  await ask('/__control/faults', { path: 'feed-items', status: 503, times: 1 });

  expect((await ask('/feed/feed-items?screen=home')).status).toBe(503);
  expect((await ask('/feed/feed-items?screen=home')).status).toBe(200);
  expect((await ask('/__control/requests')).body).toMatchObject([
    { method: 'GET', path: '/feed/feed-items', query: { screen: 'home' }, body: null, status: 503 },
    { method: 'GET', path: '/feed/feed-items', query: { screen: 'home' }, body: null, status: 200 },
  ]);
});

test('a simulated fault with `drop` closes the connection without a response', async () => {
  await ask('/__control/faults', [{ path: 'categories', drop: true }]);
  await expect(ask('/feed/categories')).rejects.toThrow();
  expect(backend.controls.requests()).toMatchObject([{ path: '/feed/categories', status: null }]);
});

test('a simulated fault with `replaced` changes one member of every item', async () => {
  // Read before the fault is set, because the expected result is derived from the unchanged items.
  // Items without `media` must come back as they were.
  const items = (await ask('/feed/feed-items?screen=home')).body;
  const replaced = { member: ['media', 'url'], by: null };
  await ask('/__control/faults', { path: 'feed-items', replaced });
  expect((await ask('/feed/feed-items?screen=home')).body).toEqual(
    items.map((item: { media?: object }) =>
      item.media ? { ...item, media: { ...item.media, url: null } } : item,
    ),
  );
});

test('collections replaced through /__control/data return to the sample data on a reset', async () => {
  await ask('/__control/data', { categories: [{ id: 9, text: 'Only this' }] });
  expect((await ask('/feed/categories')).body).toEqual([{ id: 9, text: 'Only this' }]);
  // One unknown name refuses the whole call, so a typo in a test cannot pass unnoticed.
  expect((await ask('/__control/data', { categoriez: [] })).status).toBe(400);

  await ask('/__control/reset', {});
  expect((await ask('/feed/categories')).body.length).toBeGreaterThan(1);
});

test('the back end accepts paths in any letter case and with a doubled slash', async () => {
  expect((await ask('/API//v1/Composition/clean-hands')).body.id).toBe('clean-hands');
  expect(await ask('/api/v1/nothing')).toEqual({
    status: 404,
    body: { message: expect.any(String), issue: [{ diagnostics: expect.any(String) }] },
  });
});

// The rows show how tags are merged. Tags that were sent keep their order, `everyone` is added if
// absent, and the tag of the province comes last: VM-EV gives `geo:prov:ev`. In the third row the
// device has moved, so the old `geo:prov:ev` gives way to `geo:prov:gl`. Without a province no
// such tag is added.
test.each([
  { province: 'VM-EV', audience: ['web'], audiences: ['web', 'everyone', 'geo:prov:ev'] },
  { province: null, audience: ['everyone', 'web'], audiences: ['everyone', 'web'] },
  { province: 'VM-GL', audience: ['geo:prov:ev'], audiences: ['everyone', 'geo:prov:gl'] },
])('deviceInfo with province $province and tags $audience returns $audiences', async (row) => {
  const { status, body } = await ask('/api/v1/ombrivo/deviceInfo?brand=VELMORA', {
    deviceInfo: { device_id: 'device-1', device_type: 'web' },
    audience: row.audience,
    geoBundle: { province: row.province, postalCodes: [], coordinates: null },
  });
  expect({ status, body }).toEqual({ status: 200, body: { audiences: row.audiences } });
});

test('the feed returns items of the region and the country, and drafts only on request', async () => {
  const item = { screen: 'home', locale: 'en', brand: 'VELMORA', guid: '', content: '' };
  backend.controls.data({
    feedItems: [
      { ...item, id: 1, title: 'Country', region: 'VM', pubDate: '2021-03-01T10:00:00Z' },
      { ...item, id: 2, title: 'Here', region: 'VM-EV', pubDate: '2021-03-03T10:00:00Z' },
      { ...item, id: 3, title: 'There', region: 'VM-GL', pubDate: '2021-03-02T10:00:00Z' },
      { ...item, id: 4, title: 'Draft', status: 'draft', pubDate: '2021-02-01T10:00:00Z' },
    ],
  });
  expect(await titles('region=VM-EV&_sort=pubDate:DESC')).toEqual(['Here', 'Country']);
  expect(await titles('region=VM')).toEqual(['Country']);
  // 05:00 at -05:00 is 10:00 UTC, exactly the time of 'There', which `_gt` must leave out.
  // Compared as text, '10:00:00Z' would count as later and 'There' would be returned too, since
  // `title_contains` ignores case and finds 'he' in it.
  expect(await titles('pubDate_gt=2021-03-02T05:00:00-05:00&title_contains=HE')).toEqual(['Here']);
  expect(await titles('region=VM&includeDraftContent=true')).toEqual(['Country', 'Draft']);
  expect(await titles('locale=fr')).toEqual([]);
});

test('likes and unlikes of a post count once for each device', async () => {
  backend.controls.data({ kindnesses: [{ id: 1, text: 'Soup', created_at: '', likeCount: 4 }] });
  const likeCount = async (action: string) =>
    (await ask(`/feed/kindnesses/1/${action}`, { deviceId: 'device-1' })).body.likeCount;

  // The count starts at 4. The first like makes it 5 and the second changes nothing; the unlikes
  // go back to 4 in the same way.
  expect(await likeCount('like')).toBe(5);
  expect(await likeCount('like')).toBe(5);
  expect(await likeCount('unlike')).toBe(4);
  expect(await likeCount('unlike')).toBe(4);
});

test('a QuestionnaireResponse is returned only to the device that sent it', async () => {
  const path = '/api/v1/ombrivo/response';
  const questionnaireResponse = { resourceType: 'QuestionnaireResponse', id: 'response-1' };
  const report = { device: 'device-1', task: { resourceType: 'Task' }, questionnaireResponse };

  // `JSON.stringify` leaves out members that are undefined, so this body arrives without `task`.
  expect((await ask(path, { ...report, task: undefined })).status).toBe(400);
  expect((await ask(path, report)).status).toBe(200);
  // No response-2 was ever sent. An unknown id is left out of the results and does not fail the
  // request.
  const results = async (device: string) =>
    (await ask(`${path}?_id=response-1&_id=response-2&deviceId=${device}`)).body.results;
  expect(await results('device-1')).toEqual([questionnaireResponse]);
  expect(await results('device-2')).toEqual([]);
});

test('every library page to which an article links exists', async () => {
  // Only links below /resources/ yield an id: '/resources/clean-hands' gives 'clean-hands', while
  // '/vaccines' or no link gives nothing. If the pattern stopped matching, the list would be empty
  // and the last check would pass without testing anything, hence the check of its length.
  const ids = articles.flatMap(({ link }) => /^\/resources\/(.+)/.exec(link ?? '')?.[1] ?? []);
  const statuses = await Promise.all(
    ids.map(async (id) => [id, (await ask(`/api/v1/composition/${id}`)).status]),
  );
  expect(ids.length).toBeGreaterThan(0);
  expect(statuses.filter(([, status]) => status !== 200)).toEqual([]);
});

test('the API returns the profile of the token’s account, and refuses expired or forged tokens', async () => {
  const tokenOf = async (email: string, expiresIn?: number): Promise<string> =>
    (await ask('/__control/token', { email, expiresIn })).body.token;
  const profileWith = (token: string) =>
    fetch(`${server.url}/api/v1/profile/info`, { headers: { authorization: `Bearer ${token}` } });
  const member = await tokenOf('member@velmora.example');
  const newcomer = await tokenOf('newcomer@velmora.example');
  // The member's header and claims with the newcomer's signature: each part is genuine, but they
  // do not belong together. Only a check of the signature can tell.
  const forged = member.replace(/[^.]+$/, newcomer.split('.')[2] ?? '');

  expect(await (await profileWith(member)).json()).toMatchObject({
    profiles: [{ id: 'member-own' }, { id: 'member-northgate' }, { id: 'member-harbour' }],
    organizations: [{ display: 'Northgate Mining' }, { display: 'Harbour Schools' }],
  });
  expect(await (await profileWith(newcomer)).json()).toMatchObject({ profiles: [] });
  for (const token of [forged, await tokenOf('member@velmora.example', -1), 'any text']) {
    expect((await profileWith(token)).status).toBe(401);
  }
});

test('the feed answers an unknown locale in English', async () => {
  expect(await titles('screen=recommendation&locale=de')).toContain('Call 9-1-1 now');
});

test('the server listens on 127.0.0.1 only', () => {
  expect(server.address).toBe('127.0.0.1');
});

// `ask` turns the string into JSON, which adds two quotation marks. The first body is therefore
// 33,554,434 bytes long, two more than 32 MB.
test.each([
  { name: 'a body above 32 MB', body: 'x'.repeat(32 * 1024 * 1024), status: 413 },
  {
    name: 'an empty entry',
    body: { resourceType: 'Bundle', type: 'transaction', entry: [null] },
    status: 400,
  },
  {
    name: 'a laboratory order',
    body: {
      resourceType: 'Bundle',
      type: 'transaction',
      entry: [{ resource: { resourceType: 'ProcedureRequest', id: 'order-4104' } }],
    },
    status: 400,
  },
])('a bundle with $name is answered with status $status', async ({ body, status }) => {
  expect((await ask('/api/v1/ombrivo/bundle', body)).status).toBe(status);
});

test('an unexpected error in a service is answered with status 500', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // `feedItems` is a known collection, so the control call accepts null, and the error arises only
  // when the feed reads it.
  await ask('/__control/data', { feedItems: null });
  expect((await ask('/feed/feed-items')).status).toBe(500);
});

test('the server compresses scripts, and forbids caching the error for a missing script', async () => {
  const script = await fetch(`${server.url}/code/app.js`);
  // `fetch` unpacks the body but leaves this header in place, so both the compression and the
  // content can be checked.
  expect(script.headers.get('content-encoding')).toBe('gzip');
  expect(await script.text()).toBe(code);

  const missing = await fetch(`${server.url}/code/missing.js`);
  expect([missing.status, missing.headers.get('cache-control')]).toEqual([404, 'no-store']);
});

test.each(['/feed/feed-items', '/cloud/api/v1/ombrivo/vaccine/locations'])(
  'every link to a government page in the response of %s leads to an existing page',
  async (path) => {
    const content = JSON.stringify((await ask(path)).body);
    // A link ends at a quotation mark, a closing bracket or its query. Without any match the set
    // is empty, and the comparison with 200 below fails, so each path must return at least one
    // such link.
    const links = new Set(content.match(/http:[^"]+?\/website\/[^")?]+/g));
    const statuses = await Promise.all([...links].map(async (url) => (await fetch(url)).status));

    expect(new Set(statuses)).toEqual(new Set([200]));
    expect(content).not.toMatch(/https:\/\/\w+\.velmora\.example/);
  },
);
