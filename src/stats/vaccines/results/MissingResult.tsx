import type { MessageDescriptor } from 'react-intl';
import { Navigate } from 'react-router';
import type { ResourceQueryResult } from '@/core/query';
import { useAdviceStatus } from '@/selfcheck/recommendation';
import { LoadFailure } from '@/shell/widgets';
import { Alert, LoadingStatus } from '@/ui';

type Props = {
  query: ResourceQueryResult<unknown>;
  /** The reason, if there is another than the feed. */
  notice?: MessageDescriptor;
  loadFailed: MessageDescriptor;
};

/**
 * Explains why a vaccine check has no result to show. Redirects to the vaccine hub if the feed has
 * loaded but has no item for the result.
 */
export function MissingResult({ query, notice, loadFailed }: Props) {
  const status = useAdviceStatus(query);
  if (notice) return <Alert severity="warning" message={notice} />;
  switch (status) {
    case 'awaited':
      return <LoadingStatus name="vaccineResult" loading />;
    case 'failed':
      return <LoadFailure message={loadFailed} retry={query.refetch} />;
    case 'loaded':
      return <Navigate to="/vaccines" replace />;
  }
}
