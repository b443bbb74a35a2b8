import { styled } from '@mui/material/styles';
import { selectRouterPath, useAppSelector } from '@/core/store';
import { PageHeaderBar } from '@/shell/appBar';
import { BOTTOM_TAB_ROUTES, type BottomTab, Screen, sections } from '@/shell/frame';
import { Alert, appCommonMessages, Container } from '@/ui';

const Column = styled(Container.Basic)(({ theme }) => ({ marginBlock: theme.spacing(3) }));

/** Says why a screen is missing. The tab bar leads to the other screens. */
export function OfflineScreen() {
  // Outside the sections this is -1, with which the tab bar selects no tab.
  const tab = BOTTOM_TAB_ROUTES.indexOf(useAppSelector(selectRouterPath)) as BottomTab;
  const section = sections.find(({ value }) => value === tab);
  return (
    <Screen title={section?.label} tab={tab}>
      {section && <PageHeaderBar message={section.label} />}
      <main>
        <Column>
          <Alert severity="warning" message={appCommonMessages.networkError} />
        </Column>
      </main>
    </Screen>
  );
}

export default OfflineScreen;
