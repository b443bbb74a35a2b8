/*
 * Draws the list from which the user picks resources, or a loading notice, or an error with a
 * button to try again. The ticks belong to the caller: `isTicked` sorts each resource into the
 * upper or lower section, and `onTick` reports a change, after which the next render moves the
 * row. The only state kept here is the id of the row ticked or unticked last, for the focus.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import type { RawResource } from '@/fhir';
import {
  Alert,
  appCommonMessages,
  BsStyleButton,
  FormButtonBar,
  glyphs,
  largeTextOnPhone,
  type Message,
  removeMarkdown,
} from '@/ui';
import { IconLabelButton } from '../basics/IconLabelButton';
import { LoadingNotice } from '../basics/LoadingNotice';
import { Checkbox } from '../checkbox/Checkbox';
import type { selectionModalMessages } from './selectionModalMessages';
import type { ResourceList, Stored } from './useResourceList';

const Row = styled('div')({ display: 'flex', alignItems: 'center', gap: 4, marginBlock: '0.75em' });

/**
 * The label takes the width that the edit button leaves. `minWidth: 0` and `overflowWrap` let a
 * long name break, where it would otherwise push the button out of the row.
 */
const CheckboxLabel = styled('label')(({ theme }) => ({
  display: 'flex',
  flex: 1,
  alignItems: 'center',
  minWidth: 0,
  padding: '1.5em',
  // Leaves room for the names of medications.
  [largeTextOnPhone]: { paddingInline: 8 },
  border: `1px solid ${theme['button-boolean-border-colour']}`,
  borderRadius: 10,
  overflowWrap: 'anywhere',
  cursor: 'pointer',
  '& input': { marginBlock: 0, accentColor: theme.palette.primary.main },
}));

const EmptyBox = styled('p')(({ theme }) => ({
  marginBlock: theme.spacing(3),
  padding: theme.spacing(3),
  backgroundColor: theme['default-secondary-background-colour'],
  fontStyle: 'italic',
}));

/**
 * The doubled `&&` repeats the class in the selector, which gives these rules precedence over the
 * single-class styles of `BsStyleButton`.
 */
export const DottedButton = styled(BsStyleButton)(({ theme }) => ({
  '&&': {
    padding: '1.5em',
    border: `1px dotted ${theme['button-boolean-border-colour']}`,
    borderRadius: 10,
    boxShadow: 'none',
  },
}));

/**
 * Derived from `Checkbox` itself, so a change to its props carries over.
 */
type CheckboxProps = Parameters<typeof Checkbox>[0] & { children: ReactNode };

/**
 * The label element encloses the box, so a click anywhere within the border toggles it and the
 * children name it for screen readers.
 */
export const SelectionCheckbox = ({ children, ...box }: CheckboxProps) => (
  <CheckboxLabel>
    <Checkbox {...box} />
    {children}
  </CheckboxLabel>
);

type Props<Resource extends RawResource> = {
  list: ResourceList<Resource>;
  texts: Record<keyof typeof selectionModalMessages, Message>;
  questionText?: string;
  /**
   * May return undefined or an empty string; the row then shows the `unnamed` text.
   */
  labelOf: (resource: Resource) => string | undefined;
  /**
   * Must give the new result after `onTick`, or the row stays in its section.
   */
  isTicked: (resource: Resource) => boolean;
  /**
   * `isTicked` is the state that the user asks for, not the one before the click.
   */
  onTick: (resource: Resource, isTicked: boolean) => void;
  onEdit: (resource: Stored<Resource>) => void;
  /** Undefined if a new resource needs the `subject` of the response and the response has none. */
  onAdd?: () => void;
};

/** Lists the ticked resources first and the others below. */
export function ResourceSelection<Resource extends RawResource>(props: Props<Resource>) {
  const { list, texts, isTicked, onAdd } = props;
  const { formatMessage } = useIntl();
  // Ticking a resource moves its row to the other section, where it is mounted again and must get
  // the focus back.
  const [movedId, setMovedId] = useState<string>();

  // The hooks have to stay above this and the next return, since React needs the same hooks in the
  // same order on every render. Code below the two returns can take the list as loaded.
  if (list.status === 'loading') return <LoadingNotice />;
  if (list.status === 'failed') {
    return (
      <>
        <Alert severity="error" message={texts.loadFailed} />
        <FormButtonBar
          type="button"
          confirmText={appCommonMessages.tryAgain}
          onSubmit={list.retry}
        />
      </>
    );
  }

  // `||` and not `??`, so that an empty label also falls back. The edit button's accessible name
  // uses the same label, so that buttons of different rows can be told apart.
  const labelOf = (resource: Resource) => props.labelOf(resource) || formatMessage(texts.unnamed);
  // Called once with true and once with false, so each resource lands in exactly one section. With
  // A ticked and B and C not, the sections hold A and B, C; ticking C makes them A, C and B. Both
  // keep the order of `list.options`.
  const renderRows = (checked: boolean, emptyText: Message) => {
    const resources = list.options.filter((resource) => isTicked(resource) === checked);
    // Each section has its own text for being empty, so one can show it while the other has rows.
    if (resources.length === 0) return <EmptyBox>{formatMessage(emptyText)}</EmptyBox>;
    return resources.map((resource) => (
      <Row key={resource.id}>
        <SelectionCheckbox
          checked={checked}
          autoFocus={resource.id === movedId}
          onChange={(isChecked) => {
            // Set in the same event as the tick, so that the row is already the moved one when it
            // is mounted in its new section. `autoFocus` works at mounting, so setting the id
            // later would come too late.
            setMovedId(resource.id);
            props.onTick(resource, isChecked);
          }}
        >
          {labelOf(resource)}
        </SelectionCheckbox>
        <IconLabelButton
          icon={glyphs.pencil}
          aria-label={formatMessage(texts.editNamed, { name: labelOf(resource) })}
          onClick={() => props.onEdit(resource)}
        />
      </Row>
    ));
  };

  // Without `onAdd` the button stays visible but disabled, and the paragraph below it gives the
  // reason.
  return (
    <>
      <div>
        <FormattedMessage {...texts.selectedText} />{' '}
        <em>{removeMarkdown(props.questionText ?? '')}</em>
      </div>
      {renderRows(true, texts.noneSelected)}
      <div>{formatMessage(texts.selectionInstructions)}</div>
      {renderRows(false, texts.noneListed)}
      <DottedButton flat fullWidth disabled={!onAdd} onClick={onAdd}>
        <FormattedMessage {...texts.addNewButton} />
      </DottedButton>
      {!onAdd && <p>{formatMessage(texts.needsSubject)}</p>}
    </>
  );
}
