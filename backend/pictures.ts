const files = import.meta.glob<string>('./data/pictures/*.svg', {
  eager: true,
  query: '?raw',
  import: 'default',
});

/** By the path under which they are served. */
export const pictures: Record<string, string | undefined> = Object.fromEntries(
  Object.entries(files).map(([file, content]) => [file.replace('./data', ''), content]),
);
