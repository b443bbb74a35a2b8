import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/state';
import { belowHeader } from '@/ui';
import { tabBarHeight } from './tabBarHeight';

const below = (top: string) => `calc(${top} - env(safe-area-inset-top))`;

/** Fills the height of the window below the safe area at the top. */
export const PageWrapper = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  height: below('100vh'),
  overflowY: 'hidden',
  // `dvh` leaves out the browser bars that cover the page on phones.
  '@supports (height: 100dvh)': { height: below('100dvh') },
  // Paper does not scroll, so it gets the whole content, without the tab bar and error messages.
  // `!important`, because `ContentWrapper` sets its height in `style`.
  '@media print': {
    '&, & > [data-screen-content]': {
      display: 'block',
      height: 'auto!important',
      overflow: 'visible',
    },
    '& > :not([data-screen-content])': { display: 'none' },
  },
});

const Content = styled('div')({
  overflow: 'auto',
  '&:focus': { outline: 0 },
  // Keeps a focused control and its ring clear of the sticky header and of the bottom edge.
  // `:where` has no specificity, so that screens with more bars can override the margins.
  '*:where(& main :focus)': { scrollMarginBlock: `calc(${belowHeader} + 8px) 8px` },
});

type Props = ComponentPropsWithRef<'div'> & {
  /** Reserves no height for a tab bar. */
  hideOffset?: boolean;
};

/** The scroll container of a screen. It ends above the tab bar, which therefore covers nothing. */
export function ContentWrapper({ hideOffset, style, ...content }: Props) {
  const offset = tabBarHeight(useAppSelector(selectAppUpgrade));
  const height = `calc(100% - env(safe-area-inset-bottom) - ${hideOffset ? 0 : offset}px)`;
  return <Content data-screen-content {...content} style={{ height, ...style }} />;
}
