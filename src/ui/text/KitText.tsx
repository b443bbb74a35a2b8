import { FormattedMessage } from 'react-intl';
import { keepTermsWhole } from '@/core/language';
import { isIntlMessage, type TextOrMessage } from './message';

/** Renders a message or any other node. All components of `src/ui` render their texts with it. */
export function KitText({ text }: { text?: TextOrMessage }) {
  return isIntlMessage(text) ? <FormattedMessage {...text} /> : keepTermsWhole(text);
}
