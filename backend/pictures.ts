import type { Resource } from './searchReply';

const files = import.meta.glob<string>('./data/pictures/*.svg', {
  eager: true,
  query: '?raw',
  import: 'default',
});

/** By the path under which they are served. */
export const pictures: Record<string, string | undefined> = Object.fromEntries(
  Object.entries(files).map(([file, content]) => [file.replace('./data', ''), content]),
);

/** Each picture as the document that pages refer to by its name. */
export const pictureDocuments: Resource[] = Object.keys(pictures).map((url) => ({
  resourceType: 'DocumentReference',
  id: url.slice('/pictures/'.length, -'.svg'.length),
  status: 'current',
  content: [{ attachment: { url, contentType: 'image/svg+xml' } }],
}));
