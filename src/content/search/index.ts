export { SearchField } from './SearchField';
export { SearchResultHeading } from './SearchResultHeading';
export { searchMessages } from './searchMessages';
