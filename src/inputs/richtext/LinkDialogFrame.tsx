/*
 * Gives the link dialogs a shared modal-like panel and labelled fields. A dialog renders its
 * fields as children and passes the link that they currently describe, or null. The frame hands
 * that link to `insertLink` on Enter or on the confirm button, and leaves closing to its caller.
 * It keeps no copy of the link, so validity is decided anew by the dialog on each render.
 */
import { styled } from '@mui/material/styles';
import { type ComponentProps, type KeyboardEvent, type ReactNode, useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { FormButtonBar, formatMessageOrString, type Message, MessageOrText } from '@/ui';
import { NativeField } from '../basics/nativeFields';
import type { LinkDraft } from './linkTargets';
import { richTextMessages } from './richTextMessages';

export type LinkDialogProps = {
  currentState: LinkDraft;
  insertLink: (link: LinkDraft) => void;
  collapseModal: () => void;
};

const Panel = styled('div')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: theme.spacing(1.5),
  padding: theme.spacing(1.5, 1.5, 0),
  borderBottom: `1px solid ${theme['default-border-colour']}`,
  backgroundColor: theme['default-general-background-colour'],
}));

type Props = Omit<LinkDialogProps, 'currentState'> & {
  title: Message;
  /** The link that results from the fields, or null while they are invalid. */
  link: LinkDraft | null;
  children: ReactNode;
};

/**
 * A dialog below the toolbar. It is not a `<form>`, because it is nested in the form of the
 * question.
 */
export function LinkDialogFrame({ title, link, insertLink, collapseModal, children }: Props) {
  const intl = useIntl();
  const panel = useRef<HTMLDivElement>(null);
  // Moves the focus to the first input of the dialog after mounting. The empty dependency list
  // matters: with a later run, the focus would jump back while the user fills in another field.
  useEffect(() => panel.current?.querySelector('input')?.focus(), []);

  // A null link makes this do nothing. Enter needs that check, because it does not pass through
  // the button that `submitting` holds back.
  const insert = () => link && insertLink(link);
  const insertOnEnter = (event: KeyboardEvent) => {
    // Enter on a button or a select keeps its native effect, so pressing it on the cancel button
    // does not insert the link.
    if (event.key !== 'Enter' || !(event.target instanceof HTMLInputElement)) return;
    // Without this, Enter in an input would also submit the form around the dialog.
    event.preventDefault();
    insert();
  };

  return (
    <Panel
      ref={panel}
      role="dialog"
      aria-label={formatMessageOrString(intl, title)}
      onKeyDown={insertOnEnter}
    >
      {children}
      <FormButtonBar
        type="button"
        justifyContent="end"
        sx={{ marginBottom: 1.5 }}
        showCancel
        confirmText={richTextMessages.insert}
        submitting={!link}
        onCancel={collapseModal}
        onSubmit={insert}
      />
    </Panel>
  );
}

const Label = styled('label')({ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 4 });

export const DialogField = ({ label, children }: { label: Message; children: ReactNode }) => (
  <Label>
    <span>
      <MessageOrText>{label}</MessageOrText>
    </span>
    {children}
  </Label>
);

type TextProps = Omit<ComponentProps<'input'>, 'onChange'> & {
  label: Message;
  onChange: (text: string) => void;
};

export const DialogTextField = ({ label, onChange, ...input }: TextProps) => (
  <DialogField label={label}>
    <NativeField type="text" {...input} onChange={({ target }) => onChange(target.value)} />
  </DialogField>
);
