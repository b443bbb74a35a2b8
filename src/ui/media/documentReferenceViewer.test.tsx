/*
 * Checks which address the viewer gives to the elements it draws for pictures, a film and PDFs,
 * with and without a download token. `fetch` is stubbed to return a document, and the token comes
 * from a fixed Redux state. The last test covers a document that loads but has nothing to show.
 */
import { waitFor } from '@testing-library/react';
import { Map as ImmutableMap } from 'immutable';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { expect, test, vi } from 'vitest';
import { QueryClientRoot } from '@/core/query';
import { renderInKit } from '@/testing/renderInKit';
import { DocumentReferenceViewer } from './DocumentReferenceViewer';

const file = (contentType: string) => ({
  format: { code: 'com.pellmar.codes.file' },
  attachment: { contentType, url: 'https://files.example/file', title: 'Leaflet' },
});
const thumbnail = {
  format: { code: 'com.pellmar.codes.thumbnail' },
  attachment: { contentType: 'image/png', url: 'https://files.example/small' },
};

/**
 * The reducer ignores its arguments, so the state stays the same. Without `token` the response
 * holds undefined, and the viewer falls back to the attachment's own URL.
 */
const storeWith = (token?: string) => {
  const name = 'app/Token/download/api/token/getDownloadToken';
  const apis = ImmutableMap({ [name]: { response: { token } } });
  return createStore(() => ImmutableMap({ 'app/Token/download': ImmutableMap({ apis }) }));
};

/**
 * The id `a/b` and the description `Our leaflet` appear percent-encoded, so the slash in the id
 * does not add a path segment.
 */
const view = (format: string) =>
  `/api/v2/DocumentReference/a%2Fb/view/Our%20leaflet?token=secret&format=com.pellmar.codes.${format}`;

// `drawn` maps a selector to the address expected on that element. The first case lists the
// thumbnail first, so taking the first entry instead of matching the format code would fail.
test.each([
  {
    what: 'an image',
    content: [thumbnail, file('image/png')],
    drawn: { 'img[alt="Leaflet"]': 'https://files.example/file' },
  },
  {
    what: 'an image in the only stored format',
    content: [thumbnail],
    altText: '',
    drawn: { 'img[alt=""]': 'https://files.example/small' },
  },
  {
    what: 'a video from its own URL',
    content: [file('video/mp4')],
    token: 'secret',
    drawn: { video: 'https://files.example/file' },
  },
  {
    what: 'a PDF with its thumbnail',
    content: [file('application/pdf'), thumbnail],
    drawn: { a: 'https://files.example/file', 'a img': 'https://files.example/small' },
  },
  {
    what: 'a PDF from the view URL with a token',
    content: [file('application/pdf')],
    token: 'secret',
    drawn: { a: view('file'), 'a img': view('thumbnail') },
  },
])('DocumentReferenceViewer shows $what', async ({ content, token, altText, drawn }) => {
  // The viewer builds its view URL from this id, not from the random one it gets as a prop.
  const document = { resourceType: 'DocumentReference', id: 'a/b', description: 'Our leaflet' };
  vi.stubGlobal('fetch', async () => Response.json({ ...document, content }));
  const { container } = renderInKit(
    <Provider store={storeWith(token)}>
      <QueryClientRoot>
        <DocumentReferenceViewer id={crypto.randomUUID()} altText={altText} />
      </QueryClientRoot>
    </Provider>,
  );
  for (const [selector, address] of Object.entries(drawn)) {
    // Throws until the element exists, which makes `waitFor` try again while the document is still
    // loading.
    const element = await waitFor(() => {
      const found = container.querySelector(selector);
      expect(found).toBeTruthy();
      return found;
    });
    expect(element?.getAttribute('src') ?? element?.getAttribute('href')).toBe(address);
  }
});

test('DocumentReferenceViewer shows an error, not a spinner, for a document without content', async () => {
  vi.stubGlobal('fetch', async () =>
    Response.json({ resourceType: 'DocumentReference', id: 'empty' }),
  );
  const { findByText } = renderInKit(
    <Provider store={storeWith()}>
      <QueryClientRoot>
        <DocumentReferenceViewer id="empty" />
      </QueryClientRoot>
    </Provider>,
  );
  expect(await findByText('Failed to load preview')).toBeDefined();
});
