/*
 * Lists the posts, newest first, and lets a person like them or go on to write one. The query
 * supplies the posts and `useKindnessLikes` the like state; the two are joined for each card,
 * where `countOf` replaces the stored count. The button to the form passes `afterWall` along,
 * which starts the trail that the result screen later follows back to this history entry.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { useResourceQuery } from '@/core/query';
import { PullToRefresh } from '@/shell/feedParts';
import { Screen } from '@/shell/frame';
import { BodyText, Button, Container, LoadingStatus } from '@/ui';
import { LimitedList, QueryStatus, ScreenBanner, TitleBar } from '../feedWidgets';
import { KindnessCard } from './KindnessCard';
import { kindnessMessages } from './kindnessMessages';
import { kindnessListResource } from './kindnessResources';
import { afterWall } from './kindnessTrail';
import banner from './pictures/wall.svg?no-inline';
import { useKindnessLikes } from './useKindnessLikes';

const Invitation = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  marginBlock: theme.spacing(3),
  textAlign: 'center',
}));

/** Short posts about acts of kindness, which anybody may like. */
export function KindnessWallScreen() {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  // This `error` concerns likes alone. The list's own result goes to `QueryStatus`, so a failed
  // like does not look like a failed list.
  const { isLiked, countOf, changeLike, error } = useKindnessLikes();
  // Stored posts can show at once while the server is asked for the current list, which matters on
  // the way back from the form.
  const posts = useResourceQuery(kindnessListResource, {
    variables: { qs: { _sort: 'created_at:DESC' } },
    fetchPolicy: 'cache-and-network',
    refetchOnVisibleMs: 1000,
  });

  // The handlers pass the wanted state and not a toggle, so `changeLike` can record the last tap
  // even while a request is running. The key is the post's id, so a card can stay mounted when the
  // list is refreshed and its heart does not play the animation again. The post that `LimitedList`
  // marks as the first new one gets `focus`.
  return (
    <Screen documentTitle={formatMessage(kindnessMessages.title)}>
      <TitleBar title={kindnessMessages.title} />
      <main>
        <ScreenBanner src={banner} />
        <PullToRefresh onRefresh={posts.refetch}>
          <Container.Basic>
            <Invitation>
              <BodyText text={kindnessMessages.description} />
              <Button.Primary
                text={kindnessMessages.addToWOK}
                to="/kindness/add"
                state={afterWall}
                onClick={() => logEvent(AnalyticsEventName.wallOfKindnessAddClicked)}
              />
            </Invitation>
            <QueryStatus name="kindness" {...posts} />
            <LoadingStatus name="like" error={error} />
            <LimitedList items={posts.data}>
              {(post, _index, isFirstNew) => (
                <KindnessCard
                  key={post.id}
                  kindness={{ ...post, likeCount: countOf(post) }}
                  like={isLiked(post)}
                  focus={isFirstNew}
                  onLike={() => changeLike(post, true)}
                  onUnlike={() => changeLike(post, false)}
                />
              )}
            </LimitedList>
          </Container.Basic>
        </PullToRefresh>
      </main>
    </Screen>
  );
}

export default KindnessWallScreen;
