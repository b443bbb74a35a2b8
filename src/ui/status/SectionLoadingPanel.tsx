import Typography from '@mui/material/Typography';
import { FormattedMessage } from 'react-intl';
import { LoadingSpinner } from './LoadingSpinner';
import { managedSectionMessages } from './managedSectionMessages';
import { OverlayPanel } from './OverlayPanel';
import { SectionButtons } from './SectionButtons';

type Props = { isOverdue: boolean; local?: boolean; onDismiss: () => void };

export function SectionLoadingPanel({ isOverdue, local, onDismiss }: Props) {
  return (
    <OverlayPanel local={local} data-qa-id="section-loading">
      <LoadingSpinner />
      {isOverdue && (
        <>
          <div role="alert">
            <Typography variant="h5" component="p" color="error">
              <FormattedMessage {...managedSectionMessages.takesLong} />
            </Typography>
            <Typography variant="h5" component="p" color="error" gutterBottom>
              <FormattedMessage {...managedSectionMessages.tryRefreshing} />
            </Typography>
          </div>
          <SectionButtons onDismiss={onDismiss} />
        </>
      )}
    </OverlayPanel>
  );
}
