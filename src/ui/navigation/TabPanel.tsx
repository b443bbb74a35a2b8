/*
 * Shows its children only while its index is that of the shown tab. It registers its element id
 * under that index, so that the tab can point to it, and takes its label from the tab's id.
 * `index` must therefore match the tab's position in the list.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useId, useLayoutEffect } from 'react';
import { headerBarHeight } from '../layout/headerBarHeight';
import { useTabDispatch, useTabState } from './tabState';

const tabListHeight = 65;

const Root = styled('div')({
  scrollMarginTop: tabListHeight + headerBarHeight,
  '&:focus': { outline: 'none' },
});

/** Hidden panels stay on the page, with whatever was entered in them. */
export function TabPanel({ index, children }: { index: number; children?: ReactNode }) {
  const { shownTab, tabIds } = useTabState();
  const dispatch = useTabDispatch();
  const id = `panels${useId()}`;

  // The cleanup removes the id from the old index when `index` changes or the panel unmounts.
  useLayoutEffect(() => {
    dispatch({ type: 'setPanelIds', payload: { index, id } });
    return () => dispatch({ type: 'setPanelIds', payload: { index } });
  }, [dispatch, index, id]);

  return (
    <Root
      role="tabpanel"
      id={id}
      aria-labelledby={tabIds.get(index)}
      tabIndex={0}
      hidden={index !== shownTab}
    >
      {children}
    </Root>
  );
}
