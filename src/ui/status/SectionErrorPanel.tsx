/*
 * Shows an error as a dialog on top of a section and manages the keyboard focus while it is open.
 * The error is first brought into record form, then split into a response, a message and
 * diagnostic lines for display. The same record also decides which action the notice offers.
 */
import { styled } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useEffect, useId, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { appCommonMessages } from '../messages/appCommonMessages';
import { errorTexts } from './errorTexts';
import { managedSectionMessages } from './managedSectionMessages';
import { OverlayPanel } from './OverlayPanel';
import { ownAction } from './ownAction';
import { SectionNotice } from './SectionNotice';
import type { SectionError } from './sectionError';

const Diagnostics = styled('p')(({ theme }) => ({
  margin: 0,
  color: theme['error-validation-text-colour'],
}));

type Props = { error: SectionError | string; local?: boolean; onDismiss: () => void };

export function SectionErrorPanel({ error, local, onDismiss }: Props) {
  const id = useId();
  const notice = useRef<HTMLDivElement>(null);

  // Moves the focus to the notice, and back to the covered element when the notice closes.
  useEffect(() => {
    // Must be read before the focus moves, or the notice itself would be remembered. The empty
    // dependency list keeps this to once per mount, so a changed error doesn't move the focus
    // again.
    const focused = document.activeElement;
    notice.current?.focus();
    return () => {
      if (focused instanceof HTMLElement) focused.focus();
    };
  }, []);

  // A plain string counts as an error with only a message, so the code below handles one form. The
  // general error text appears only when both `message` and `response` are missing.
  const record = typeof error === 'string' ? { message: error } : error;
  const { response, message, diagnostics } = errorTexts(record);
  return (
    <OverlayPanel local={local}>
      <SectionNotice
        ref={notice}
        role="alertdialog"
        aria-labelledby={id}
        tabIndex={-1}
        action={ownAction(record)}
        onDismiss={onDismiss}
      >
        <div id={id}>
          {response && (
            <Typography variant="h3" component="p" color="error">
              <FormattedMessage {...managedSectionMessages.error} /> {response}
            </Typography>
          )}
          <Typography variant="h5" component="p" color="error">
            {message ?? (!response && <FormattedMessage {...appCommonMessages.errorOccurred} />)}
          </Typography>
          {diagnostics.map((line, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: lines differ only in their position.
            <Diagnostics key={place}>{line}</Diagnostics>
          ))}
        </div>
      </SectionNotice>
    </OverlayPanel>
  );
}
