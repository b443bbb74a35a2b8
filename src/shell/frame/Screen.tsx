import { type ComponentPropsWithRef, createContext } from 'react';
import { useIntl } from 'react-intl';
import { type Message, PageTitle } from '@/ui';
import { getPageTitle } from '../branding';
import { BottomNavigation } from './BottomNavigation';
import type { BottomTab } from './bottomTab';
import { StatusPlace } from './statusPlace';

const { PageWrapper, ContentWrapper, Component: TabBar } = BottomNavigation;

type Props = Omit<ComponentPropsWithRef<'div'>, 'title'> & {
  /** Names the screen in the document's title, before the app's name. */
  title?: string | Message;
  /** The document's whole title, for a screen that leaves the app's name out. */
  documentTitle?: string;
  /** The selected tab. A screen without one has no tab bar. */
  tab?: BottomTab;
};

/** Whether a component is inside a `Screen`. */
export const ScreenContext = createContext(false);

/**
 * The frame of every screen: document title, scrolling content and tab bar. The children bring
 * their own header and `main`. All other props, `ref` included, go to the element that scrolls.
 */
export function Screen({ title, documentTitle, tab, ...content }: Props) {
  const intl = useIntl();
  const hasTabBar = tab !== undefined;
  return (
    <PageWrapper>
      <PageTitle title={documentTitle ?? (title && getPageTitle(intl, title))} />
      <ScreenContext value>
        <ContentWrapper hideOffset={!hasTabBar} {...content} />
      </ScreenContext>
      <StatusPlace />
      {hasTabBar && <TabBar value={tab} />}
    </PageWrapper>
  );
}
