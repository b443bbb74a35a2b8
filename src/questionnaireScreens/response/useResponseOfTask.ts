/*
 * Reads the task's response from the store and, when there is none, builds one in an effect and
 * dispatches it there. The hook never keeps the response in its own state: the dispatch makes the
 * selector return it, which also ends loading. Failures are kept locally as `initError` until a
 * new build starts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useQueryClient } from '@/core/query';
import { useRouter } from '@/core/routing';
import { useAppSelector, useAppStore } from '@/core/store';
import { Reference } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { pageUrl } from '../body/pageUrl';
import { selectCurrentPage } from '../slice/pageSelectors';
import { responseBuilt } from '../slice/qnrActions';
import { selectTaskResponse } from '../slice/qnrSelectors';
import { QNR_FORM_MODEL } from '../slice/questionnaireResponseForms';
import { buildNewResponse } from './buildNewResponse';
import type { TaskResponseOptions } from './taskResponseOptions';

/** Returns the task's response. Builds one if the task has none. */
export function useResponseOfTask(options: TaskResponseOptions) {
  const { task, readResource, loadPatientFacts } = options;
  const client = useQueryClient();
  const store = useAppStore();
  const { history } = useRouter();
  const taskResponse = useAppSelector(selectTaskResponse(QNR_FORM_MODEL, task.id));
  const [attempt, setAttempt] = useState(0);
  const [initError, setInitError] = useState<Error>();

  // As an effect event, this sees the current options and `taskResponse` without making the effect
  // restart when they change.
  const build = useEffectEvent(async (signal: AbortSignal) => {
    if (taskResponse) return;
    setInitError(undefined);
    try {
      const response = await buildNewResponse(task, {
        readResource,
        loadPatientFacts,
        readEarlierResponse: client.readResource,
      });
      // The task changed or the component was removed while the build was running, so its result
      // must not reach the store.
      if (signal.aborted) return;
      task.questionnaireResponse = Reference.to(response);
      // The URL may have the page on which an earlier response ended.
      if (selectCurrentPage()(store.getState()) > 0) history.replace(pageUrl(0));
      // Comes after the page reset, so the new response is first shown on page 0.
      store.dispatch(responseBuilt(QNR_FORM_MODEL, task.id, response));
    } catch (error) {
      appLogger.error(error, 'Failed to build new questionnaire response');
      if (!signal.aborted) setInitError(new Error('Failed to initialize questionnaire'));
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each dependency must restart `build`.
  useEffect(() => {
    // One controller per run: the cleanup aborts the build of the old task or attempt before the
    // next one starts.
    const leaving = new AbortController();
    void build(leaving.signal);
    return () => leaving.abort();
  }, [task.id, attempt]);

  return {
    questionnaireResponse: taskResponse?.response,
    initLoading: !taskResponse && !initError,
    initError,
    // A changed number restarts the effect, for example from 0 to 1 after the first failure.
    retry: () => setAttempt(attempt + 1),
  };
}
