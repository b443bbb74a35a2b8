export { AlertBanner } from './AlertBanner';
export { AppBar } from './AppBar';
export { DraftBadge } from './DraftBadge';
export { PageHeaderBar } from './PageHeaderBar';
export { SearchButton, type SearchType } from './SearchButton';
export { searchButtonMessages } from './searchButtonMessages';
export { selectReadFeedItems } from './selectReadFeedItems';
