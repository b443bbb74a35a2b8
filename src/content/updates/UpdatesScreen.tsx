import { useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/selfcheck/status';
import { AlertBanner } from '@/shell/appBar';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { LegacyUpdatesLayout } from './LegacyUpdatesLayout';
import { NewUpdatesLayout } from './NewUpdatesLayout';

/** The news of the health authorities from the last month. */
export function UpdatesScreen() {
  const isUpgraded = useAppSelector(selectAppUpgrade);
  return (
    <Screen title={navigationMessages.updates} tab={BottomTab.Updates}>
      <AlertBanner />
      {isUpgraded ? <NewUpdatesLayout /> : <LegacyUpdatesLayout />}
    </Screen>
  );
}

export default UpdatesScreen;
