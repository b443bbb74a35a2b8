/*
 * Checks what surrounds the app in its host page: the notice for browsers that cannot run it, the
 * security policy, the served licenses and a copy saved to disk. The tests alter the page from
 * outside, by replaced responses, an init script or a file, and then look at what is visible. Such
 * changes have to be made before the navigation they are meant for.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, openApp, test } from './support/journey';
import { moveTo } from './support/steps';

test('a browser that cannot parse the app’s code is asked to update', async ({ page }) => {
  // The star stands for the changing part of the file name. The body is a syntax error, so none of
  // the app's code runs and the notice has to work without it.
  await page.route('**/code/index-*.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: 'syntax ?of? tomorrow' }),
  );
  await page.goto('/home');
  await expect(page.getByText('Please update your browser version.')).toBeVisible();
});

test('a browser without Intl.DisplayNames is asked to update', async ({ page }) => {
  // Runs before the page's own scripts, which thus find the interface missing from the start.
  await page.addInitScript(() => Reflect.deleteProperty(Intl, 'DisplayNames'));
  await page.goto('/home');
  await expect(page.getByText('Please update your browser version.')).toBeVisible();
});

test('the page, with a film on a storage host, keeps to the Content-Security-Policy of the deployment guide', async ({
  page,
  backend,
}) => {
  const guide = readFileSync('docs/deployment.md', 'utf8');
  // Takes the policy from the guide's text, so the documented header itself is tested. Without a
  // match it becomes empty, which the check of script-src below turns into a failure.
  const policy = /Content-Security-Policy "(.+)"/.exec(guide)?.[1]?.replace(' $services', '') ?? '';
  await page.route('**/home', async (route) => {
    const response = await route.fetch();
    const headers = { ...response.headers(), 'content-security-policy': policy };
    await route.fulfill({ response, headers });
  });
  const violations: string[] = [];
  // The browser reports a blocked resource on the console, so listening has to begin before the
  // page opens.
  page.on('console', (message) => {
    if (/Content Security Policy/.test(message.text())) violations.push(message.text());
  });
  const film = { contentType: 'video/webm', url: 'https://storage.example/film.webm' };
  const document = { resourceType: 'DocumentReference', content: [{ attachment: film }] };
  backend.data({ documentReferences: [{ id: 'breathing-circle', ...document }] });
  await page.route(film.url, (route) =>
    route.fulfill({
      path: 'backend/data/media/breathing-circle.webm',
      contentType: film.contentType,
    }),
  );

  await openApp(page, '/home');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await moveTo(page, '/resources/breathing');
  // The width is known only once the film's data has been read, so this proves more than the
  // presence of a player.
  await expect(page.locator('video')).toHaveJSProperty('videoWidth', 480);
  expect(policy).toContain("script-src 'self'");
  expect(violations).toEqual([]);
});

test('the licenses of libraries and fonts are served with the app', async ({ page }) => {
  const notices = await (await page.request.get('/licenses.txt')).text();
  for (const name of [
    'leaflet',
    'react-dom',
    '@fontsource/lato',
    '@fontsource-variable/noto-sans',
  ]) {
    expect(notices).toContain(`## ${name} - `);
  }
});

test('a saved copy of the page links to the official app', async ({ page, onTestFinished }) => {
  const folder = mkdtempSync(join(tmpdir(), 'saved-page-'));
  // Registered before the folder is used, so it is removed even if the test fails.
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const copy = join(folder, 'index.html');
  const html = await (await page.request.get('/')).text();
  // The expected link is read from the page's own metadata, so it needs no change when the address
  // does.
  const officialAddress = /"og:url" content="(https:[^"]+)"/.exec(html)?.[1] ?? '';
  writeFileSync(copy, html);

  await page.goto(pathToFileURL(copy).href);
  await expect(page.getByText('You are viewing an offline version')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Go To Solvane Health' })).toHaveAttribute(
    'href',
    officialAddress,
  );
});
