import type { Nodes, RootContent } from 'mdast';

const unsupported = new Set<string>([
  'blockquote',
  'break',
  'code',
  'definition',
  'delete',
  'html',
  'imageReference',
  'inlineCode',
  'linkReference',
  'table',
  'thematicBreak',
]);

const textOf = (node: Nodes): string =>
  'children' in node ? node.children.map(textOf).join('') : 'value' in node ? node.value : '';

/** Name of the element that replaces an unsupported one. Its `content` is the replaced text. */
export const refusedElement = 'refused-markdown';

const refusal = (node: RootContent) => ({
  type: 'refused',
  data: { hName: refusedElement, hProperties: { content: textOf(node) } },
});

const space = { type: 'text', value: ' ' };

const isLineBreak = (node: RootContent) =>
  node.type === 'break' || (node.type === 'html' && /^<br\s*\/?>$/i.test(node.value));

/** Reduces a text to the elements for which `src/ui` has typography components. */
export function kitElementsOnly({ startingHeadingLevel }: { startingHeadingLevel: number }) {
  return function reduce(node: Nodes) {
    if (node.type === 'heading') {
      const level = node.depth + startingHeadingLevel - 1;
      node.depth = level <= 1 ? 1 : level === 2 ? 2 : 3;
    }
    if (!('children' in node)) return;

    const children = node.children.flatMap((child): { type: string }[] => {
      if (!unsupported.has(child.type)) return [child];
      // Without the space, the words around a line break would run together.
      return isLineBreak(child) ? [refusal(child), space] : [refusal(child)];
    });
    if (node.type === 'listItem') {
      // Text after a nested list belongs to the list item itself, so the nested list is moved to
      // the end.
      children.sort((one, other) => Number(one.type === 'list') - Number(other.type === 'list'));
    }
    node.children = children as typeof node.children;
    node.children.forEach(reduce);
  };
}
