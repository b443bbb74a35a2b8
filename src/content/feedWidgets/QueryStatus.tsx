import { defineMessages } from 'react-intl';
import type { ResourceQueryResult } from '@/core/query';
import { LoadFailure } from '@/shell/widgets';
import { LoadingStatus } from '@/ui';

const messages = defineMessages({
  loadFailed: {
    id: 'omv.components.queryStatus.loadFailed',
    defaultMessage: 'This content could not be loaded. Check your connection and try again.',
  },
});

type Props = Pick<ResourceQueryResult<unknown>, 'data' | 'loading' | 'error'> & {
  refetch: () => unknown;
  name?: string;
};

/**
 * Passes a query's first load and its error to the nearest `LoadingStatusProvider`, which shows
 * them. Offers a retry if the query failed and has no data.
 */
export function QueryStatus({ name, data, loading, error, refetch }: Props) {
  return (
    <>
      <LoadingStatus name={name} loading={loading && !data} error={error} />
      {error && !data && <LoadFailure message={messages.loadFailed} retry={refetch} />}
    </>
  );
}
