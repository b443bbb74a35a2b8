import { type ReactNode, useReducer, useState } from 'react';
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
  // Done while rendering, because after an effect the page would first show no panel.
  const [applied, setApplied] = useState(selectedTab);
  if (selectedTab !== applied) {
    setApplied(selectedTab);
    if (selectedTab !== undefined) dispatch({ type: 'setSelectedTab', payload: selectedTab });
  }

  return (
    <TabStateContext value={state}>
      <TabDispatchContext value={dispatch}>{children}</TabDispatchContext>
    </TabStateContext>
  );
}

export const TabProvider = Object.assign(Tabs, { List: TabList, Tab, Panel: TabPanel });
