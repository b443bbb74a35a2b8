import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import type { FeedItem } from '@/feed';
import { recommendationCardMessages } from '@/shell/feedParts';
import { Backstage, ShareableStatusFrame } from '../status';
import { RecommendationText } from './RecommendationText';

export const certificateId = 'recommendationCertificate';

const AsOf = styled('p')(({ theme }) => ({ color: theme.palette.primary.main }));

type Props = { item: FeedItem; lastSelfCheck?: string };

/** An invisible element that is saved as an image of the recommendation. */
export function RecommendationCertificate({ item, lastSelfCheck }: Props) {
  const intl = useIntl();
  const dateTime =
    lastSelfCheck &&
    intl.formatDate(lastSelfCheck, { year: 'numeric', month: 'short', day: '2-digit' });
  return (
    <Backstage>
      <ShareableStatusFrame id={certificateId}>
        {dateTime && (
          <AsOf>{intl.formatMessage(recommendationCardMessages.asOfDateTime, { dateTime })}</AsOf>
        )}
        <RecommendationText item={item} />
      </ShareableStatusFrame>
    </Backstage>
  );
}
