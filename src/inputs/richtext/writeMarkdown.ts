import { $isLinkNode } from '@lexical/link';
import { $isListNode, type ListNode } from '@lexical/list';
import { $getRoot, $isElementNode, $isTextNode, type ElementNode, type LexicalNode } from 'lexical';
import type { MediaNode } from '@/ui';
import { MediaBlockNode } from './MediaBlockNode';

const delimiters = [
  ['underline', '__'],
  ['bold', '**'],
  ['italic', '*'],
] as const;

const mediaPrefixes = { image: 'IMG', audio: 'AUD', video: 'VID', pdf: 'PDF' };

/**
 * A zero-width space between a delimiter such as `**` and an adjacent letter, where markdown might
 * ignore the delimiter. `$readMarkdown` removes it.
 */
const separator = '&#8203;';

type Piece = { markdown: string; isDelimited?: boolean };

const escapeEntities = (text: string) => text.replaceAll(/&(?=#?\w+;)/g, '\\&');

const escapeText = (text: string) =>
  escapeEntities(text.replaceAll(/[\\*_`~[\]{|]|<(?! )/g, '\\$&'));

/** Escapes characters that would begin a list, a quote or a heading. */
const escapeLineStart = (line: string) =>
  line.replace(/^[-+=>#]/, '\\$&').replace(/^(\d+)([.)])(?=\s|$)/, '$1\\$2');

const escapeHref = (href: string) =>
  escapeEntities(href.replaceAll(/[\s<>\\]/g, encodeURIComponent).replaceAll(/[()]/g, '\\$&'));

function $piecesOf(node: LexicalNode): Piece[] {
  if ($isLinkNode(node)) {
    return [
      { markdown: `[${$writeInline(node).replaceAll('\n', ' ')}](${escapeHref(node.getURL())})` },
    ];
  }
  const text = node.getTextContent();
  const marks = delimiters.filter(([format]) => $isTextNode(node) && node.hasFormat(format));
  const words = text.trim();
  if (marks.length === 0 || !words) return [{ markdown: escapeText(text) }];

  // Delimiters such as `**` must touch a word, so white space at both ends is written outside them.
  const start = text.indexOf(words);
  const delimited = marks.reduceRight((inner, [, mark]) => mark + inner + mark, escapeText(words));
  return [
    { markdown: text.slice(0, start) },
    { markdown: delimited, isDelimited: true },
    { markdown: text.slice(start + words.length) },
  ];
}

const isGap = (character = '') => /[\s.,;:!?()[\]]/.test(character);

function needsSeparator(before: Piece | undefined, after: Piece): boolean {
  if (before?.isDelimited) return !isGap(after.markdown[0]);
  return Boolean(before && after.isDelimited && !isGap(before.markdown.at(-1)));
}

function $writeInline(element: ElementNode): string {
  return element
    .getChildren()
    .flatMap($piecesOf)
    .filter(({ markdown }) => markdown)
    .map(
      (piece, index, all) =>
        (needsSeparator(all[index - 1], piece) ? separator : '') + piece.markdown,
    )
    .join('');
}

/** Writes each line break as two spaces and a newline, which markdown renders as a line break. */
function $writeLines(element: ElementNode, indent = ''): string {
  return $writeInline(element)
    .split('\n')
    .map((line) => escapeLineStart(line.trim()))
    .filter(Boolean)
    .join(`  \n${indent}`);
}

function $writeList(list: ListNode): string {
  const isNumbered = list.getListType() === 'number';
  const markerAt = (index: number) => (isNumbered ? `${index + 1}. ` : '- ');
  const items = list
    .getChildren()
    .filter($isElementNode)
    .filter((item) => item.getTextContent().trim());
  return items
    .map((item, index) => markerAt(index) + $writeLines(item, ' '.repeat(markerAt(index).length)))
    .join('\n');
}

function writeMedia({ type, filename, id, title }: MediaNode): string {
  return `!${mediaPrefixes[type]}{${filename}}{${id}${title ? ` "${title}"` : ''}}`;
}

function $writeBlock(block: LexicalNode): string {
  if (block instanceof MediaBlockNode) return writeMedia(block.getMedia());
  if ($isListNode(block)) return $writeList(block);
  return $isElementNode(block) ? $writeLines(block) : '';
}

/**
 * Returns the editor's document as markdown, with the resource library's syntax for files. Returns
 * an empty string when the document has no text and no file.
 */
export function $writeMarkdown(): string {
  return $getRoot().getChildren().map($writeBlock).filter(Boolean).join('\n\n');
}
