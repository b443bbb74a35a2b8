/*
 * Describes the current selection for the toolbar and the format command: its marks, its list, its
 * links and whether it holds media. The `$` functions read Lexical's active editor state, so they
 * must be called inside a read or an update. Without a selection there are no nodes, and the
 * results are empty.
 */
import { $isLinkNode, type LinkNode } from '@lexical/link';
import { $isListNode, type ListType } from '@lexical/list';
import { $findMatchingParent } from '@lexical/utils';
import { $getSelection, $isRangeSelection, type TextFormatType } from 'lexical';
import { type LinkType, linkTypeOf } from './linkTargets';
import { MediaBlockNode } from './MediaBlockNode';

const $selectedNodes = () => $getSelection()?.getNodes() ?? [];

export function $selectedLinks(): LinkNode[] {
  const links = $selectedNodes().flatMap((node) => $findMatchingParent(node, $isLinkNode) ?? []);
  // Several selected text nodes may lie in the same link, which the set then keeps once.
  return [...new Set(links)];
}

/** Returns the link that contains the whole selection. */
export function $enclosingLink(): LinkNode | undefined {
  const [link, ...others] = $selectedLinks();
  if (!link || others.length > 0) return undefined;
  const selected = $getSelection()?.getTextContent() ?? '';
  // A selection that runs from a link into plain text also finds one link, but its text is not
  // contained in the link's.
  return link.getTextContent().includes(selected) ? link : undefined;
}

/** The properties of the selection that the toolbar needs. */
type SelectionState = {
  marks: readonly TextFormatType[];
  listType?: ListType;
  linkTypes: readonly LinkType[];
  /** Whether an image, video or audio file is selected. A PDF does not count. */
  hasMedia: boolean;
};

export function $readSelectionState(): SelectionState {
  const selection = $getSelection();
  const nodes = $selectedNodes();
  // A selected file is not a range selection, so it has no marks.
  const marks = (['bold', 'italic', 'underline'] as const).filter(
    (mark) => $isRangeSelection(selection) && selection.hasFormat(mark),
  );
  return {
    marks,
    listType: nodes[0] && $findMatchingParent(nodes[0], $isListNode)?.getListType(),
    linkTypes: $selectedLinks().map((link) => linkTypeOf(link.getURL())),
    hasMedia: nodes.some(
      (node) => node instanceof MediaBlockNode && node.getMedia().type !== 'pdf',
    ),
  };
}

/**
 * The editor's format command is also stopped when this is false, so keyboard shortcuts obey it
 * too.
 */
export function allowsMarks({ linkTypes, hasMedia }: SelectionState): boolean {
  return linkTypes.length === 0 && !hasMedia;
}
