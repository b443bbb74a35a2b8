import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { LoadFailure } from '@/shell/widgets';
import { selectAudience } from '@/state';
import { Alert, BsStyleButton, Container, Divider, LoadingStatus } from '@/ui';
import { RecommendationText } from './RecommendationText';
import { recommendationMessages } from './recommendationMessages';
import { ShareRecommendation } from './ShareRecommendation';

const Column = styled(Container.Basic)(({ theme }) => ({ marginBlock: theme.spacing(3) }));

// Small, so that the recommendation below it stands out.
const Heading = styled('h1')(({ theme }) => ({
  margin: theme.spacing(0, 0, 1),
  color: theme.palette.text.secondary,
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
}));

type Props = {
  item: FeedItem | undefined;
  isAwaited: boolean;
  /** The answers could not be scored or the result was lost. Fetching again cannot change that. */
  isUnjudged: boolean;
  refetch: () => void;
  /** Path of the continue button. Undefined if the recommendation was opened from its card. */
  continueTo?: string;
};

/** Shows the recommendation, ways to share it and a button that continues. */
export function RecommendationContent(props: Props) {
  const { item, isAwaited, isUnjudged, refetch, continueTo } = props;
  const isEmergency = useAppSelector(selectAudience).some((tag) => /-ER|911/.test(tag));
  const canShare = !isEmergency && !runtimeConfig.isEVApp;
  return (
    <Column>
      <Heading>
        <FormattedMessage {...recommendationMessages.recommendationTitle} />
      </Heading>
      <LoadingStatus name="recommendation" loading={!item && !isUnjudged && isAwaited} />
      {item && <RecommendationText item={item} />}
      {isUnjudged && <Alert severity="warning" message={recommendationMessages.unjudged} />}
      {!item && !isUnjudged && !isAwaited && (
        <LoadFailure message={recommendationMessages.loadFailed} retry={refetch} />
      )}
      {item && canShare && (
        <>
          <Divider />
          <ShareRecommendation item={item} />
        </>
      )}
      {continueTo && (
        <>
          <Divider />
          <BsStyleButton bsStyle="primary" to={continueTo}>
            <FormattedMessage {...recommendationMessages.goToSelfCheck} />
          </BsStyleButton>
        </>
      )}
    </Column>
  );
}
