import type { IntlShape } from 'react-intl';
import type { Message } from './message';

/** For places that take nothing but text: titles, labels, options. */
export function formatMessageOrString(
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
  text: string | Message,
): string {
  return typeof text === 'string' ? text : String(formatMessage(text, text.values));
}
