import { styled } from '@mui/material/styles';
import { useEffect, useMemo } from 'react';
import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { getProvincialLogo, getProvincialLogoTitle } from '../../../shell/branding';
import { selectProvince, selectProvinceIsApproved } from '../../../shell/state';
import { appLogger } from '../../../vocabulary';

const Picture = styled('img')(({ theme }) => ({
  display: 'block',
  boxSizing: 'border-box',
  maxWidth: '100%',
  maxHeight: 60,
  // The logos are drawn for a white ground.
  '&[src]': {
    marginBlock: theme.spacing(1),
    padding: theme.spacing(0.5, 2),
    borderRadius: theme.spacing(1),
    backgroundColor: theme.palette.common.white,
  },
}));

const logMissing = (error: unknown) =>
  appLogger.error(error, 'Error loading provincial bar logo: ');

function RegionLogo({ region }: { region: string }) {
  const intl = useIntl();
  const logo = getProvincialLogo(region);
  // Each call for a region without a title leaves a line in the log.
  const title = useMemo(() => getProvincialLogoTitle(intl, region), [intl, region]);
  useEffect(() => {
    if (!logo) logMissing(new Error(`No logo for ${region}`));
  }, [logo, region]);
  return <Picture src={logo} alt={title} onError={logMissing} />;
}

/** The logo of the region's government, where the region has content of its own. */
export function ProvincialBarLogo() {
  const region = useSelector(selectProvince);
  const isApproved = useSelector(selectProvinceIsApproved);
  return region && isApproved && <RegionLogo region={region} />;
}
