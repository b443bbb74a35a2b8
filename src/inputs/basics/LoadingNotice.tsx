/*
 * Shows a small spinner beside a loading text, in a `status` region that screen readers announce
 * without interrupting.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { appCommonMessages, Spinner } from '@/ui';

const Row = styled('div')({ display: 'flex', alignItems: 'center', gap: '0.75rem' });

export const LoadingNotice = () => (
  <Row role="status">
    <Spinner extraSmall />
    <FormattedMessage {...appCommonMessages.loadingDotDotDot} />
  </Row>
);
