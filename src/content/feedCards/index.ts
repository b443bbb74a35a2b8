export { FeedCard } from './FeedCard';
export { FeedCardBody } from './FeedCardBody';
export { FeedCardMedia } from './FeedCardMedia';
export { FeedLinkIcon } from './FeedLinkIcon';
export { FeedPriorityIcon } from './FeedPriorityIcon';
export { type FeedStatus, FeedStatusIcon } from './FeedStatusIcon';
export { isHttpUrl } from './isHttpUrl';
