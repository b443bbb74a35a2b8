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
 * Passes a query's first load to the nearest `LoadingStatusProvider`, which shows it. If the query
 * failed and has no data, it shows the failure and offers a retry. If older data stays on the
 * screen, it passes the error to the provider too.
 */
export function QueryStatus({ name, data, loading, error, refetch }: Props) {
  return (
    <>
      <LoadingStatus name={name} loading={loading && !data} error={data ? error : undefined} />
      {error && !data && <LoadFailure message={messages.loadFailed} retry={refetch} />}
    </>
  );
}
