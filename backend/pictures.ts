import type { Resource } from './searchReply';

const files = import.meta.glob<string>('./data/pictures/*.svg', {
  eager: true,
  query: '?raw',
  import: 'default',
});

/** The SVG sources of the sample pictures, by the path under which they are served. */
export const pictures: Record<string, string | undefined> = Object.fromEntries(
  Object.entries(files).map(([file, content]) => [file.replace('./data', ''), content]),
);

/** A DocumentReference for each picture. Pages refer to a picture by its file name, the id. */
export const pictureDocuments: Resource[] = Object.keys(pictures).map((url) => ({
  resourceType: 'DocumentReference',
  id: url.slice('/pictures/'.length, -'.svg'.length),
  status: 'current',
  content: [{ attachment: { url, contentType: 'image/svg+xml' } }],
}));
