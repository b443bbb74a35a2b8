import { type ReactNode, useEffect, useReducer } from 'react';
import { Tab } from './Tab';
import { TabList } from './TabList';
import { TabPanel } from './TabPanel';
import { TabDispatchContext, TabStateContext, tabReducer } from './tabState';

type Props = { selectedTab?: number; children?: ReactNode };

const noIds: ReadonlyMap<number, string> = new Map();

function Tabs({ selectedTab, children }: Props) {
  const [state, dispatch] = useReducer(tabReducer, {
    selectedTab: selectedTab ?? 0,
    tabIds: noIds,
    panelIds: noIds,
  });

  // Applies `selectedTab` only when it changes, so that the user's own choice is kept in between.
  useEffect(() => {
    if (selectedTab !== undefined) dispatch({ type: 'setSelectedTab', payload: selectedTab });
  }, [selectedTab]);

  return (
    <TabStateContext value={state}>
      <TabDispatchContext value={dispatch}>{children}</TabDispatchContext>
    </TabStateContext>
  );
}

export const TabProvider = Object.assign(Tabs, { List: TabList, Tab, Panel: TabPanel });
