/*
 * Renders the editor's toolbar and keeps its buttons in step with the document. An update listener
 * reads a summary of the selection after each editor update, and this summary and the undo and
 * redo signals decide which buttons are enabled or pressed. Most clicks change the document, and
 * the update that follows refreshes the summary. The link buttons only ask the parent to toggle a
 * dialog.
 */
import { HistoryExtension } from '@lexical/history';
import type { ListType } from '@lexical/list';
import { useLexicalComposerContext } from '@lexical/react/LexicalComposerContext';
import { useExtensionSignalValue } from '@lexical/react/useExtensionSignalValue';
import { styled } from '@mui/material/styles';
import { FORMAT_TEXT_COMMAND, REDO_COMMAND, type TextFormatType, UNDO_COMMAND } from 'lexical';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import {
  chosenInForcedColours,
  focusRing,
  type Glyph,
  glyphs,
  InheritColourIcon,
  inForcedColours,
} from '@/ui';
import { $textSelection, $toggleList, $unlink } from './editingActions';
import { LinkType } from './linkTargets';
import type { RichTextToolbarOption } from './richTextConfig';
import { richTextMessages } from './richTextMessages';
import { $readSelectionState, allowsMarks } from './selectionState';

const Bar = styled('fieldset')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  minWidth: 0,
  margin: 0,
  padding: 2,
  border: 0,
  borderBottom: `1px solid ${theme['default-border-colour']}`,
}));

const ToolButton = styled('button')(({ theme }) => ({
  display: 'grid',
  placeItems: 'center',
  width: 44,
  height: 44,
  padding: 0,
  border: 0,
  borderRadius: 4,
  background: 'none',
  color: theme.palette.text.primary,
  fontSize: '1.125rem',
  cursor: 'pointer',
  '&[aria-pressed=true]': {
    backgroundColor: theme.palette.primary.main,
    color: theme.palette.primary.contrastText,
    ...chosenInForcedColours,
  },
  '&:focus-visible': focusRing(theme),
  '&:disabled': { opacity: 0.35, cursor: 'not-allowed', [inForcedColours]: { opacity: 1 } },
}));

/**
 * `isActive` stays undefined for actions that are not toggles, such as undo. React then leaves out
 * `aria-pressed`, and the button is not announced as a toggle button.
 */
type Action = { isEnabled: boolean; isActive?: boolean; run: () => void };

type Tool = Action & {
  name: keyof typeof richTextMessages;
  icon: Glyph;
  /** The tool is shown if the toolbar has at least one of these options. */
  shownBy: readonly RichTextToolbarOption[];
};

type Props = {
  options: readonly RichTextToolbarOption[];
  onToggleDialog: (type: LinkType) => void;
};

export function RichTextToolbar({ options, onToggleDialog }: Props) {
  const { formatMessage } = useIntl();
  // One matching option is enough. With the options `['phoneLink']` the toolbar shows the phone
  // button and also the unlink button, which is listed under each of the three link options.
  const tools = useTools(onToggleDialog).filter(({ shownBy }) =>
    shownBy.some((option) => options.includes(option)),
  );
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (tools.length === 0) return null;
  return (
    <Bar aria-label={formatMessage(richTextMessages.toolbar)}>
      {tools.map(({ name, icon, isEnabled, isActive, run }) => (
        <ToolButton
          key={name}
          type="button"
          title={formatMessage(richTextMessages[name])}
          aria-label={formatMessage(richTextMessages[name])}
          aria-pressed={isActive}
          disabled={!isEnabled}
          // Keeps the focus in the text, so that the on-screen keyboard stays open.
          onMouseDown={(event) => event.preventDefault()}
          onClick={run}
        >
          <InheritColourIcon icon={icon} />
        </ToolButton>
      ))}
    </Bar>
  );
}

