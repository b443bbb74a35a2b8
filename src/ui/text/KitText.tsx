import { FormattedMessage } from 'react-intl';
import { isIntlMessage, type TextOrMessage } from './message';

/** Every text of the kit is shown through this, so that each may also be a message. */
export function KitText({ text }: { text?: TextOrMessage }) {
  return isIntlMessage(text) ? <FormattedMessage {...text} /> : text;
}
