import { useEffect, useRef, useState } from 'react';
import { useLogEvent } from '@/core/analytics';
import { useQueryClient } from '@/core/query';
import { LazyComponent, useRouter } from '@/core/routing';
import { push, useAppStore } from '@/core/store';
import type { FeedItem } from '@/feed';
import { delay, type RawTask, Task } from '@/fhir';
import { useHistoryNavigation } from '@/shell/frame';
import { selectHasCompletedAction, selectPrefillFacts } from '@/state';
import { selfCheckConstants } from '@/vocabulary';
import { ActionFrame } from './ActionFrame';
import { nextAddress, readActionQuery } from './actionAddress';
import { EditionAnswers } from './EditionAnswers';
import { isPrefilledAction } from './isPrefilledAction';
import { planModules } from './planModules';
import { recordTaskChanges } from './recordTaskChanges';
import type { SubmitOutcome } from './submitResponse';
import { findViewLoader, loadRiskStatusOnboarding, loadSubmit } from './taskViews';
import type { ActionWork } from './useActionWork';

const storagePatienceInMs = 2000;

type Props = {
  actionId: string;
  work: ActionWork;
  homeItems?: readonly FeedItem[];
  recommendations?: readonly FeedItem[];
};

/** Renders the questions of a task, submits the answers and then opens the next screen. */
export function ActionTask({ actionId, work, homeItems = [], recommendations = [] }: Props) {
  const { task, bundleId, planDefinition, related } = work;
  const client = useQueryClient();
  const store = useAppStore();
  const logEvent = useLogEvent();
  const { location, history } = useRouter();
  const query = readActionQuery(location.search);
  const { from: origin = '/', isIncognito } = query;
  const outcome = useRef<SubmitOutcome>(undefined);
  // Read once, since a submit marks the action as completed while its questions are still shown.
  const [isInitialResponse] = useState(
    () => !selectHasCompletedAction(store.getState(), { id: actionId }),
  );

  async function updateTask(changes: Partial<RawTask>): Promise<void> {
    const carePlan = recordTaskChanges(client, bundleId, { ...task.resource, ...changes });
    if (!Task.isQuestionnaireTask(task.code) || !task.questionnaireResponse) return;
    const { submitResponse } = await loadSubmit();
    outcome.current = await submitResponse({
      client,
      store,
      logEvent,
      task,
      carePlan,
      planDefinition,
      modules: planModules(related),
      isIncognito,
      homeItems,
      recommendations,
    });
    // Somebody else's answers don't stay on this device.
    if (isIncognito) client.evictBundleEntry(bundleId, task.questionnaireResponse.reference ?? '');
    // Writes the state to storage at once: people close the app as soon as they have their result.
    // The advice does not wait long for it, because another page may block the database.
    await Promise.race([store.persistor.flush(), delay(storagePatienceInMs)]);
  }

  const loadPatientFacts = () =>
    isPrefilledAction(actionId) && !isIncognito ? selectPrefillFacts(store.getState()) : [];

  // A slow submit may end after the person has left the screen. It must not navigate then.
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  function back(): void {
    if (!isOpen.current) return;
    const { audience = [], check } = outcome.current ?? {};
    store.dispatch(push(nextAddress(actionId, query, audience), { check }));
  }

  // The browser's Back button leaves the action instead of showing the previous page of questions.
  useHistoryNavigation(() => {
    if (history.createHref(history.location) !== origin) store.dispatch(push(origin));
  });

  return (
    <ActionFrame actionId={actionId} taskType={task.code} planDefinition={planDefinition}>
      {actionId === selfCheckConstants.STATUS_CHECK_IN_ACTION_ID && (
        <LazyComponent loadComponent={loadRiskStatusOnboarding} hideLoading />
      )}
      <EditionAnswers>
        <LazyComponent
          loadComponent={findViewLoader(actionId)}
          task={task}
          bundleId={bundleId}
          isInitialResponse={isInitialResponse}
          updateTask={updateTask}
          loadPatientFacts={loadPatientFacts}
          back={back}
        />
      </EditionAnswers>
    </ActionFrame>
  );
}
