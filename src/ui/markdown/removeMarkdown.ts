const replacements: readonly [RegExp, string][] = [
  // Files of the resource library: "!IMG{name}{id}".
  [/!(?:IMG|AUD|VID|PDF)\{.+?\}\{[^{}]+\}/g, ''],
  [/^:(?:regular|solid)-\w+:\s*/gm, ''],
  [/<br\s*\/?>/gi, ' '],
  // A URL may hold pairs of parentheses.
  [/!\[[^\]]*\]\((?:[^()]|\([^()]*\))*\)/g, ''],
  [/\[([^\]]*)\]\((?:[^()]|\([^()]*\))*\)/g, '$1'],
  [/<\/?[a-z][^>]*>/gi, ''],
  [/^ {0,3}(?:#{1,6}|>) +/gm, ''],
  [/(\*{1,3}|\b_{1,3}|_{2,3}|~~|`)(\S(?:.*?\S)?)\1/g, '$2'],
];

const escapeOrEntity = /\\([^a-z\d\s])|&#?[a-z\d]+;/gi;

// Safe as innerHTML, since `escapeOrEntity` matches only a single entity and never a tag.
function decodeEntity(entity: string): string {
  const element = document.createElement('span');
  element.innerHTML = entity;
  return element.textContent;
}

/** Converts markdown to plain text, for places that cannot render markdown. */
export const removeMarkdown = (source: string) =>
  replacements
    .reduce((text, [sign, words]) => text.replace(sign, words), source)
    .replace(escapeOrEntity, (match, escaped?: string) => escaped ?? decodeEntity(match));
