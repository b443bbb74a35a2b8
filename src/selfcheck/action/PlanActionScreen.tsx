/*
 * Shows one action of the plan, identified by its id. `useActionWork` supplies the task to work
 * on, and as soon as there is one, `ActionTask` takes over. Until then the screen shows a loading
 * state, a failure with a retry, or the not-found page. The exported component adds the reducer
 * for the `openAction` state around the screen.
 */
import { useEffect } from 'react';
import { withInjectedReducer } from '@/core/store';
import { useRegionFeed } from '@/feed';
import { NotFoundPage } from '@/shell/frame';
import { LoadFailure, useCheckStorageQuota } from '@/shell/widgets';
import { Container, LoadingStatus } from '@/ui';
import { selfCheckConstants } from '@/vocabulary';
import { ActionFrame } from './ActionFrame';
import { ActionTask } from './ActionTask';
import { actionMessages } from './actionMessages';
import { openActionReducer } from './openAction';
import { preloadAction } from './taskViews';
import { useActionOpened } from './useActionOpened';
import { useActionWork } from './useActionWork';

function ActionScreen({ id: actionId }: { id: string }) {
  const home = useRegionFeed('home');
  const recommendations = useRegionFeed('recommendation');
  const { work, isOpening, plandefinition, refetch, ...plan } = useActionWork(actionId);
  // Preloads the feeds shown after the symptom tracker, so that they are available offline.
  const skip = actionId !== selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID;
  useRegionFeed('tracker:complete', {}, { skip });
  useRegionFeed('tracker:recommendation', {}, { skip });
  // Preloads the feed shown after a status check-in, so that it is available offline.
  useRegionFeed('self-check:status', undefined, {
    skip: actionId !== selfCheckConstants.STATUS_CHECK_IN_ACTION_ID,
  });
  useCheckStorageQuota(true);
  useActionOpened(actionId, plandefinition);
  // `void` discards the result, because React would take a returned value for a cleanup function.
  useEffect(() => void preloadAction(actionId), [actionId]);

  if (work) {
    // The key mounts `ActionTask` anew for another task, so that the submit outcome kept in its
    // ref cannot carry over.
    return (
      <ActionTask
        key={work.task.id}
        actionId={actionId}
        work={work}
        homeItems={home.data}
        recommendations={recommendations.data}
      />
    );
  }
  const isLoading = isOpening || plan.loading || home.loading;
  // Without work, an action counts as unknown only when loading has ended without an error.
  // Otherwise a slow or failed request would look like a wrong id.
  if (!isLoading && !plan.error) return <NotFoundPage />;
  return (
    <ActionFrame actionId={actionId}>
      <LoadingStatus name="action" loading={isLoading} />
      {!isLoading && (
        <Container.Basic>
          <LoadFailure message={actionMessages.loadFailed} retry={refetch} />
        </Container.Basic>
      )}
    </ActionFrame>
  );
}

/** Where a person carries out one action of the region's plan, such as the self-assessment. */
export const PlanActionScreen = withInjectedReducer(
  { key: 'openAction', reducer: openActionReducer },
  ActionScreen,
);
