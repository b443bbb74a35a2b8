const replacements: readonly [RegExp, string][] = [
  // Files of the resource library: "!IMG{name}{id}".
  [/!(?:IMG|AUD|VID|PDF)\{.+?\}\{[^{}]+\}/g, ''],
  [/^:(?:regular|solid)-\w+:\s*/gm, ''],
  [/!\[[^\]]*\]\([^)]*\)/g, ''],
  [/\[([^\]]*)\]\([^)]*\)/g, '$1'],
  [/<\/?[a-z][^>]*>/gi, ''],
  [/^ {0,3}(?:#{1,6}|>) +/gm, ''],
  [/(\*{1,3}|\b_{1,3}|~~|`)(\S(?:.*?\S)?)\1/g, '$2'],
  [/\\(?=[^\w\s])/g, ''],
];

/** The words alone, for places that can show or speak nothing but text. */
export const removeMarkdown = (source: string) =>
  replacements.reduce((text, [sign, words]) => text.replace(sign, words), source);
