import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { Link } from 'react-router';

/** A message whose `<link>` leads to a screen of the app. */
export function LinkedText({ text, to }: { text: MessageDescriptor; to: string }) {
  return <FormattedMessage {...text} values={{ link: (label) => <Link to={to}>{label}</Link> }} />;
}
