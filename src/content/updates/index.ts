export { isPublishedToday } from './buildUpdateTabs';
export { UpdateFeedItemCard } from './UpdateFeedItemCard';
export { useUpdates } from './useUpdates';
