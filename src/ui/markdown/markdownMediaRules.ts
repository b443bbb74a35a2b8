import type { Image, Nodes, Paragraph, Parent, PhrasingContent, Text } from 'mdast';
import type { Extension } from 'micromark-util-types';
import type { Options } from 'react-markdown';
import { storedFileSyntax } from './storedFileSyntax';

/** A remark plugin. */
export type MarkdownRules = NonNullable<Options['remarkPlugins']>[number];

const mediaTypes = { IMG: 'image', AUD: 'audio', VID: 'video', PDF: 'pdf' } as const;

/** A parsed media token. The tree holds it as `data.media` of an image node. */
export type MediaNode = {
  type: (typeof mediaTypes)[keyof typeof mediaTypes];
  filename: string;
  /** Id of the DocumentReference. */
  id: string;
  title?: string;
};

declare module 'mdast' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can be augmented
  interface ImageData {
    media?: MediaNode;
  }
}

type SourceOf = (node: Nodes) => string;

/** Videos and PDFs may follow text in a paragraph. Pictures and recordings must not. */
const mayFollowText = (source: string) => /^!(?:VID|PDF)/.test(source);

/** Files go between paragraphs, since a paragraph holds only inline content. */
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

function readMediaToken(token: string, id: string): MediaNode {
  const [, prefix, filename = '', reference = ''] = /^!(\w+)\{(.*?)\}\{(.*)\}$/.exec(token) ?? [];
  const title = /\s["'](.*)["']\s*$/.exec(reference)?.[1];
  return { type: mediaTypes[prefix as keyof typeof mediaTypes], filename, id, title };
}

/** Parses underlined text inside a word, as in "un__der__line", which CommonMark ignores. */
function underlineInsideWords({ value }: Text): PhrasingContent[] {
  return value.split(/(___[^_]+___|__.+?__)/).map((part, index) => {
    if (index % 2 === 0) return { type: 'text', value: part };
    const isEmphasised = /^___.+___$/.test(part);
    const marks = isEmphasised ? 3 : 2;
    const text: Text = { type: 'text', value: part.slice(marks, -marks) };
    const underlined: PhrasingContent = { type: 'strong', data: { hName: 'u' }, children: [text] };
    return isEmphasised ? { type: 'emphasis', children: [underlined] } : underlined;
  });
}

function applyRules(node: Parent, sourceOf: SourceOf): void {
  node.children = node.children.flatMap<Parent['children'][number]>((child) => {
    if (child.type === 'paragraph') return splitAtFiles(child, sourceOf);
    // Escaped underscores can only be recognised in the source, not in the parsed text.
    const hasUnderline =
      child.type === 'text' && /[^\\]__.*[^\\]__|^__.*[^\\]__/.test(sourceOf(child));
    return hasUnderline ? underlineInsideWords(child) : child;
  });
  for (const child of node.children) {
    if (child.type === 'strong' && sourceOf(child).startsWith('__')) child.data = { hName: 'u' };
    if (child.type === 'image') {
      const media = readMediaToken(sourceOf(child), child.url);
      child.data = { media };
      // Images are decorative. For other files null lets the viewer use the title stored with the
      // file.
      child.alt = media.type === 'image' ? '' : null;
    }
    if ('children' in child) applyRules(child, sourceOf);
  }
}

/**
 * The markdown of the resource library and of the rich-text editor: with media tokens and underline
 * (a `strong` node whose `data.hName` is "u"), and without headings.
 */
export const markdownMediaRules: MarkdownRules = function () {
  const data = this.data() as { micromarkExtensions?: Extension[] };
  data.micromarkExtensions = [...(data.micromarkExtensions ?? []), storedFileSyntax];
  return (tree, file) => {
    const source = String(file);
    applyRules(tree as Parent, ({ position }) =>
      position ? source.slice(position.start.offset, position.end.offset) : '',
    );
  };
};
