/*
 * Picks one logo for the footer: the company's if isDoveruzUdu is set, or else one for the user's
 * province or the edition's region.
 */
import { styled } from '@mui/material/styles';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { getProvincialLogo } from '@/shell/branding';
import { selectProvince, selectProvinceIsApproved } from '@/state';
import companyLogo from './pictures/footer/company.svg?no-inline';
import countryLogo from './pictures/footer/country.svg?no-inline';
import provinceLogo from './pictures/footer/province.svg?no-inline';

const Logo = styled('img')({ height: 'auto' });

/** The logo of the user's region or of the edition, in the footer of a shared image. */
export function StatusCardFooterLogo() {
  const province = useAppSelector(selectProvince);
  const isApproved = useAppSelector(selectProvinceIsApproved);
  // The selectors come before this return because hooks must run in the same order on every
  // render.
  if (runtimeConfig.isDoveruzUdu) return <Logo src={companyLogo} alt="" width="30%" />;

  const editionRegion = runtimeConfig.isEVApp ? 'VM-EV' : 'VM';
  // A province that is not approved is ignored, so in the EV edition the result is VM-EV and
  // provinceLogo. A region without a logo gets countryLogo.
  const region = (isApproved && province) || editionRegion;
  const regionLogo = region === 'VM-EV' ? provinceLogo : getProvincialLogo(region);
  return <Logo src={regionLogo ?? countryLogo} alt="" width="50%" />;
}
