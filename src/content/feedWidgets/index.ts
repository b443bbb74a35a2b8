export { AdaptiveTab, FeedTab } from './AdaptiveTab';
export { checkStaleContent } from './checkStaleContent';
export { FeedTabsBar } from './FeedTabsBar';
export { LimitedList } from './LimitedList';
