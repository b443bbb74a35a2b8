import { createContext, type Dispatch, use } from 'react';

type Ids = ReadonlyMap<number, string>;

type TabState = {
  /** Index of the tab that was selected last. It may no longer exist; see `shownTab`. */
  selectedTab: number;
  /** Element ids by tab index, with which tabs and panels refer to each other. */
  tabIds: Ids;
  panelIds: Ids;
};

/** The element id of the tab or panel at `index`. Without `id`, the stored id is removed. */
type Place = { index: number; id?: string };

type TabAction =
  | { type: 'setSelectedTab'; payload: number }
  | { type: 'setTabIds'; payload: Place }
  | { type: 'setPanelIds'; payload: Place };

function withPlace(ids: Ids, { index, id }: Place): Ids {
  const others = [...ids].filter(([place]) => place !== index);
  return new Map(id ? [...others, [index, id]] : others);
}

export function tabReducer(state: TabState, { type, payload }: TabAction): TabState {
  switch (type) {
    case 'setSelectedTab':
      return { ...state, selectedTab: payload };
    case 'setTabIds':
      return { ...state, tabIds: withPlace(state.tabIds, payload) };
    case 'setPanelIds':
      return { ...state, panelIds: withPlace(state.panelIds, payload) };
  }
}

export const TabStateContext = createContext<TabState | null>(null);
export const TabDispatchContext = createContext<Dispatch<TabAction> | null>(null);

export function useTabState() {
  const state = use(TabStateContext);
  if (!state) throw new Error('useTabState must be used within a TabProvider');
  const { selectedTab, tabIds } = state;
  const exists = tabIds.has(selectedTab) || tabIds.size === 0;
  return { ...state, shownTab: exists ? selectedTab : tabIds.size - 1 };
}

export function useTabDispatch() {
  const dispatch = use(TabDispatchContext);
  if (!dispatch) throw new Error('useTabDispatch must be used within a TabProvider');
  return dispatch;
}
