import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ExternalLink } from '@/ui';
import { linksMessages } from './linksMessages';

// An example address: a deployment brings its own.
const companyWebsite = 'https://www.solvanehealth.example';

const makeLegalLink = (path: string, text: MessageDescriptor) => () => (
  <ExternalLink href={companyWebsite + path}>
    <FormattedMessage {...text} />
  </ExternalLink>
);

/** What the province's edition collects, and why. */
export const CollectionNoticeLink = makeLegalLink(
  '/estrevale-collection-notice',
  linksMessages.collectionNotice,
);

/** The same for the other editions. */
export const Rudir19CollectionNoticeLink = makeLegalLink(
  '/rudir19-collection-notice',
  linksMessages.collectionNotice,
);
