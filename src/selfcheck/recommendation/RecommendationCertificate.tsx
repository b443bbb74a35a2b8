import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import type { FeedItem } from '@/feed';
import { recommendationCardMessages } from '@/shell/feedParts';
import { ShareableStatusFrame } from '../status';
import { RecommendationText } from './RecommendationText';

export const certificateId = 'recommendationCertificate';

/** Laid out as it will look, but nobody sees, hears or reaches it. */
const Backstage = styled('div')({
  position: 'fixed',
  top: 0,
  zIndex: -1000,
  opacity: 0,
  pointerEvents: 'none',
});

const AsOf = styled('p')(({ theme }) => ({ color: theme.palette.primary.main }));

type Props = { item: FeedItem; lastSelfCheck?: string };

/** The recommendation as a picture that can be saved. */
export function RecommendationCertificate({ item, lastSelfCheck }: Props) {
  const intl = useIntl();
  const dateTime =
    lastSelfCheck &&
    intl.formatDate(lastSelfCheck, { year: 'numeric', month: 'short', day: '2-digit' });
  return (
    <Backstage aria-hidden inert>
      <ShareableStatusFrame id={certificateId}>
        {dateTime && (
          <AsOf>{intl.formatMessage(recommendationCardMessages.asOfDateTime, { dateTime })}</AsOf>
        )}
        <RecommendationText item={item} />
      </ShareableStatusFrame>
    </Backstage>
  );
}
