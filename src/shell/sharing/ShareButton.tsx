/*
 * Renders an icon button that shares one address through `useShare`. A fixed translated invitation
 * serves as the title and, as no description is passed, also as the start of the shared text.
 */
import { useIntl } from 'react-intl';
import type { AnalyticsEventName } from '@/core/analytics';
import { glyphs, IconButton } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { resourceSharingMessages } from './resourceSharingMessages';
import { useShare } from './useShare';

type Props = {
  shareURL: string;
  analyticsEvent?: AnalyticsEventName;
  analyticsPayload?: object;
  /** Shows a link icon and the label "Copy Link" instead of the share icon. */
  linkIcon?: boolean;
};

export function ShareButton({ shareURL, analyticsEvent, analyticsPayload, linkIcon }: Props) {
  const { formatMessage } = useIntl();
  // An omitted `analyticsEvent` arrives as undefined, so `useShare` falls back to its own default
  // event.
  const share = useShare(false, analyticsEvent);
  const title = formatMessage(resourceSharingMessages.readThisResource);
  const label = linkIcon ? resourceSharingMessages.copyLink : commonMessages.shareButton;
  return (
    <IconButton.Primary
      aria-label={formatMessage(label)}
      onClick={() => share(shareURL, title, analyticsPayload)}
    >
      <IconButton.PrimaryIcon icon={linkIcon ? glyphs.link : glyphs.share} />
    </IconButton.Primary>
  );
}
