import type { IntlShape } from 'react-intl';
import type { Message } from './message';

/** Returns a string, for props that accept no other nodes, such as titles, labels and options. */
export function formatMessageOrString(
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
  text: string | Message,
): string {
  return typeof text === 'string' ? text : String(formatMessage(text, text.values));
}
