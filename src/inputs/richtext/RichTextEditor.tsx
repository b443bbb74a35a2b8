import { useLexicalComposerContext } from '@lexical/react/LexicalComposerContext';
import { ContentEditable } from '@lexical/react/LexicalContentEditable';
import { LexicalExtensionComposer } from '@lexical/react/LexicalExtensionComposer';
import { styled } from '@mui/material/styles';
import {
  $addUpdateTag,
  $getRoot,
  $getSelection,
  $setSelection,
  type BaseSelection,
  HISTORY_MERGE_TAG,
  type LexicalEditor,
} from 'lexical';
import {
  type KeyboardEvent,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { BoundInputProps } from '@/core/forms';
import { ariaOf } from '../basics/fieldAttributes';
import type { InputProps } from '../inputProps';
import { $insertLink, $proposeLink } from './editingActions';
import { linkDialogs } from './linkDialogs';
import type { LinkDraft, LinkType } from './linkTargets';
import { RichTextToolbar } from './RichTextToolbar';
import { $readMarkdown } from './readMarkdown';
import { DEFAULT_TOOLBAR_OPTIONS, type RichTextConfig, Size } from './richTextConfig';
import { richTextExtension } from './richTextExtension';
import { $writeMarkdown } from './writeMarkdown';

export { LinkType } from './linkTargets';
export { DEFAULT_TOOLBAR_OPTIONS, RichTextToolbarOption, Size } from './richTextConfig';

const Box = styled('div')(({ theme }) => ({
  border: `1px solid ${theme['button-boolean-border-colour']}`,
  borderRadius: 4,
  backgroundColor: theme.palette.background.paper,
}));

const Text = styled(ContentEditable)(({ theme }) => ({
  boxSizing: 'border-box',
  minHeight: '12em',
  padding: 10,
  borderRadius: 4,
  // Phones zoom in when a field with a smaller font gets the focus.
  fontSize: '1rem',
  '&.small': { minHeight: 44 },
  '&:focus': { outline: `2px solid ${theme['button-boolean-focus']}` },
  '&[contenteditable=false]': { backgroundColor: theme['dropdown-disabled-background-colour'] },
  '& > p, & > ul, & > ol': { margin: '0 0 0.75em', '&:last-child': { marginBottom: 0 } },
  '& a': { color: theme.palette.primary.main },
  '& .bold': { fontWeight: 'bold' },
  '& .italic': { fontStyle: 'italic' },
  '& .underlined': { textDecoration: 'underline' },
}));

type Props = BoundInputProps<string | null> &
  Pick<
    InputProps,
    'autoFocus' | 'config' | 'disabled' | 'errorsId' | 'labelId' | 'questionText' | 'required'
  >;

/** Edits a short formatted text. Its value is markdown, or null for an empty document. */
export const RichTextEditor = (props: Props) => (
  <LexicalExtensionComposer extension={richTextExtension} contentEditable={null}>
    <EditorBox {...props} />
  </LexicalExtensionComposer>
);

function EditorBox(props: Props) {
  const { autoFocus, disabled, onBlur } = props;
  const {
    toolbarOptions = DEFAULT_TOOLBAR_OPTIONS,
    size,
    internalLinkOptions,
  }: RichTextConfig = props.config ?? {};
  const [editor] = useLexicalComposerContext();
  const { dialog, toggleDialog, closeDialog, insertLink } = useLinkDialog(editor);
  useMarkdownValue(editor, props);
  useLayoutEffect(() => editor.setEditable(!disabled), [editor, disabled]);
  useEffect(() => {
    if (autoFocus) editor.focus();
  }, [editor, autoFocus]);

  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !dialog) return;
    // Escape closes only the link dialog, not a dialog around the form.
    event.stopPropagation();
    closeDialog();
  };

  const Dialog = dialog && linkDialogs[dialog.type];
  return (
    <Box onKeyDown={closeOnEscape}>
      {!disabled && <RichTextToolbar options={toolbarOptions} onToggleDialog={toggleDialog} />}
      {Dialog && !disabled && (
        <Dialog
          currentState={dialog.currentState}
          linkableResources={internalLinkOptions}
          insertLink={insertLink}
          collapseModal={closeDialog}
        />
      )}
      <Text
        {...ariaOf(props)}
        aria-multiline
        className={size === Size.small ? 'small' : undefined}
        spellCheck
        onBlur={onBlur}
        // Close the link dialog, because its stored selection becomes invalid when the text is
        // edited.
        onFocus={dialog && closeDialog}
      />
    </Box>
  );
}

/**
 * Loads the form's value into the editor once, and writes each change of the document to the form.
 */
function useMarkdownValue(editor: LexicalEditor, { value, onChange }: Props) {
  /** The markdown that was last loaded from the form or written to it. Undefined before that. */
  const known = useRef<string>(undefined);

  useLayoutEffect(() => {
    if (!value || known.current !== undefined) return;
    editor.update(() => {
      // Merge this update into the initial history entry, so that undo cannot restore the empty
      // document.
      $addUpdateTag(HISTORY_MERGE_TAG);
      const blocks = $readMarkdown(value);
      if (blocks.length > 0) $getRoot().clear().splice(0, 0, blocks);
      known.current = $writeMarkdown();
    });
  }, [editor, value]);

  const handOn = useEffectEvent((markdown: string) => {
    if (markdown === (known.current ?? '') || !editor.isEditable()) return;
    known.current = markdown;
    onChange(markdown || null);
  });
  useLayoutEffect(
    () =>
      editor.registerUpdateListener(({ editorState }) => handOn(editorState.read($writeMarkdown))),
    [editor],
  );
}

type OpenDialog = { type: LinkType; currentState: LinkDraft; selection: BaseSelection | null };

function useLinkDialog(editor: LexicalEditor) {
  const [dialog, setDialog] = useState<OpenDialog>();

  const closeDialog = () => {
    setDialog(undefined);
    editor.focus();
  };
  const toggleDialog = (type: LinkType) => {
    if (dialog?.type === type) closeDialog();
    else {
      // Store the selection, because it is lost when a field of the dialog gets the focus.
      const $open = () => ({ type, currentState: $proposeLink(type), selection: $getSelection() });
      setDialog(editor.read($open));
    }
  };
  const insertLink = (link: LinkDraft) => {
    editor.update(() => {
      $setSelection(dialog?.selection?.clone() ?? null);
      $insertLink(link);
    });
    closeDialog();
  };

  return { dialog, toggleDialog, closeDialog, insertLink };
}
