import { useRef } from 'react';
import { useLogEvent } from '@/core/analytics';
import { useQueryClient } from '@/core/query';
import { waitWithLimit } from '@/core/requests';
import { LazyComponent, useRouter } from '@/core/routing';
import { push, selectLocation, useAppStore } from '@/core/store';
import type { FeedItem } from '@/feed';
import { type RawQuestionnaireResponse, type RawTask, Task } from '@/fhir';
import { useHistoryNavigation } from '@/shell/frame';
import { selectPrefillFacts } from '@/state';
import { selfCheckConstants } from '@/vocabulary';
import { ActionFrame } from './ActionFrame';
import { nextAddress, readActionQuery } from './actionAddress';
import { EditionAnswers } from './EditionAnswers';
import { isPrefilledAction } from './isPrefilledAction';
import { type ActionWork, actionFinished, selectOpenAction } from './openAction';
import { readRelated } from './readRelated';
import { recordTaskChanges } from './recordTaskChanges';
import type { SubmitOutcome } from './submitResponse';
import { findViewLoader, loadRiskStatusOnboarding, loadSubmit } from './taskViews';

const storagePatienceInMs = 2000;

type Props = {
  actionId: string;
  work: ActionWork;
  homeItems?: readonly FeedItem[];
  recommendations?: readonly FeedItem[];
};

/** Renders the questions of a task, submits the answers and then opens the next screen. */
export function ActionTask({ actionId, work, homeItems = [], recommendations = [] }: Props) {
  const { task, bundleId, planDefinition, related, isIncognito } = work;
  const client = useQueryClient();
  const store = useAppStore();
  const logEvent = useLogEvent();
  const { location, history } = useRouter();
  const { from: origin = '/' } = readActionQuery(location.search);
  const outcome = useRef<SubmitOutcome>(undefined);

  async function updateTask(
    changes: Partial<RawTask>,
    response?: RawQuestionnaireResponse,
  ): Promise<void> {
    // The response is stored before anything is waited for, because people close the app right after
    // a submit. Somebody else's answers are never stored on this device.
    if (response && !isIncognito) client.addBundleEntry(bundleId, response);
    const changed = { ...task.resource, ...changes };
    const carePlan = recordTaskChanges(client, bundleId, changed, response);
    if (!Task.isQuestionnaireTask(task.code) || !response) return;
    const { submitResponse } = await loadSubmit();
    outcome.current = await submitResponse({
      store,
      logEvent,
      task,
      response,
      carePlan,
      planDefinition,
      related,
      isIncognito,
      homeItems,
      recommendations,
    });
    if (!outcome.current) return;
    // Writes the state to storage at once: people close the app as soon as they have their result.
    // The advice does not wait long for it, because another page may block the database.
    await waitWithLimit(store.persistor.flush(), storagePatienceInMs, () => undefined);
  }

  const loadPatientFacts = () =>
    isPrefilledAction(actionId) && !isIncognito ? selectPrefillFacts(store.getState()) : [];

  function back(): void {
    // A slow submit may end after the person has left the action. It must not navigate then.
    if (selectOpenAction(store.getState())?.task !== task) return;
    const query = readActionQuery(selectLocation(store.getState()).search);
    const { audience = [], check } = outcome.current ?? {};
    store.dispatch(push(nextAddress(actionId, query, audience), { check }));
    // The next screen may be the same action, which then begins anew.
    store.dispatch(actionFinished(task));
  }

  // The browser's Back button leaves the action instead of showing the previous page of questions.
  useHistoryNavigation(() => {
    if (history.createHref(history.location) !== origin) store.dispatch(push(origin));
  });

  return (
    <ActionFrame actionId={actionId} taskType={task.code} planDefinition={planDefinition}>
      {actionId === selfCheckConstants.STATUS_CHECK_IN_ACTION_ID && (
        <LazyComponent loadComponent={loadRiskStatusOnboarding} fallback={null} hideLoading />
      )}
      <EditionAnswers>
        <LazyComponent
          loadComponent={findViewLoader(actionId)}
          task={task}
          readResource={(reference) => readRelated(related, reference)}
          isInitialResponse={work.isInitialResponse}
          updateTask={updateTask}
          loadPatientFacts={loadPatientFacts}
          back={back}
        />
      </EditionAnswers>
    </ActionFrame>
  );
}
