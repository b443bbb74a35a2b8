import type { LexicalNode } from 'lexical';
import type { List, Nodes, Paragraph, PhrasingContent, RootContent } from 'mdast';
import { safeHref } from '@/core/safety';
import { $blockNodes, parseMarkdown } from './readMarkdown';

const fileToken = /(!(?:IMG|AUD|VID|PDF)\{[^{}\n]+\}\{[^{}\n]+\})/;

/**
 * Converts pasted text to editor blocks. Few people write markdown, and in a dose each character
 * counts. So only these become formatting, and all other text stays as it is:
 * - `**bold**`, `*italic*` and `__underlined__` words between spaces or punctuation,
 * - links with a whole URL, and tokens of stored files,
 * - lists of several lines.
 */
export function $readPaste(text: string): LexicalNode[] {
  const children = text
    .split(fileToken)
    // Splitting by a pattern in parentheses puts the tokens at the odd places.
    .flatMap((part, place) => (place % 2 === 1 ? readFile(part) : readBlocks(part)));
  return $blockNodes({ type: 'root', children });
}

const textOf = (value: string): PhrasingContent => ({ type: 'text', value });
const paragraphOf = (children: PhrasingContent[]): Paragraph => ({ type: 'paragraph', children });

function readFile(token: string): RootContent[] {
  const [file]: Nodes[] = parseMarkdown(token).children;
  return [file?.type === 'image' ? file : paragraphOf([textOf(token)])] as RootContent[];
}

type Line = { text: string; indent?: string; marker?: string; content?: string };

function readLine(text: string): Line {
  const [, indent, marker, content] = /^(\s*)([-+*]|\d+\.)\s+(.*)$/.exec(text) ?? [];
  return { text, indent, marker, content };
}

function readBlocks(text: string): (Paragraph | List)[] {
  const blocks: (Paragraph | List)[] = [];
  let group: Line[] = [];
  const endGroup = () => {
    if (group.length > 0) blocks.push(...readGroup(group));
    group = [];
  };
  for (const line of text.split(/\r\n?|\n/).map(readLine)) {
    const isBlank = !line.text.trim();
    if (isBlank || Boolean(line.marker) !== Boolean(group[0]?.marker)) endGroup();
    if (!isBlank) group.push(line);
  }
  endGroup();
  return blocks;
}

/** Converts adjacent lines, which either all begin with the marker of a list or all without. */
function readGroup(lines: readonly Line[]): (Paragraph | List)[] {
  if (isList(lines)) {
    const children = lines.map(({ content = '' }) => ({
      type: 'listItem' as const,
      children: [paragraphOf(readInline(content))],
    }));
    return [{ type: 'list', ordered: isNumber(lines[0]?.marker), children }];
  }
  if (lines[0]?.marker) return lines.map(({ text }) => paragraphOf(readInline(text)));
  const parts = lines.flatMap(({ text }) => [{ type: 'break' } as const, ...readInline(text)]);
  return [paragraphOf(parts.slice(1))];
}

const isNumber = (text = '') => /^\p{N}/u.test(text);

/**
 * Lines stay text if one of them begins with a number, because "+ 1.25" and "2. 5 mg" may be doses.
 * The editor's lists are flat and numbered from 1, so lists with levels or other numbers stay too.
 */
function isList(lines: readonly Line[]): boolean {
  const [first] = lines;
  const isNumbered = isNumber(first?.marker);
  return (
    lines.length > 1 &&
    lines.every(
      ({ indent, marker, content = '' }, index) =>
        indent === first?.indent &&
        marker === (isNumbered ? `${index + 1}.` : first?.marker) &&
        /^[^\p{L}\p{N}]*\p{L}/u.test(content),
    )
  );
}

const link = String.raw`\[([^[\]]+)\]\(((?:[^\s()]|\([^\s()]*\))+)\)`;
const marked = String.raw`(^|[\s([{"'«])(\*{1,3}|__)([^\s*_](?:.{0,500}?[^\s*_])?)\4(?=$|[\s)\]}"'».,;:!?])`;

const formats: Readonly<Record<string, (children: PhrasingContent[]) => PhrasingContent>> = {
  '*': (children) => ({ type: 'emphasis', children }),
  '**': (children) => ({ type: 'strong', children }),
  '***': (children) => ({ type: 'strong', children: [{ type: 'emphasis', children }] }),
  __: (children) => ({ type: 'strong', data: { hName: 'u' }, children }),
};

function readInline(text: string): PhrasingContent[] {
  const search = new RegExp(`${link}|${marked}`, 'gu');
  const nodes: PhrasingContent[] = [];
  let done = 0;
  for (let match = search.exec(text); match; match = search.exec(text)) {
    const [, linkText, url = '', gap = '', mark = '', words = ''] = match;
    const start = match.index + gap.length;
    const isText = linkText
      ? !isWholeUrl(url)
      : !/[\p{L}\p{N}]/u.test(words) ||
        (mark === '*' && (isTimes(text, start) || isTimes(text, search.lastIndex - 1)));
    if (isText) {
      search.lastIndex = start + 1;
      continue;
    }
    const node = linkText
      ? ({ type: 'link', url, children: readInline(linkText) } as const)
      : formats[mark]?.(readInline(words));
    nodes.push(textOf(text.slice(done, start)), ...(node ? [node] : []));
    done = search.lastIndex;
  }
  return [...nodes, textOf(text.slice(done))];
}

/** Whether the text is a URL with a scheme or a path. Other text may be a remark: "[2](3)". */
const isWholeUrl = (url: string) =>
  safeHref(url) !== undefined && /^(?:[a-z]+:|\/[a-z]|Composition\/)/i.test(url);

/** Whether the star at this place is beside a number, where it may mean "times": "2 *500 mg". */
const isTimes = (text: string, place: number) =>
  isNumber(text.slice(0, place).trimEnd().at(-1)) || isNumber(text.slice(place + 1).trimStart());
