import type { Image, Nodes, Paragraph, Parent, PhrasingContent } from 'mdast';
import type { Extension } from 'micromark-util-types';
import type { Options } from 'react-markdown';
import { storedFileSyntax } from './storedFileSyntax';

type Plugin = NonNullable<Options['remarkPlugins']>[number];
type SourceOf = (node: Nodes) => string;

/** Films and PDFs may stand anywhere in a text, pictures and recordings only before it. */
const mayFollowText = (source: string) => /^!(?:VID|PDF)/.test(source);

/** Files stand between paragraphs, since a paragraph holds nothing but words. */
function splitAtFiles(paragraph: Paragraph, sourceOf: SourceOf): (Paragraph | Image)[] {
  const parts: (Paragraph | Image)[] = [];
  const addText = (text: PhrasingContent) => {
    const last = parts.at(-1);
    if (last?.type === 'paragraph') last.children.push(text);
    else if (text.type !== 'text' || text.value.trim()) {
      parts.push({ type: 'paragraph', children: [text] });
    }
  };
  for (const child of paragraph.children) {
    if (child.type !== 'image') addText(child);
    else if (parts.at(-1)?.type !== 'paragraph' || mayFollowText(sourceOf(child))) {
      parts.push(child);
    } else addText({ type: 'text', value: sourceOf(child) });
  }
  return parts;
}

function applyRules(node: Parent, sourceOf: SourceOf): void {
  node.children = node.children.flatMap<Parent['children'][number]>((child) =>
    child.type === 'paragraph' ? splitAtFiles(child, sourceOf) : child,
  );
  for (const child of node.children) {
    if (child.type === 'strong' && sourceOf(child).startsWith('__')) child.data = { hName: 'u' };
    // Without a text of its own a picture only decorates; the other files are known by their title.
    if (child.type === 'image') child.alt = sourceOf(child).startsWith('!IMG') ? '' : null;
    if ('children' in child) applyRules(child, sourceOf);
  }
}

/**
 * The markdown of the resource library, for `MarkdownRenderer`: with stored files and underlined
 * words, and without headings.
 */
export const markdownMediaRules: Plugin = function () {
  const data = this.data() as { micromarkExtensions?: Extension[] };
  data.micromarkExtensions = [...(data.micromarkExtensions ?? []), storedFileSyntax];
  return (tree, file) => {
    const source = String(file);
    applyRules(tree as Parent, ({ position }) =>
      source.slice(position?.start.offset, position?.end.offset),
    );
  };
};
