/*
 * Shows a dialog with two sections, one for medical and one for technical questions, each with an
 * icon heading and text. The parent owns the open state: the dialog's own close event and the
 * button both call `onHide`, and nothing changes until `show` does.
 */
import { styled } from '@mui/material/styles';
import { useId } from 'react';
import {
  appCommonMessages,
  BodyText,
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  type Glyph,
  glyphs,
  InheritColourIcon,
  KitText,
  type Message,
  SupportMailLink,
} from '@/ui';
import { supportModalMessages as messages } from './topNavMessages';

/**
 * A heading directly after a paragraph gets a top margin of 4 spacing units instead of 1, which
 * sets a later section apart from the text before it.
 */
const RuledHeading = styled('h2')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(1),
  margin: theme.spacing(1, 0),
  paddingBottom: theme.spacing(1),
  borderBottom: `1px solid ${theme.palette.divider}`,
  color: theme.palette.primary.main,
  fontSize: theme.typography.h6.fontSize,
  'p + &': { marginTop: theme.spacing(4) },
}));

const Heading = ({ icon, text }: { icon: Glyph; text: Message }) => (
  <RuledHeading>
    <InheritColourIcon icon={icon} />
    <KitText text={text} />
  </RuledHeading>
);

/** Says whom to ask about one's care, and whom about the app. */
export function SupportModal({ show, onHide }: { show: boolean; onHide: () => void }) {
  // Ties the dialog to its title for screen readers, with an id that is unique on the page.
  const titleId = useId();
  // An element rather than a string: it fills `{supportEmail}` in the message, so each translation
  // can place the link where its grammar needs it.
  const supportEmail = <SupportMailLink />;
  return (
    <Dialog
      open={show}
      responsiveFullScreen="xs"
      dontCenterInFullScreen
      onClose={onHide}
      aria-labelledby={titleId}
    >
      <DialogTitle id={titleId}>
        <KitText text={messages.supportModalHeader} />
      </DialogTitle>
      <DialogContent>
        <Heading icon={glyphs.commentPlus} text={messages.medicalSupportHeader} />
        <BodyText text={messages.medicalSupportText} />
        <Heading icon={glyphs.comment} text={messages.technicalSupportHeader} />
        <BodyText text={{ ...messages.technicalSupportText, values: { supportEmail } }} />
        <BodyText text={messages.technicalSupportDisclaimer} />
      </DialogContent>
      <DialogActions>
        <Button.Primary text={appCommonMessages.close} onClick={onHide} />
      </DialogActions>
    </Dialog>
  );
}
