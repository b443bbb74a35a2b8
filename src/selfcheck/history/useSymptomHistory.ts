import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { deviceInfo } from '@/core/native';
import { useLazyResourceQuery, useQueryClient } from '@/core/query';
import { useAppSelector } from '@/core/store';
import { usePlanDefinitions } from '@/feed';
import { type ResponseIndexEntry, selectContentStatus, selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';
import { buildSymptomHistory, type SymptomHistory } from './buildSymptomHistory';
import { QuestionnaireResponseResource } from './questionnaireResponseResource';

// Servers refuse URLs of more than a few kilobytes.
const idsPerRequest = 50;

type RestoredHistory = SymptomHistory & {
  isRestoring: boolean;
  /** Present while responses or questionnaires are missing and a new request may bring them. */
  retryRestore?: () => void;
};

/**
 * Builds the history of one entry or of several, which are sorted newest first. Fetches responses
 * and questionnaires that are missing from the cache.
 */
export function useSymptomHistory(
  entries: ResponseIndexEntry | readonly ResponseIndexEntry[] | undefined,
): RestoredHistory {
  const client = useQueryClient();
  const [search] = useLazyResourceQuery(QuestionnaireResponseResource);
  const [restoreCount, setRestoreCount] = useState(0);
  const [status, setStatus] = useState<'restoring' | 'ended' | 'failed'>('restoring');

  // biome-ignore lint/correctness/useExhaustiveDependencies: a restore changes what the cache returns.
  const history = useMemo(
    () => buildSymptomHistory(client, [entries ?? []].flat()),
    [client, entries, restoreCount],
  );
  const missingIds = history.missingQuestionnaireResponseIds;

  async function restore(): Promise<void> {
    const deviceId = deviceInfo.info.uuid;
    if (missingIds.length === 0 || !deviceId) return setStatus('ended');
    setStatus('restoring');
    const replies = await Promise.all(
      inBatches(missingIds).map((_id) =>
        search({ fetchPolicy: 'network-only', variables: { qs: { _id, deviceId } } }),
      ),
    );
    const error = replies.find((reply) => reply.error)?.error;
    if (error) appLogger.error(error, 'Failed to restore questionnaire responses');
    setStatus(error ? 'failed' : 'ended');

    const restored = missingIds.filter((id) => client.readResource(`QuestionnaireResponse/${id}`));
    if (restored.length === 0) return;
    appLogger.info(`Restored ${restored.length} questionnaire responses`);
    setRestoreCount((count) => count + 1);
  }

  const onEntriesChange = useEffectEvent(restore);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one request for each list of entries.
  useEffect(() => void onEntriesChange(), [entries]);

  // Fetches a missing questionnaire: the reply with the region's plan contains questionnaires too.
  const plan = usePlanDefinitions(
    useAppSelector(selectProvince),
    useAppSelector(selectContentStatus),
    { skip: !history.isQuestionnaireMissing },
  );
  const hasPlan = Boolean(plan.data);
  useEffect(() => {
    if (hasPlan) setRestoreCount((count) => count + 1);
  }, [hasPlan]);

  const isMissing = missingIds.length > 0;
  const hasFailed = status === 'failed' || (status === 'ended' && history.symptomRows.size === 0);
  const retryPlan = history.isQuestionnaireMissing && plan.error ? plan.refetch : undefined;
  return {
    ...history,
    isRestoring: (isMissing && status === 'restoring') || plan.loading,
    retryRestore: isMissing && hasFailed ? restore : retryPlan,
  };
}

const inBatches = (ids: string[]) =>
  Array.from({ length: Math.ceil(ids.length / idsPerRequest) }, (_, batch) =>
    ids.slice(batch * idsPerRequest, (batch + 1) * idsPerRequest),
  );
