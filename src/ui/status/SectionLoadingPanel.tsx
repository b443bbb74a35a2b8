/*
 * Covers a section with a spinner while it loads, and adds a notice below the spinner once the
 * caller says that loading is overdue. It has no timer of its own.
 */
import Typography from '@mui/material/Typography';
import { FormattedMessage } from 'react-intl';
import { LoadingSpinner } from './LoadingSpinner';
import { managedSectionMessages } from './managedSectionMessages';
import { OverlayPanel } from './OverlayPanel';
import { SectionNotice } from './SectionNotice';

type Props = { isOverdue: boolean; local?: boolean; onDismiss: () => void };

/**
 * The notice is mounted only when `isOverdue` turns true, and its `alert` role makes screen
 * readers announce it then.
 */
export const SectionLoadingPanel = ({ isOverdue, local, onDismiss }: Props) => (
  <OverlayPanel local={local} data-qa-id="section-loading">
    <LoadingSpinner />
    {isOverdue && (
      <SectionNotice role="alert" onDismiss={onDismiss}>
        <Typography variant="h5" component="p" color="error">
          <FormattedMessage {...managedSectionMessages.takesLong} />
        </Typography>
        <Typography variant="h5" component="p" color="error">
          <FormattedMessage {...managedSectionMessages.tryRefreshing} />
        </Typography>
      </SectionNotice>
    )}
  </OverlayPanel>
);
