export { BottomNavigation } from './BottomNavigation';
export { BOTTOM_TAB_ROUTES, BottomTab } from './bottomTab';
export { NotFoundNotice, NotFoundPage } from './NotFoundPage';
export { Screen, ScreenContext } from './Screen';
export { sections } from './sections';
export { StatusPlaceProvider, useStatusPlace } from './statusPlace';
export { belowContent } from './tabBarHeight';
export { useHistoryNavigation } from './useHistoryNavigation';
