import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { BsStyleButton } from '../buttons/BsStyleButton';
import { managedSectionMessages } from './managedSectionMessages';
import type { SectionError } from './sectionError';

const Box = styled('div')(({ theme }) => ({
  boxSizing: 'border-box',
  width: '100%',
  padding: theme.spacing(3, 2),
  borderRadius: 8,
  backgroundColor: theme.palette.background.paper,
  boxShadow: theme.shadows[2],
  textAlign: 'center',
  overflowWrap: 'anywhere',
  '&:focus': { outline: 'none' },
  // The theme's font sizes for headings are too large for a notice.
  '& .MuiTypography-h3': { marginBottom: theme.spacing(1), fontSize: '1.5rem' },
  '& .MuiTypography-h5': { marginBottom: theme.spacing(0.5), fontSize: '1.125rem' },
}));

const Buttons = styled('div')(({ theme }) => ({
  display: 'flex',
  flexFlow: 'row wrap',
  justifyContent: 'center',
  gap: theme.spacing(2),
  marginTop: theme.spacing(3),
}));

type Props = ComponentPropsWithRef<'div'> & {
  /** A link to show instead of the button that reloads the page. */
  action?: SectionError['action'];
  onDismiss: () => void;
};

/** A message with a button to dismiss it, and one to reload the page or follow `action`. */
export function SectionNotice({ action, onDismiss, children, ...box }: Props) {
  const act = () => (action ? window.location.assign(action.url) : window.location.reload());
  return (
    <Box {...box}>
      {children}
      <Buttons>
        <BsStyleButton data-qa-id="dismiss-button" onClick={onDismiss}>
          <FormattedMessage {...managedSectionMessages.dismiss} />
        </BsStyleButton>
        <BsStyleButton bsStyle="primary" onClick={act}>
          {action ? action.text : <FormattedMessage {...managedSectionMessages.refresh} />}
        </BsStyleButton>
      </Buttons>
    </Box>
  );
}
