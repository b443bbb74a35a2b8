/*
 * Renders the centred logo that heads the sign-in pages, with the translated app name as its
 * alternative text; a media query removes it below the tablet width, so it takes no space there.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { appCommonMessages, media } from '@/ui';
import { LogoPicture, makerLogo } from '../branding';

const Banner = styled('div')(({ theme }) => ({
  marginTop: theme.spacing(2),
  textAlign: 'center',
  [`@media ${media['below-tablet-screen']}`]: { display: 'none' },
}));

export function LogoBanner({ className = '' }: { className?: string }) {
  const { formatMessage } = useIntl();
  return (
    <Banner className={`logoBanner hidden-xs ${className}`}>
      <LogoPicture src={makerLogo} alt={formatMessage(appCommonMessages.appName)} height={45} />
    </Banner>
  );
}
