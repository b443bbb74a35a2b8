import { HistoryExtension } from '@lexical/history';
import { $isLinkNode, LinkExtension, LinkNode } from '@lexical/link';
import { $isListItemNode, ListExtension } from '@lexical/list';
import { RichTextExtension } from '@lexical/rich-text';
import { $findMatchingParent, mergeRegister } from '@lexical/utils';
import {
  $getNodeByKey,
  $getSelection,
  $isElementNode,
  $isLineBreakNode,
  $isNodeSelection,
  $isParagraphNode,
  $isRangeSelection,
  COMMAND_PRIORITY_HIGH,
  DELETE_CHARACTER_COMMAND,
  defineExtension,
  FORMAT_TEXT_COMMAND,
  INSERT_PARAGRAPH_COMMAND,
  KEY_ENTER_COMMAND,
  type LexicalEditor,
  type LexicalNode,
  PASTE_COMMAND,
  type PasteCommandType,
  type PointType,
} from 'lexical';
import { safeHref } from '@/core/safety';
import { $makeParagraphs, $textSelection, $unwrapLink } from './editingActions';
import { resourcePrefix } from './linkTargets';
import { MediaBlockNode } from './MediaBlockNode';
import { $readPaste } from './readPaste';
import { $readSelectionState, allowsMarks } from './selectionState';

function $caret(): PointType | undefined {
  const selection = $getSelection();
  return $isRangeSelection(selection) && selection.isCollapsed() ? selection.anchor : undefined;
}

/**
 * Returns the node that ends at the caret, or the text node that contains it. Returns null at the
 * start of a block.
 */
function $nodeBefore(caret: PointType): LexicalNode | null {
  const node = caret.getNode();
  if (caret.offset > 0) return $isElementNode(node) ? node.getChildAtIndex(caret.offset - 1) : node;
  if (!node.isInline()) return null;
  const parent = node.getParent();
  return node.getPreviousSibling() ?? (parent?.isInline() ? parent.getPreviousSibling() : null);
}

/** In a paragraph, Enter inserts a line break, and a second Enter starts a new paragraph. */
function $handleEnter(): boolean {
  const selection = $getSelection();
  if (!$isRangeSelection(selection)) return false;
  if (!$findMatchingParent(selection.anchor.getNode(), $isParagraphNode)) return false;
  const caret = $caret();
  const before = caret && $nodeBefore(caret);
  if ($isLineBreakNode(before)) {
    before.remove();
    return false;
  }
  selection.insertLineBreak();
  return true;
}

function $handleEnterOnFile(event: KeyboardEvent | null): boolean {
  if (!$isNodeSelection($getSelection())) return false;
  event?.preventDefault();
  $textSelection();
  return true;
}

function $leaveListOnBackspace(isBackward: boolean): boolean {
  const caret = isBackward ? $caret() : undefined;
  if (!caret || $nodeBefore(caret)) return false;
  if (!$findMatchingParent(caret.getNode(), $isListItemNode)) return false;
  $makeParagraphs();
  return true;
}

const straightenQuotes = (text: string) => text.replaceAll(/[‘’]/g, "'").replaceAll(/[“”]/g, '"');

function $pasteMarkdown(event: PasteCommandType): boolean {
  const clipboard =
    'clipboardData' in event
      ? event.clipboardData
      : 'dataTransfer' in event
        ? event.dataTransfer
        : null;
  // Content copied from one of our own editors is pasted unchanged.
  if (clipboard?.getData('application/x-lexical-editor').includes(`"namespace":"${namespace}"`))
    return false;
  event.preventDefault();
  const blocks = $readPaste(straightenQuotes(clipboard?.getData('text/plain') ?? ''));
  if (blocks.length > 0) $textSelection().insertNodes(blocks);
  return true;
}

/** Sets the `href` of links to library pages to the id alone, as the URLs of these pages expect. */
function shortenResourceLinks(editor: LexicalEditor, keys: Iterable<string>): void {
  for (const key of keys) {
    const href = editor.getEditorState().read(() => {
      const link = $getNodeByKey(key);
      return $isLinkNode(link) ? link.getURL() : undefined;
    });
    if (!href?.startsWith(resourcePrefix)) continue;
    editor
      .getElementByKey(key)
      ?.setAttribute('href', encodeURIComponent(href.slice(resourcePrefix.length)));
  }
}

const namespace = 'richText';
const priority = COMMAND_PRIORITY_HIGH;

/** Lexical extension with the editor's nodes, keyboard commands and paste rules. */
export const richTextExtension = /* @__PURE__ */ defineExtension({
  name: namespace,
  namespace,
  nodes: () => [MediaBlockNode],
  theme: { text: { bold: 'bold', italic: 'italic', underline: 'underlined' } },
  dependencies: [RichTextExtension, HistoryExtension, ListExtension, LinkExtension],
  register: (editor) =>
    mergeRegister(
      editor.registerCommand(INSERT_PARAGRAPH_COMMAND, $handleEnter, priority),
      editor.registerCommand(KEY_ENTER_COMMAND, $handleEnterOnFile, priority),
      editor.registerCommand(DELETE_CHARACTER_COMMAND, $leaveListOnBackspace, priority),
      editor.registerCommand(PASTE_COMMAND, $pasteMarkdown, priority),
      editor.registerCommand(
        FORMAT_TEXT_COMMAND,
        () => !allowsMarks($readSelectionState()),
        priority,
      ),
      // Links can also be inserted by drag and drop or by pasting, so unsafe ones are unwrapped
      // here.
      editor.registerNodeTransform(LinkNode, (link) => {
        if (!safeHref(link.getURL())) $unwrapLink(link);
      }),
      editor.registerMutationListener(LinkNode, (links) =>
        shortenResourceLinks(editor, links.keys()),
      ),
    ),
});
