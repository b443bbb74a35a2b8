/*
 * Decides what the recommendation page shows. The check result comes first, since its audience
 * selects the feed item; item, result and load status then go down to the banner and the content.
 * A scored result for which the loaded feed has no item leads to the home page, unless the URL has
 * an `actionId`. The `from` parameter decides how the person leaves the page: by a back button or
 * by a continue link.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { Navigate } from 'react-router';
import { nativeBridge } from '@/core/native';
import { parseQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { safeAppPath } from '@/core/safety';
import { useRegionFeed } from '@/feed';
import { AlertBanner } from '@/shell/appBar';
import { recommendationCardMessages } from '@/shell/feedParts';
import { Screen } from '@/shell/frame';
import { BackButton, removeMarkdown, TopBar } from '@/ui';
import { appLogger } from '@/vocabulary';
import { type CheckResult, isEmergency, pickAdvice } from './checkResult';
import { RecommendationBanner } from './RecommendationBanner';
import { RecommendationContent } from './RecommendationContent';
import { useAdviceStatus } from './useAdviceStatus';
import { useCheckResult } from './useCheckResult';

/**
 * Returns the result to show. The user's own emergency stays until they leave the screen: somebody
 * may be reading it while a newer check arrives from another tab or device.
 */
function useLastingResult(): CheckResult {
  const present = useCheckResult();
  const [emergency, setEmergency] = useState<CheckResult>();
  // Setting state while rendering makes React render again at once, before the children. The check
  // for `!emergency` ends that loop and keeps the first emergency.
  if (!emergency && present.isOwn && isEmergency(present)) setEmergency(present);
  return emergency ?? present;
}

function useRecommendation() {
  const result = useLastingResult();
  const { data, ...query } = useRegionFeed('recommendation');
  // Undefined while the feed loads, when nothing in it matches, and for a result that isn't
  // scored. `status` is needed to tell the first two apart.
  const item = pickAdvice(data, result);
  return { item, result, status: useAdviceStatus(query), refetch: query.refetch };
}

function useDarkStatusBar(isWanted: boolean): void {
  useEffect(() => {
    // Only the native iOS app goes on from here, so the plugin is never requested on the web or on
    // Android.
    if (!isWanted || !nativeBridge.isNative || nativeBridge.platform !== 'ios') return;
    nativeBridge
      .getPlugin('StatusBar')
      .setStyle({ style: nativeBridge.getPluginEnum('StatusBarStyle').Dark })
      .catch((error) => appLogger.warn(error, 'failed to set ios status bar style'));
  }, [isWanted]);
}

/** What somebody who has answered the self-assessment should do now. */
export function RecommendationScreen({ location }: ScreenProps) {
  const intl = useIntl();
  const { from, actionId } = parseQuery(location.search);
  // `from` is either this marker or a path. The marker gives a back button and no continue link;
  // '/selfcheck' gives a link to that path, and a missing value one to '/home'.
  const isFromCard = from === 'recommendationCard';
  const { item, result, status, refetch } = useRecommendation();
  // Has to stay above the early return below, because React needs the same hooks in each render.
  useDarkStatusBar(isFromCard);

  // After a submit the person may be in an emergency: they get a warning, not the home screen.
  if (!item && status === 'loaded' && result.status === 'scored' && !actionId)
    return <Navigate to="/home" replace />;
  const word = intl.formatMessage(recommendationCardMessages.recommendationWord);
  return (
    <Screen documentTitle={item ? `${word}, ${removeMarkdown(item.title)}` : word}>
      <AlertBanner />
      {isFromCard && (
        <TopBar>
          <BackButton />
        </TopBar>
      )}
      <main>
        {item && <RecommendationBanner item={item} />}
        <RecommendationContent
          item={item}
          isAwaited={status === 'awaited'}
          result={result}
          refetch={refetch}
          continueTo={isFromCard ? undefined : safeAppPath(from, '/home')}
        />
      </main>
    </Screen>
  );
}

export default RecommendationScreen;
