import Typography from '@mui/material/Typography';
import { FormattedMessage, useIntl } from 'react-intl';
import { Spinner } from '../layout/Spinner';
import { appCommonMessages } from '../messages/appCommonMessages';
import { managedSectionMessages } from './managedSectionMessages';
import { OverlayPanel } from './OverlayPanel';
import { SectionButtons } from './SectionButtons';

type Props = { isOverdue: boolean; local?: boolean; onDismiss: () => void };

export function SectionLoadingPanel({ isOverdue, local, onDismiss }: Props) {
  const { formatMessage } = useIntl();
  return (
    <OverlayPanel local={local} data-qa-id="section-loading">
      <Spinner
        role="img"
        aria-hidden={false}
        aria-label={formatMessage(appCommonMessages.loadingDotDotDot)}
      />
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
