import { FormattedMessage } from 'react-intl';
import { isIntlMessage, type TextOrMessage } from './message';

/** Renders a message or any other node. The kit renders all its texts with this component. */
export function KitText({ text }: { text?: TextOrMessage }) {
  return isIntlMessage(text) ? <FormattedMessage {...text} /> : text;
}
