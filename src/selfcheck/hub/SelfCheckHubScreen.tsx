/*
 * Shows the hub screen with its alert banner and picks the hub that belongs to the configured
 * edition.
 */
import { runtimeConfig } from '@/core/settings';
import { AlertBanner } from '@/shell/appBar';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { useRestoreOnOpen } from '@/shell/remoteData';
import { CountryHub } from './CountryHub';
import { MakerHub } from './MakerHub';
import { ProvinceHub } from './ProvinceHub';

function EditionHub() {
  // Checked first, so this hub wins if both flags are set. With neither flag, the country's hub is
  // shown.
  if (runtimeConfig.isDoveruzUdu) return <MakerHub />;
  return runtimeConfig.isEVApp ? <ProvinceHub /> : <CountryHub />;
}

/** Links to all self-checks of the edition and shows their latest results. */
export function SelfCheckHubScreen() {
  useRestoreOnOpen();
  return (
    <Screen title={navigationMessages.selfCheck} tab={BottomTab.SelfCheck}>
      <AlertBanner />
      <EditionHub />
    </Screen>
  );
}

export default SelfCheckHubScreen;
