/*
 * Shows the thanks and advice that follow a check-in, or sends the person on when there is
 * neither. Two feeds supply the content: `tracker:complete` gives the thank-you item, and
 * `tracker:recommendation` passes through `useAdvice`, which combines it with the check result.
 * The screen waits while the advice is not known and one of the two feeds is still awaited. Once
 * that wait ends, an empty outcome redirects to the same path that the button at the bottom links
 * to.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { Navigate } from 'react-router';
import { nativeBridge } from '@/core/native';
import { parseQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { type FeedItem, parseAudienceCounts, useRegionFeed, useThankYouItem } from '@/feed';
import { AlertBanner } from '@/shell/appBar';
import { Screen } from '@/shell/frame';
import { useShare } from '@/shell/sharing';
import { LoadFailure } from '@/shell/widgets';
import { selectAudience, selectNotificationSettings } from '@/state';
import {
  Alert,
  BodyText,
  Button,
  Container,
  Divider,
  glyphs,
  Heading1,
  Heading2,
  LoadingStatus,
  MarkdownRenderer,
} from '@/ui';
import { commonMessages } from '@/vocabulary';
import { pickAdvice } from '../recommendation/checkResult';
import { RecommendationBanner } from '../recommendation/RecommendationBanner';
import { RecommendationText } from '../recommendation/RecommendationText';
import {
  missingAdviceMessages,
  recommendationMessages,
} from '../recommendation/recommendationMessages';
import { useAdviceStatus } from '../recommendation/useAdviceStatus';
import { useCheckResult } from '../recommendation/useCheckResult';
import { ButtonColumn } from './ButtonColumn';
import { trackerCompleteMessages as messages } from './trackerCompleteMessages';

const Centred = styled('div')({ textAlign: 'center' });

/**
 * The reminder is offered only in the native app, and only while both settings are falsy.
 * `TrackerReminderScreen` sets `skipSymptomTrackerReminder` when it mounts, so after that visit
 * the path is '/selfcheck'.
 */
function useNextPath(): string {
  const { skipSymptomTrackerReminder, symptomTracker } = useAppSelector(selectNotificationSettings);
  const offersReminder = nativeBridge.isNative && !skipSymptomTrackerReminder && !symptomTracker;
  return offersReminder ? '/tracker/reminder' : '/selfcheck';
}

/**
 * The `lang` attribute carries the item's own locale, so a screen reader can pronounce the text
 * properly even if the interface is in another language.
 */
const Thanks = ({ item }: { item: FeedItem }) => (
  <>
    <Centred lang={item.locale}>
      <Heading1 text={item.title} />
      <MarkdownRenderer source={item.content} escapeHtml={false} openLinksInNewTab />
    </Centred>
    <Divider />
  </>
);

/**
 * The heading appears at the first check-in only; later ones get just the alternative sentence.
 */
function ShareInvitation({ isFirstCheckIn }: { isFirstCheckIn: boolean }) {
  return (
    <Centred>
      {isFirstCheckIn && <Heading2 text={messages.shareTitle} />}
      <BodyText
        light
        text={isFirstCheckIn ? messages.shareDescription : messages.shareDescriptionAlt}
      />
    </Centred>
  );
}

function ShareAppButton() {
  const { formatMessage } = useIntl();
  const share = useShare();
  return (
    <Button.Secondary
      centered
      text={messages.shareAppButton}
      startIcon={<Button.Icon icon={glyphs.share} />}
      onClick={() =>
        share(runtimeConfig.settings.APP_LANDING, formatMessage(messages.shareAppTitle))
      }
    />
  );
}

/**
 * Joins the check result with the recommendation feed. A result that is not 'scored' is looked up
 * in `missingAdviceMessages` for a notice, which needs no feed and so makes the advice known at
 * once.
 */
function useAdvice(search: string) {
  const result = useCheckResult();
  const { data, error, loading, refetch } = useRegionFeed('tracker:recommendation');
  const status = useAdviceStatus({ loading, error });
  const item = pickAdvice(data, result);
  const notice = result.status === 'scored' ? undefined : missingAdviceMessages[result.status];
  // `actionId` is in the URL only after a submit. Only then does the person expect advice.
  const isMissing = status === 'failed' && !item && !notice && Boolean(parseQuery(search).actionId);
  // A failed feed without `actionId`, item or notice leaves `isKnown` and `isAwaited` both false,
  // so the screen may redirect instead of showing a failure. An error is passed on only if there
  // is no data, so that a failed refresh does not hide content already at hand.
  return {
    item,
    notice,
    isMissing,
    isKnown: notice !== undefined || isMissing || item !== undefined,
    isAwaited: status === 'awaited',
    error: data ? undefined : error,
    refetch,
  };
}

/**
 * `isMissing` excludes an item and a notice, so the failure with its retry button stands alone. A
 * notice and an item can appear together.
 */
const Advice = ({ item, notice, isMissing, refetch }: ReturnType<typeof useAdvice>) => (
  <>
    {notice && <Alert severity="warning" message={notice} />}
    {isMissing && <LoadFailure message={recommendationMessages.loadFailed} retry={refetch} />}
    {item && <RecommendationText item={item} />}
    <Divider />
  </>
);

/** Thanks and advice after a daily check-in. */
export function TrackerCompleteScreen({ location }: ScreenProps) {
  const { formatMessage } = useIntl();
  const audience = useAppSelector(selectAudience);
  const completions = useRegionFeed('tracker:complete');
  const item = useThankYouItem(completions.data);
  // An item that is already there ends the wait, even if its feed still counts as awaited.
  const isThanksAwaited = useAdviceStatus(completions) === 'awaited' && !item;
  const advice = useAdvice(location.search);
  // With the thanks at hand and the advice still awaited, this is true: the thanks are shown below
  // a loading status. Once the advice is known it is false, even if the thanks are still to come.
  const isLoading = !advice.isKnown && (advice.isAwaited || isThanksAwaited);
  const nextPath = useNextPath();
  // Must come after the loading check, or the first render would leave before the feeds could
  // answer. `replace` keeps this address out of the history, so Back does not return here only to
  // be redirected again.
  if (!item && !advice.isKnown && !isLoading) return <Navigate to={nextPath} replace />;

  const { actionId } = parseQuery(location.search);
  // For `actionId` 'abc' the key is 'action.abc.completed.total'. Only a total of exactly 1
  // selects the first-time wording; a missing count gets the wording for later check-ins.
  const total = parseAudienceCounts(audience)[`action.${actionId}.completed.total`];
  const name = formatMessage(commonMessages.symptomTracker);
  return (
    <Screen documentTitle={item ? `${name}, ${item.title}` : name}>
      <AlertBanner />
      {/* Once there is advice, nobody waits for the rest. */}
      {!advice.isKnown && <LoadingStatus loading={isLoading} error={advice.error} />}
      <main>
        {item && <RecommendationBanner item={item} />}
        <Container.Basic>
          {item ? <Thanks item={item} /> : <Heading1 text={commonMessages.symptomTracker} />}
          {advice.isKnown && <Advice {...advice} />}
          <ShareInvitation isFirstCheckIn={total === 1} />
          <ButtonColumn>
            <ShareAppButton />
            <Button.Primary centered text={messages.goToSelfCheck} to={nextPath} />
          </ButtonColumn>
        </Container.Basic>
      </main>
    </Screen>
  );
}

export default TrackerCompleteScreen;
