/*
 * Renders the recommendation a second time, outside the visible page, as the source of a
 * downloadable picture. `ShareRecommendation` mounts it and passes `certificateId` to the function
 * that saves the picture, so the element has to be mounted before a download starts.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import type { FeedItem } from '@/feed';
import { recommendationCardMessages } from '@/shell/feedParts';
import { Backstage, ShareableStatusFrame } from '../status';
import { RecommendationText } from './RecommendationText';

export const certificateId = 'recommendationCertificate';

const AsOf = styled('p')(({ theme }) => ({ color: theme.palette.primary.main }));

type Props = { item: FeedItem; checkedAt?: string };

/** An invisible element that is saved as an image of the recommendation. */
export function RecommendationCertificate({ item, checkedAt }: Props) {
  const intl = useIntl();
  // Stays falsy without `checkedAt`, and the line with the date is then left out.
  const dateTime =
    checkedAt && intl.formatDate(checkedAt, { year: 'numeric', month: 'short', day: '2-digit' });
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
