import { styled } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import { useIntl } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { selectProvince, selectProvinceIsApproved } from '@/state';
import { groundInForcedColours } from '@/ui';
import { getAppTitle } from './getPageTitle';
import companyLogo from './pictures/headers/company.svg?no-inline';
import provinceLogo from './pictures/headers/province.svg?no-inline';
import { useOrganizationLogo } from './useOrganizationLogo';

// URLs of the logos, in files named by region code. "VM.svg" is the country's logo.
const countryLogos = import.meta.glob<string>('./pictures/headers/VM*.svg', {
  eager: true,
  query: '?no-inline',
  import: 'default',
});

const countryLogo = (region: string) => countryLogos[`./pictures/headers/${region}.svg`];

const Picture = styled('img')(({ theme }) => ({
  display: 'block',
  maxWidth: '100%',
  marginInlineStart: theme.spacing(2),
  // A toolbar has padding of its own, so the logo needs no margin there.
  '.MuiToolbar-root &': { marginInlineStart: 0 },
  ...groundInForcedColours(theme.palette.primary.main),
}));

type LogoProps = { src?: string; maxHeight: number };

function Logo({ src, maxHeight }: LogoProps) {
  const intl = useIntl();
  return <Picture src={src} alt={getAppTitle(intl)} style={{ maxHeight }} />;
}

function CountryLogo() {
  const region = useAppSelector(selectProvince);
  const isApproved = useAppSelector(selectProvinceIsApproved);
  const isNarrow = useMediaQuery('(max-width: 414px)');
  const regionLogo = region && isApproved && !isNarrow ? countryLogo(region) : undefined;
  return <Logo src={regionLogo ?? countryLogo('VM')} maxHeight={48} />;
}

const OrganizationLogo = () => <Logo src={useOrganizationLogo() ?? companyLogo} maxHeight={28} />;

/** The logo of the user's organisation or region, or else that of the edition. */
export function HeaderBarLogo() {
  if (runtimeConfig.isVelmoraApp) return <CountryLogo />;
  if (runtimeConfig.isEVApp) return <Logo src={provinceLogo} maxHeight={48} />;
  if (runtimeConfig.isDoveruzUdu) return <OrganizationLogo />;
  return <Logo src={companyLogo} maxHeight={28} />;
}
