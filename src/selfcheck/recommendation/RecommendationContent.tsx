/*
 * Lays out the body of the recommendation screen from what the screen has already worked out; only
 * the time of the user's own advice comes from the store. A scored result shows its item, a
 * loading state while the item is awaited, or else a failure with a retry. A result that isn't
 * scored shows a warning chosen by its status. Sharing and the continue button follow below, each
 * under its own divider.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { LoadFailure } from '@/shell/widgets';
import { selectAdviceDateTime } from '@/state';
import { Alert, BsStyleButton, Container, Divider, LoadingStatus } from '@/ui';
import { type CheckResult, isEmergency } from './checkResult';
import { RecommendationText } from './RecommendationText';
import { missingAdviceMessages, recommendationMessages } from './recommendationMessages';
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
  /**
   * Matters only while `item` is undefined: it decides between the loading state and the retry.
   */
  isAwaited: boolean;
  result: CheckResult;
  refetch: () => void;
  /** Path of the continue button. Undefined if the recommendation was opened from its card. */
  continueTo?: string;
};

/** Shows the recommendation, ways to share it and a button that continues. */
export function RecommendationContent(props: Props) {
  const { item, isAwaited, result, refetch, continueTo } = props;
  // Used for the user's own result, which carries no date. A result for somebody else brings its
  // own `date`.
  const ownDate = useAppSelector(selectAdviceDateTime);
  const isScored = result.status === 'scored';
  // An emergency gets no share buttons, for instance with the tag 'call-911'. TypeScript follows
  // this constant back to `isScored`, which is what lets the code below read `result.date`.
  const canShare = isScored && !isEmergency(result) && !runtimeConfig.isEVApp;
  return (
    <Column>
      <Heading>
        <FormattedMessage {...recommendationMessages.recommendationTitle} />
      </Heading>
      <LoadingStatus name="recommendation" loading={!item && isScored && isAwaited} />
      {item && <RecommendationText item={item} />}
      {!isScored && <Alert severity="warning" message={missingAdviceMessages[result.status]} />}
      {!item && isScored && !isAwaited && (
        <LoadFailure message={recommendationMessages.loadFailed} retry={refetch} />
      )}
      {item && canShare && (
        <>
          <Divider />
          <ShareRecommendation item={item} checkedAt={result.isOwn ? ownDate : result.date} />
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
