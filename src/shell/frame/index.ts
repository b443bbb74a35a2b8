export { BottomNavigation } from './BottomNavigation';
export { BOTTOM_TAB_ROUTES, BottomTab } from './bottomTab';
export { NotFoundNotice, NotFoundPage } from './NotFoundPage';
export { Screen } from './Screen';
export { useHistoryNavigation } from './useHistoryNavigation';
