/*
 * Takes its text as children instead of a `text` prop.
 */
import { KitText } from './KitText';
import type { TextOrMessage } from './message';

export const MessageOrText = ({ children }: { children?: TextOrMessage }) => (
  <KitText text={children} />
);
