import type { MessageDescriptor } from 'react-intl';
import { Navigate } from 'react-router';
import type { ResourceQueryResult } from '@/core/query';
import { LoadFailure } from '@/shell/widgets';
import { Alert, LoadingStatus } from '@/ui';

type Props = {
  query: ResourceQueryResult<unknown>;
  isUnjudged: boolean;
  unjudged: MessageDescriptor;
  loadFailed: MessageDescriptor;
};

/** Explains why there is no result. Redirects only once the feed has loaded without a match. */
export function MissingResult({ query, isUnjudged, unjudged, loadFailed }: Props) {
  if (isUnjudged) return <Alert severity="warning" message={unjudged} />;
  if (query.loading) return <LoadingStatus name="vaccineResult" loading />;
  if (query.error) return <LoadFailure message={loadFailed} retry={query.refetch} />;
  return <Navigate to="/vaccines" replace />;
}
