/*
 * Changes text blocks, lists and links at the current selection. Except for `$proposeLink`, which
 * only reads, the functions must run inside an editor update. Those that need text first call
 * `$textSelection`, which guarantees a range selection.
 */
import { $createLinkNode, type LinkNode } from '@lexical/link';
import { $insertList, type ListType } from '@lexical/list';
import { $setBlocksType } from '@lexical/selection';
import {
  $createParagraphNode,
  $createTextNode,
  $getRoot,
  $getSelection,
  $isRangeSelection,
  type RangeSelection,
} from 'lexical';
import { encodeLinkTarget, type LinkDraft, type LinkType, linkTypeOf } from './linkTargets';
import { $enclosingLink, $readSelectionState, $selectedLinks } from './selectionState';

/**
 * Returns the selected text or the caret. If a media block is selected, it adds a paragraph after
 * the block and moves the caret there.
 */
export function $textSelection(): RangeSelection {
  const selection = $getSelection();
  if ($isRangeSelection(selection)) return selection;
  const file = selection?.getNodes().at(-1);
  // Without a selection, the caret goes to the end of the document.
  if (!file) return $getRoot().selectEnd();
  const paragraph = $createParagraphNode();
  file.insertAfter(paragraph);
  return paragraph.select();
}

export function $makeParagraphs(): void {
  $setBlocksType($textSelection(), () => $createParagraphNode());
}

export function $toggleList(listType: ListType): void {
  $textSelection();
  if ($readSelectionState().listType === listType) $makeParagraphs();
  else $insertList(listType);
}

export function $unwrapLink(link: LinkNode): void {
  // The children move out in front of the link first, because removing the link would remove them
  // too.
  for (const child of link.getChildren()) link.insertBefore(child);
  link.remove();
}

export function $unlink(): void {
  $selectedLinks().forEach($unwrapLink);
}

/** The initial values of the link dialog of this type. */
export function $proposeLink(type: LinkType): LinkDraft {
  const link = $enclosingLink();
  if (!link) return { linkText: $getSelection()?.getTextContent() ?? '', linkTarget: '' };
  const href = link.getURL();
  // A target of another type is dropped: the phone dialog opened on a `mailto:` link keeps the
  // text but starts without a target.
  return { linkText: link.getTextContent(), linkTarget: linkTypeOf(href) === type ? href : '' };
}

export function $insertLink({ linkText, linkTarget }: LinkDraft): void {
  const link = $createLinkNode(encodeLinkTarget(linkTarget)).append($createTextNode(linkText));
  const replaced = $enclosingLink();
  if (replaced) replaced.replace(link);
  else {
    // The selection may still touch links without lying inside one. They are unwrapped before the
    // new link replaces the selected text.
    $unlink();
    $textSelection().insertNodes([link]);
  }
  // Puts the caret behind the link, so that typing continues outside it.
  link.selectNext(0, 0);
}
