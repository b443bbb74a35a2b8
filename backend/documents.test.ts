/*
 * Checks uploads, downloads and security labels of documents through real HTTP requests. Each test
 * calls `start` for a back end and a server of its own, then works with the URLs, headers and
 * upload helper that it returns.
 */
import { expect, onTestFinished, test } from 'vitest';
import { createBackend } from './createBackend';
import { listen } from './listen';

async function start() {
  const backend = createBackend({ brand: 'VELMORA', control: true });
  const server = await listen(async (request, response) => {
    await backend.handle(request, response);
  }, 0);
  onTestFinished(() => server.stop());
  const headers = { authorization: `Bearer ${backend.controls.token('member@velmora.example')}` };
  const documents = `${server.url}/api/v2/DocumentReference`;

  // Sends no authorization header, so the path decides whether the upload is accepted. `fetch`
  // derives the content type from the form, including the boundary; setting that header by hand
  // would lose it.
  const upload = (file: File, path = 'public/upload') => {
    const body = new FormData();
    body.append('type', 'media');
    body.append('file', file);
    return fetch(`${documents}/${path}`, { method: 'POST', body });
  };
  return { ...backend.controls, url: server.url, documents, headers, upload };
}

/**
 * The bytes 0x89 and 0xff are not valid UTF-8, so decoding the file as text on the way would
 * change them. The space and the accent put the file name to the test.
 */
const picture = new File([new Uint8Array([0x89, 0xff, 0])], 'rash é.png', { type: 'image/png' });

test('an uploaded file is downloaded unchanged, and only with a download token', async () => {
  const { url, documents, headers, upload, requests } = await start();
  const { id, content } = await (await upload(picture)).json();
  expect(JSON.stringify(requests()[0]?.body)).toBe(
    '{"type":"media","file":{"name":"rash é.png","size":3,"type":"image/png"}}',
  );

  const { token } = await (await fetch(`${url}/api/v1/token/downloadToken`, { headers })).json();
  const download = await fetch(`${documents}/${id}/download/a.png?token=${token}`);
  expect([...new Uint8Array(await download.arrayBuffer())]).toEqual([0x89, 0xff, 0]);

  const ownUrl = content[0].attachment.url;
  // None of these requests has a header. The attachment's own URL works as it stands, but not once
  // it names another document.
  const replies = await Promise.all(
    [ownUrl, ownUrl.replace(id, 'mask'), `${documents}/${id}/view/a.png`].map((link) =>
      fetch(link),
    ),
  );
  expect(replies.map(({ status }) => status)).toEqual([200, 401, 401]);
});

// 11 million bytes stay below the 32 MB limit for a body, so the refusal comes from the check on
// the file.
test.each([
  ['File too large', 'public/upload', new File([new Uint8Array(11e6)], 'a', { type: 'image/png' })],
  [
    'File type not supported',
    'public/upload',
    new File(['<svg/>'], 'a', { type: 'image/svg+xml' }),
  ],
  ['Sign in first', 'upload', picture],
])('an upload is refused with the message "%s"', async (message, path, file) => {
  const { upload } = await start();
  expect(await (await upload(file, path)).json()).toMatchObject({ message });
});

test('PATCH sets a document’s security label, or removes it if there is no value', async () => {
  const { documents, headers } = await start();
  // The order matters: the second round removes the label that the first has set. `JSON.stringify`
  // leaves out a member that is undefined, so that patch has no `value` at all.
  for (const value of [[{ text: 'Public' }], undefined]) {
    const body = JSON.stringify([{ op: 'replace', path: '/securityLabel', value }]);
    await fetch(`${documents}/mask`, { method: 'PATCH', headers, body });
    expect((await (await fetch(`${documents}/mask`)).json()).securityLabel).toEqual(value);
  }
});
