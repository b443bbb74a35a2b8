import { ContentWrapper, PageWrapper } from './pageFrame';
import { TabBar } from './TabBar';

/** The frame of a screen: the content in its wrapper, and then the tab bar where there is one. */
export const BottomNavigation = { PageWrapper, ContentWrapper, Component: TabBar };
