import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/state';
import { headerBarHeight } from '@/ui';
import { tabBarHeight } from './tabBarHeight';

const below = (top: string) => `calc(${top} - env(safe-area-inset-top))`;

/** As tall as the window below the strip that the app keeps free at the top. */
export const PageWrapper = styled('div')({
  height: below('100vh'),
  overflowY: 'hidden',
  // Without the bars that a phone's browser draws over the page.
  '@supports (height: 100dvh)': { height: below('100dvh') },
});

const Content = styled('div')({
  overflow: 'auto',
  '&:focus': { outline: 0 },
  // The focused control and its ring stay clear of the sticky header and of the bottom edge.
  // No specificity, so that screens with more bars can override it.
  '*:where(& main :focus)': { scrollMarginBlock: `${headerBarHeight + 8}px 8px` },
});

type Props = ComponentPropsWithRef<'div'> & {
  /** The screen has no tab bar. */
  hideOffset?: boolean;
};

/** Scrolls between the edges of the screen, so that nothing ever lies under the tab bar. */
export function ContentWrapper({ hideOffset, style, ...content }: Props) {
  const offset = tabBarHeight(useAppSelector(selectAppUpgrade));
  const height = `calc(100% - env(safe-area-inset-bottom) - ${hideOffset ? 0 : offset}px)`;
  return <Content data-screen-content {...content} style={{ height, ...style }} />;
}
