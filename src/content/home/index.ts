export { homeMessages } from './homeMessages';
