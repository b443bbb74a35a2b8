import type { MessageDescriptor } from 'react-intl';
import { Navigate } from 'react-router';
import type { ResourceQueryResult } from '@/core/query';
import { useAdviceStatus } from '@/selfcheck/recommendation';
import { LoadFailure } from '@/shell/widgets';
import { Alert, LoadingStatus } from '@/ui';

type Props = {
  query: ResourceQueryResult<unknown>;
  isUnjudged: boolean;
  unjudged: MessageDescriptor;
  loadFailed: MessageDescriptor;
};

/** Explains why there is no result. Redirects to the hub if the feed has loaded without a match. */
export function MissingResult({ query, isUnjudged, unjudged, loadFailed }: Props) {
  const status = useAdviceStatus(query);
  if (isUnjudged) return <Alert severity="warning" message={unjudged} />;
  switch (status) {
    case 'awaited':
      return <LoadingStatus name="vaccineResult" loading />;
    case 'failed':
      return <LoadFailure message={loadFailed} retry={query.refetch} />;
    case 'loaded':
      return <Navigate to="/vaccines" replace />;
  }
}
