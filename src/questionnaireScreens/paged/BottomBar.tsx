import Box from '@mui/material/Box';
import { styled } from '@mui/material/styles';
import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { statusHeight } from '@/ui';
import { inHighWindow } from '../topNav/highWindow';
import { submitFooterHeight } from './submitFooterHeight';

const Bar = styled('footer')(({ theme }) => ({
  insetInline: 0,
  bottom: `var(${statusHeight}, 0px)`,
  zIndex: theme.zIndex.appBar,
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.spacing(2),
  padding: theme.spacing(1.5, 2),
  paddingBottom: `calc(${theme.spacing(1.5)} + env(safe-area-inset-bottom))`,
  backgroundColor: theme.palette.background.paper,
  boxShadow: theme.shadows[8],
  // With large text, the button moves below the instructions. Beside it they would become a column
  // that covers the questions.
  '& > *': { flex: '1 1 10rem', maxWidth: 'max-content', marginBlock: 0 },
  '& > button': { flex: 'none' },
}));

/**
 * The bar appears when the last required question is answered. Scrolls the focused field into view
 * if the bar covers that field.
 */
function uncoverFocus(bar: HTMLElement | null) {
  const field = document.activeElement;
  if (!bar || !field?.matches('input, select, textarea, [contenteditable]')) return;
  if (field.getBoundingClientRect().bottom > bar.getBoundingClientRect().top) {
    field.scrollIntoView({ block: 'nearest' });
  }
}

/** What `topNav` covers together with the header above it, in px. */
const lowerEdge = (topNav: HTMLElement) =>
  Number.parseFloat(getComputedStyle(topNav).top) + topNav.offsetHeight;

type Props = {
  /** The bars at the top of the window. */
  topNav: RefObject<HTMLElement | null>;
  children: ReactNode;
};

/**
 * A bar that stays at the bottom of the window if all bars together leave at least half of the
 * window to the questions. Otherwise the bar is at the end of the page.
 */
export function BottomBar({ topNav, children }: Props) {
  const ownBar = useRef<HTMLElement>(null);
  const [barsHeight, setBarsHeight] = useState<number>();
  const isMeasured = barsHeight !== undefined;

  useLayoutEffect(() => {
    const [top, bottom] = [topNav.current, ownBar.current];
    if (!top || !bottom) return;
    const measure = () => setBarsHeight(lowerEdge(top) + bottom.offsetHeight);
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(top);
    observer.observe(bottom);
    return () => observer.disconnect();
  }, [topNav]);

  useLayoutEffect(() => {
    if (isMeasured) uncoverFocus(ownBar.current);
  }, [isMeasured]);

  const atTheBottom = isMeasured && {
    [`${inHighWindow} and (min-height: ${2 * barsHeight}px)`]: {
      // The padding keeps the bar from covering the end of the page.
      paddingTop: submitFooterHeight,
      '& > footer': { position: 'fixed' },
    },
  };
  return (
    <Box sx={[atTheBottom]}>
      <Bar ref={ownBar}>{children}</Bar>
    </Box>
  );
}
