/*
 * Renders the row of tabs, moves the selection by keyboard and draws a line under the shown tab.
 * Each tab gets its index from its position here and registers its element id in the shared tab
 * state under that index. Through that id the list finds the tab again, to measure it and to
 * handle keys. A key press only clicks the target tab, which then takes the focus and changes the
 * selection itself.
 */
import { styled } from '@mui/material/styles';
import {
  Children,
  isValidElement,
  type KeyboardEvent,
  type ReactNode,
  useLayoutEffect,
  useState,
} from 'react';
import { inForcedColours } from '../theme/forcedColours';
import { useDirection } from '../theme/useDirection';
import { TabIndexContext } from './Tab';
import { useTabState } from './tabState';

/**
 * `position: relative` makes the row the offset parent of the tabs, so their `offsetLeft` counts
 * from the row, as does the indicator's `left`.
 */
const Row = styled('div')(({ theme }) => ({
  position: 'relative',
  display: 'grid',
  gridAutoColumns: '1fr',
  gridAutoFlow: 'column',
  overflowX: 'auto',
  borderBottom: `2px solid ${theme.palette.grey[400]}`,
}));

const Indicator = styled('span')<{ $jumps?: boolean }>(({ theme, $jumps }) => ({
  position: 'absolute',
  bottom: 0,
  borderBottom: `2px solid ${theme.palette.grey[800]}`,
  [inForcedColours]: { borderBottom: '6px solid Highlight' },
  transition: $jumps ? 'none' : 'left 0.2s ease, width 0.2s ease',
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
}));

/** Scrolls the list sideways until the tab is visible. `scrollIntoView` would also move the page. */
function showTab({ parentElement: list, offsetLeft: start, offsetWidth }: HTMLElement) {
  if (!list) return;
  const end = start + offsetWidth;
  // With a visible width of 300 and no scrolling yet, a tab from 250 to 350 ends 50 too far right,
  // so `scrollLeft` becomes 50.
  if (start < list.scrollLeft) list.scrollLeft = start;
  else if (end > list.scrollLeft + list.clientWidth) list.scrollLeft = end - list.clientWidth;
}

type Props = {
  children?: ReactNode;
  'aria-label'?: string;
  reducedAnimation?: boolean;
  id?: string;
};

export function TabList({ children, 'aria-label': label, reducedAnimation, id }: Props) {
  // `toArray` drops null and false children, so a tab left out by a condition takes no index.
  const tabs = Children.toArray(children);
  const { shownTab, tabIds } = useTabState();
  const isRtl = useDirection() === 'rtl';
  const [bar, setBar] = useState<{ left: number; width: number }>();

  const shownId = tabIds.get(shownTab);
  useLayoutEffect(() => {
    const tab = shownId && document.getElementById(shownId);
    if (!tab) return;
    // The observer calls back once at the start, and whenever the width of the tab changes.
    const observer = new ResizeObserver(() => {
      setBar({ left: tab.offsetLeft, width: tab.offsetWidth });
      showTab(tab);
    });
    observer.observe(tab);
    return () => observer.disconnect();
  }, [shownId]);

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (tabs.length === 0) return null;

  const last = tabs.length - 1;
  // Clamped, not wrapped: on the last of three tabs, `next` is min(3, 2) = 2.
  const previous = Math.max(shownTab - 1, 0);
  const next = Math.min(shownTab + 1, last);
  const targets: Record<string, number> = {
    Home: 0,
    End: last,
    ArrowUp: previous,
    ArrowDown: next,
    ArrowLeft: isRtl ? next : previous,
    ArrowRight: isRtl ? previous : next,
  };

  const choose = (event: KeyboardEvent) => {
    const target = targets[event.key];
    // Alt and an arrow key navigate in the browser's history.
    if (target === undefined || event.altKey || event.metaKey || event.ctrlKey) return;
    event.preventDefault();
    document.getElementById(tabIds.get(target) ?? '')?.click();
  };

  return (
    <Row role="tablist" aria-label={label} id={id} onKeyDown={choose}>
      {tabs.map((tab, index) => (
        <TabIndexContext key={isValidElement(tab) ? tab.key : index} value={index}>
          {tab}
        </TabIndexContext>
      ))}
      {bar && <Indicator $jumps={reducedAnimation} style={bar} />}
    </Row>
  );
}
