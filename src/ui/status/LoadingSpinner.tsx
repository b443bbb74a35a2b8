import { useIntl } from 'react-intl';
import { Spinner } from '../layout/Spinner';
import { appCommonMessages } from '../messages/appCommonMessages';

/** The spinner, with its meaning in words for screen readers. */
export function LoadingSpinner() {
  const { formatMessage } = useIntl();
  const label = formatMessage(appCommonMessages.loadingDotDotDot);
  return <Spinner role="img" aria-hidden={false} aria-label={label} />;
}
