export { MarkdownView } from './MarkdownView';
export { SmartLink } from './SmartLink';
