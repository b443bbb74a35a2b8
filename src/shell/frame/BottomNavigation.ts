import { ContentWrapper, PageWrapper } from './pageFrame';
import { TabBar } from './TabBar';

/** The parts that frame a screen: a page wrapper around the content wrapper and the tab bar. */
export const BottomNavigation = { PageWrapper, ContentWrapper, Component: TabBar };
