import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { getProvincialLogo, getProvincialLogoTitle } from '@/shell/branding';
import { selectProvince, selectProvinceIsApproved } from '@/state';
import { appLogger } from '@/vocabulary';

const Picture = styled('img')(({ theme }) => ({
  display: 'block',
  boxSizing: 'border-box',
  maxWidth: '100%',
  maxHeight: 60,
  marginBlock: theme.spacing(1),
  padding: theme.spacing(0.5, 2),
  borderRadius: theme.spacing(1),
  // The logos are made for a white background.
  backgroundColor: theme.palette.common.white,
  forcedColorAdjust: 'none',
}));

/**
 * The logo of the region's government. Regions without a logo or without approved content have
 * none.
 */
export function ProvincialBarLogo() {
  const intl = useIntl();
  const region = useAppSelector(selectProvince);
  const isApproved = useAppSelector(selectProvinceIsApproved);
  const logo = region && isApproved && getProvincialLogo(region);
  if (!logo) return null;
  return (
    <Picture
      src={logo}
      alt={getProvincialLogoTitle(intl, region)}
      onError={() => appLogger.error(`Error loading provincial bar logo: ${logo}`)}
    />
  );
}
