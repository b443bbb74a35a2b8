import { useIntl } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { AlertBanner } from '@/shell/appBar';
import { getPageTitle } from '@/shell/branding';
import { BottomNavigation, BottomTab } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { PageTitle } from '@/ui';
import { CountryHub } from './CountryHub';
import { MakerHub } from './MakerHub';
import { ProvinceHub } from './ProvinceHub';

function EditionHub() {
  if (runtimeConfig.isDoveruzUdu) return <MakerHub />;
  return runtimeConfig.isEVApp ? <ProvinceHub /> : <CountryHub />;
}

/** Leads to every check of the edition and shows what the last ones said. */
export function SelfCheckHubScreen() {
  const intl = useIntl();
  return (
    <BottomNavigation.PageWrapper>
      <PageTitle title={getPageTitle(intl, navigationMessages.selfCheck)} />
      <BottomNavigation.ContentWrapper>
        <AlertBanner />
        <EditionHub />
      </BottomNavigation.ContentWrapper>
      <BottomNavigation.Component value={BottomTab.SelfCheck} />
    </BottomNavigation.PageWrapper>
  );
}

export default SelfCheckHubScreen;
