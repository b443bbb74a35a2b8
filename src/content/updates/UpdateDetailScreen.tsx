/*
 * Fetches one update by the id in the route and shows its card, a not-found notice or the state of
 * the query. The fetched item passes through two gates: a 404 discards it even if the cache still
 * holds it, and `isVisible` hides items of another edition or unpublished ones. Title bar and
 * share button take the same item, so a 404 removes the button too.
 */
import { useIntl } from 'react-intl';
import { AnalyticsEventName } from '@/core/analytics';
import { useResourceQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { type FeedItem, feedItemResource } from '@/feed';
import { NotFoundNotice, Screen } from '@/shell/frame';
import { hasShareSheet, ShareButton } from '@/shell/sharing';
import { type ContentStatus, selectContentStatus } from '@/state';
import { Container } from '@/ui';
import { QueryStatus, TitleBar } from '../feedWidgets';
import { UpdateFeedItemCard } from './UpdateFeedItemCard';
import { updateSharePayload, updateShareUrl } from './updateSharing';
import { updatesMessages } from './updatesMessages';

/** An item without `brand` belongs to the edition `EV`. An item with `status` is unpublished. */
function isVisible({ brand, status }: FeedItem, contentStatus: ContentStatus): boolean {
  // A missing `status` passes for everyone, while any other value, such as "draft", needs the
  // content status "draft" in the store.
  return (brand ?? 'EV') === runtimeConfig.settings.BRAND && (contentStatus === 'draft' || !status);
}

/** Shows a single update, which users open from a shared link. */
export function UpdateDetailScreen({ match, location }: ScreenProps<{ id: string }>) {
  const { formatMessage } = useIntl();
  const contentStatus = useAppSelector(selectContentStatus);
  // `parseInt` ignores trailing characters, so "12abc" opens update 12. "abc" gives NaN, which
  // skips the query and ends in the not-found notice.
  const id = Number.parseInt(match.params.id, 10);
  const query = useResourceQuery(feedItemResource, {
    variables: { id },
    skip: Number.isNaN(id),
    fetchPolicy: 'cache-and-network',
    refetchOnVisibleMs: 1000,
  });
  // The cache keeps an item that the server has withdrawn.
  const isGone = query.error?.status === 404;
  const item = isGone ? undefined : query.data;
  // Without an item, the notice waits until the query has neither a pending load nor an error.
  // Errors other than 404 are left to `QueryStatus`.
  const isNotFound = item
    ? !isVisible(item, contentStatus)
    : isGone || !(query.loading || query.error);

  // The key remounts the subtree when the route id changes, so no component state carries over
  // from one update to the next.
  return (
    <Screen key={match.params.id} documentTitle={formatMessage(updatesMessages.title)}>
      <TitleBar title={updatesMessages.title}>
        {item && (
          <ShareButton
            shareURL={updateShareUrl(String(item.id))}
            linkIcon={!hasShareSheet()}
            analyticsEvent={AnalyticsEventName.updateFeedItemLinkCopied}
            analyticsPayload={updateSharePayload(item, location)}
          />
        )}
      </TitleBar>
      <main>
        <Container.Wide>
          {isNotFound && <NotFoundNotice />}
          {item && !isNotFound && <UpdateFeedItemCard item={item} hideMenuButton />}
          {!isGone && <QueryStatus name="update" {...query} />}
        </Container.Wide>
      </main>
    </Screen>
  );
}

export default UpdateDetailScreen;
