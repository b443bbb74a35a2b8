export { BottomNavigation } from './BottomNavigation';
export { BOTTOM_TAB_ROUTES, BottomTab } from './bottomTab';
export { NotFoundPage } from './NotFoundPage';
export { Screen } from './Screen';
export { useHistoryNavigation } from './useHistoryNavigation';
