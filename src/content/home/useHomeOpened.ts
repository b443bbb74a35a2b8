import { useEffect, useEffectEvent } from 'react';
import { type ResourceDocument, stringifyQuery, useQueryClient } from '@/core/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { compositionsQuery, PlanDefinitionResource, useContentQueryParams } from '@/feed';
import { useCheckStorageQuota } from '@/shell/widgets';
import { selectAppVisitNum, selectContentStatus, selectProvince, setAppVisitNum } from '@/state';
import { appLogger } from '@/vocabulary';

const roomInBytes = 1024 * 1024;

/** Counts the visit, and makes sure that the device has room for what the screens will store. */
export function useHomeOpened(): void {
  const dispatch = useAppDispatch();
  const visits = useAppSelector(selectAppVisitNum);
  const countVisit = useEffectEvent(() => dispatch(setAppVisitNum(visits + 1)));
  useEffect(() => void countVisit(), []);
  useCheckStorageQuota(true, roomInBytes);
  useRefreshedContent();
}

/** Updates the cached content of the self-check and the resource library in the background. */
function useRefreshedContent(): void {
  const client = useQueryClient();
  const qs = stringifyQuery(
    useContentQueryParams(useAppSelector(selectProvince), useAppSelector(selectContentStatus)),
  );
  useEffect(() => {
    const refresh = (query: ResourceDocument) =>
      client
        .query({ query, variables: { qs }, fetchPolicy: 'network-only' })
        .catch((error) => appLogger.warn(error, 'Failed to refresh the content'));
    void refresh(PlanDefinitionResource);
    void refresh(compositionsQuery);
  }, [client, qs]);
}
