import { styled } from '@mui/material/styles';
import { use } from 'react';
import { selectNetworkConnected } from '@/core/appState';
import { selectRouterPath, useAppSelector } from '@/core/store';
import { PageHeaderBar } from '@/shell/appBar';
import { BOTTOM_TAB_ROUTES, type BottomTab, Screen, ScreenContext, sections } from '@/shell/frame';
import { Alert, Container } from '@/ui';
import { LateLoadingStatus } from './LateLoadingStatus';
import { loaderMessages } from './loaderMessages';

/** An error without an HTTP status, like that of a request that got no response. */
const noNetwork = { status: undefined };

/** Takes the place of a screen, or of a part of one, until its code has loaded. */
export function AwaitedScreen() {
  const isConnected = useAppSelector(selectNetworkConnected());
  const isPart = use(ScreenContext);
  if (isConnected) return <LateLoadingStatus name="screen" />;
  return isPart ? <LateLoadingStatus name="screen" error={noNetwork} /> : <OfflineScreen />;
}

const Column = styled(Container.Basic)(({ theme }) => ({ marginBlock: theme.spacing(3) }));

/** Says why the screen is missing, and leaves the tab bar for a way to another one. */
function OfflineScreen() {
  // Outside the sections this is -1, with which the tab bar selects no tab.
  const tab = BOTTOM_TAB_ROUTES.indexOf(useAppSelector(selectRouterPath)) as BottomTab;
  const section = sections.find(({ value }) => value === tab);
  return (
    <Screen title={section?.label} tab={tab}>
      {section && <PageHeaderBar message={section.label} />}
      <main>
        <Column>
          <Alert severity="warning" message={loaderMessages.networkError} />
        </Column>
      </main>
    </Screen>
  );
}
