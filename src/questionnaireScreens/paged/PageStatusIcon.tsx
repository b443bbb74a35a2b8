/*
 * Shows the state of a page as a tick or a dot, each with a translated name, because shape and
 * colour alone tell a screen reader nothing.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { glyphs, InheritColourIcon, markInForcedColours } from '@/ui';
import { pagedMessages } from './pagedMessages';

export type PageStatus = 'complete' | 'incomplete';

const Tick = styled(InheritColourIcon)(({ theme }) => ({
  color: theme['icon-default-blue-colour'],
}));

/**
 * Sized in em, so the dot grows with the text around it.
 */
const SmallCircle = styled('span')(({ theme }) => ({
  display: 'inline-block',
  flexShrink: 0,
  width: '0.6em',
  height: '0.6em',
  borderRadius: '50%',
  backgroundColor: theme['error-validation-text-colour'],
  ...markInForcedColours,
}));

export function PageStatusIcon({ status }: { status: PageStatus }) {
  // The status doubles as the message key, so each `PageStatus` needs an entry of the same name in
  // `pagedMessages`.
  const title = useIntl().formatMessage(pagedMessages[status]);
  return status === 'complete' ? (
    <Tick icon={glyphs.check} title={title} />
  ) : (
    <SmallCircle role="img" aria-label={title} title={title} />
  );
}