function useTools(onToggleDialog: Props['onToggleDialog']): Tool[] {
  const [editor] = useLexicalComposerContext();
  const canUndo = useExtensionSignalValue(HistoryExtension, 'canUndo');
  const canRedo = useExtensionSignalValue(HistoryExtension, 'canRedo');
  // The first summary is read directly, because the listener below hears only of updates that
  // follow its registration.
  const [selection, setSelection] = useState(() =>
    editor.getEditorState().read($readSelectionState),
  );
  // The listener's remove function is returned as the cleanup of the effect, so no state is set
  // after unmounting.
  useEffect(
    () =>
      editor.registerUpdateListener(({ editorState }) =>
        setSelection(editorState.read($readSelectionState)),
      ),
    [editor],
  );

  // Turns a change into a click handler. The `$` functions work only while an editor state is
  // active, which `editor.update` provides. The focus then returns to the text, also for users who
  // pressed the button with the keyboard.
  const edit = (change: () => void) => () => {
    editor.update(change);
    editor.focus();
  };
  const mark = (format: TextFormatType): Action => ({
    isEnabled: allowsMarks(selection),
    isActive: selection.marks.includes(format),
    run: edit(() => {
      // Formatting needs a text selection, so a missing selection or a selected media block is
      // first turned into a caret. The command is dispatched within the same update and therefore
      // sees that caret.
      $textSelection();
      editor.dispatchCommand(FORMAT_TEXT_COMMAND, format);
    }),
  });
  // The summary holds a single list type, so at most one of the two list buttons is pressed.
  // Pressing the active one turns the list back into paragraphs.
  const list = (listType: ListType): Action => ({
    isEnabled: !selection.hasMedia,
    isActive: selection.listType === listType,
    run: edit(() => $toggleList(listType)),
  });
  const link = (type: LinkType): Action => ({
    isEnabled: !selection.hasMedia,
    isActive: selection.linkTypes.includes(type),
    // Not wrapped in `edit`, because that would move the focus to the text, while an opening
    // dialog wants it in its first input. The document changes only once the dialog inserts its
    // link.
    run: () => onToggleDialog(type),
  });
  // One button serves all link types, so a single entry in `linkTypes` enables it, whatever its
  // type.
  const unlink: Action = { isEnabled: selection.linkTypes.length > 0, run: edit($unlink) };
  const step = (command: typeof UNDO_COMMAND, isEnabled: boolean): Action => ({
    isEnabled,
    // Undo and redo put a stored editor state in place of the current one, so there is no change
    // to pass to `edit`.
    run: () => {
      editor.dispatchCommand(command, undefined);
      editor.focus();
    },
  });

  // The order here is the order on screen. Each name serves as the React key and as the key of the
  // message, so it must be unique. The option names differ from Lexical's format names in one
  // case: 'underlined' shows the tool for 'underline'.
  return [
    { name: 'bold', icon: glyphs.bold, shownBy: ['bold'], ...mark('bold') },
    { name: 'italic', icon: glyphs.italic, shownBy: ['italic'], ...mark('italic') },
    { name: 'underline', icon: glyphs.underline, shownBy: ['underlined'], ...mark('underline') },
    { name: 'numberedList', icon: glyphs.listNumbered, shownBy: ['list'], ...list('number') },
    { name: 'bulletedList', icon: glyphs.listBulleted, shownBy: ['list'], ...list('bullet') },
    { name: 'link', icon: glyphs.link, shownBy: ['link'], ...link(LinkType.link) },
    { name: 'phoneLink', icon: glyphs.phone, shownBy: ['phoneLink'], ...link(LinkType.phone) },
    { name: 'emailLink', icon: glyphs.envelope, shownBy: ['emailLink'], ...link(LinkType.email) },
    {
      name: 'unlink',
      icon: glyphs.linkOff,
      shownBy: ['link', 'phoneLink', 'emailLink'],
      ...unlink,
    },
    { name: 'undo', icon: glyphs.turnBack, shownBy: ['history'], ...step(UNDO_COMMAND, canUndo) },
    {
      name: 'redo',
      icon: glyphs.turnForward,
      shownBy: ['history'],
      ...step(REDO_COMMAND, canRedo),
    },
  ];
}
