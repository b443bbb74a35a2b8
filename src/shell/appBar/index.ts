export { AlertBanner } from './AlertBanner';
export { AppBar } from './AppBar';
export { DraftBadge } from './DraftBadge';
export { PageHeaderBar } from './PageHeaderBar';
export { SearchButton, type SearchType } from './SearchButton';
export { selectReadFeedItems } from './selectReadFeedItems';
