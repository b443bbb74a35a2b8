/*
 * Shows one help text as a dialog with a two-column list, where each section has a coloured label
 * on the left and Markdown on the right. A section of another layout type is replaced by a message
 * that names the type, so the remaining sections are still shown.
 */
import { styled } from '@mui/material/styles';
import type { HelpTextModal as HelpText } from '@/fhir';
import { Dialog, DialogContentStart, DialogTitle, MarkdownContent, MessageOrText } from '@/ui';
import { HelpTextModalSectionType } from '@/vocabulary';
import { wizardMessages } from './wizardMessages';

type Section = NonNullable<HelpText['sections']>[number];

/**
 * A fixed id, so only one of these dialogs may be on the page at a time.
 */
const titleId = 'help-text-title';

const List = styled('dl')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'auto 1fr',
  alignItems: 'center',
  gap: theme.spacing(2),
  margin: 0,
  '& dd': { margin: 0 },
}));

const Badge = styled('span')({
  display: 'block',
  padding: '0.25em 0.75em',
  borderRadius: '1em',
  textAlign: 'center',
});

type Props = { help: HelpText; onClose: () => void };

/** Dialog with one of the questionnaire's help texts, opened by a link in a question. */
export function HelpTextModal({ help, onClose }: Props) {
  return (
    <Dialog open onClose={onClose} responsiveFullScreen="xs" aria-labelledby={titleId}>
      <DialogTitle id={titleId} ref={takeFocus} onClose={onClose}>
        {help.title}
      </DialogTitle>
      <DialogContentStart>
        <List>
          {help.sections?.map((section) => (
            <HelpSection key={`${section.label}${section.content}`} {...section} />
          ))}
        </List>
      </DialogContentStart>
    </Dialog>
  );
}

/**
 * Defined outside the component so that the ref stays the same function. An inline one would run
 * again on each render and pull the focus back to the title. React can pass null on unmount.
 */
const takeFocus = (title: HTMLElement | null) => title?.focus();

function HelpSection({ type, label, labelTextColour, labelBackgroundColour, content }: Section) {
  if (type !== HelpTextModalSectionType.twoColumn) {
    return (
      <dt>
        <MessageOrText>{{ ...wizardMessages.unsupportedLayout, values: { type } }}</MessageOrText>
      </dt>
    );
  }
  // A fragment, because `dt` and `dd` must be direct children of the grid to fall into its two
  // columns.
  return (
    <>
      <dt>
        <Badge style={{ color: labelTextColour, backgroundColor: labelBackgroundColour }}>
          {label}
        </Badge>
      </dt>
      <dd>
        <MarkdownContent source={content ?? ''} />
      </dd>
    </>
  );
}
