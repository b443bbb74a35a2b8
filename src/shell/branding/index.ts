export { editionTheme } from '../../ui';
export { getAppTitle, getPageTitle } from './getPageTitle';
