import { $createLinkNode } from '@lexical/link';
import { $createListItemNode, $createListNode } from '@lexical/list';
import {
  $createLineBreakNode,
  $createParagraphNode,
  $createTextNode,
  type LexicalNode,
  type TextFormatType,
} from 'lexical';
import type { List, Nodes, Root } from 'mdast';
import Markdown from 'react-markdown';
import { safeHref } from '@/core/safety';
import { type MarkdownRules, markdownMediaRules } from '@/ui';
import { $createMediaBlockNode } from './MediaBlockNode';

/**
 * Disables block quotes, which the editor does not support, so that a ">" at the start of a line is
 * text.
 */
const withoutQuotations: MarkdownRules = function () {
  const data = this.data() as { micromarkExtensions?: object[] };
  const noQuotations = { disable: { null: ['blockQuote'] } };
  data.micromarkExtensions = [...(data.micromarkExtensions ?? []), noQuotations];
};

/**
 * Parses markdown with the pipeline that renders the library's pages, but returns the syntax tree.
 */
export function parseMarkdown(source: string): Root {
  const parsed: Root = { type: 'root', children: [] };
  const takeTree = () => (tree: Root) => {
    parsed.children = tree.children.splice(0);
  };
  Markdown({ children: source, remarkPlugins: [markdownMediaRules, withoutQuotations, takeTree] });
  return parsed;
}

function $textNodes(text: string, formats: readonly TextFormatType[]): LexicalNode[] {
  return text
    .replaceAll('\u200B', '')
    .split(/\r?\n/)
    .flatMap((line, index) => {
      const node = $createTextNode(line);
      for (const format of formats) node.toggleFormat(format);
      return [...(index > 0 ? [$createLineBreakNode()] : []), ...(line ? [node] : [])];
    });
}

function formatOf(node: Nodes): TextFormatType | undefined {
  if (node.type === 'strong') return node.data?.hName === 'u' ? 'underline' : 'bold';
  return node.type === 'emphasis' ? 'italic' : undefined;
}

function $inlineNodes(node: Nodes, outer: readonly TextFormatType[] = []): LexicalNode[] {
  if (node.type === 'break') return [$createLineBreakNode()];
  if (node.type === 'image') return $textNodes(node.data?.media?.filename ?? '', outer);
  if (node.type === 'definition') return $textNodes(`[${node.label}]: ${node.url}`, outer);
  if ('value' in node) return $textNodes(node.value, outer);
  if (!('children' in node)) return [];

  const format = formatOf(node);
  const formats = format && !outer.includes(format) ? [...outer, format] : outer;
  const content = node.children.flatMap((child) => $inlineNodes(child, formats));
  const href = node.type === 'link' && safeHref(node.url);
  return href ? [$createLinkNode(href).append(...content)] : content;
}

/**
 * Converts a list. The editor's lists are flat and contain only text, so nested items are placed
 * after their parent item, and media files after the list.
 */
function $listNodes(list: List): LexicalNode[] {
  const listNode = $createListNode(list.ordered ? 'number' : 'bullet');
  const files: LexicalNode[] = [];
  const addItems = ({ children: items }: List) => {
    for (const { children } of items) {
      const item = $createListItemNode();
      listNode.append(item);
      for (const child of children) {
        if (child.type === 'list') addItems(child);
        else if ((child as Nodes).type === 'image') files.push(...$blockNodes(child));
        else
          item.append(...(item.isEmpty() ? [] : [$createLineBreakNode()]), ...$inlineNodes(child));
      }
    }
  };
  addItems(list);
  return [listNode, ...files];
}

export function $blockNodes(node: Nodes): LexicalNode[] {
  if (node.type === 'root') return node.children.flatMap($blockNodes);
  if (node.type === 'list') return $listNodes(node);
  if (node.type === 'image' && node.data?.media) return [$createMediaBlockNode(node.data.media)];
  const content = $inlineNodes(node);
  // `splice` takes an array. `append` takes each node as an argument, and a long text has too many.
  return content.length > 0 ? [$createParagraphNode().splice(0, 0, content)] : [];
}

/** Converts markdown to editor blocks. A link with an unsafe target becomes plain text. */
export function $readMarkdown(source: string): LexicalNode[] {
  return $blockNodes(parseMarkdown(source));
}
