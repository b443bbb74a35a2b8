/*
 * Formats a message with its own values, and returns any other node unchanged.
 */
import type { ReactNode } from 'react';
import type { IntlShape } from 'react-intl';
import { isIntlMessage, type TextOrMessage } from './message';

export function formatIfMessage(
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
  text: TextOrMessage,
): ReactNode {
  return isIntlMessage(text) ? formatMessage(text, text.values) : text;
}
