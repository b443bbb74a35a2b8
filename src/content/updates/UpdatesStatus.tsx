import { LoadingStatus } from '@/ui';
import { QueryStatus } from '../feedWidgets';
import type { useUpdateTabs } from './useUpdateTabs';

type Props = Pick<ReturnType<typeof useUpdateTabs>, 'updates' | 'categories'>;

/**
 * Offers no retry for failed categories, because the tab "All" still lists every update. If the
 * updates failed too, the categories need no message of their own.
 */
export const UpdatesStatus = ({ updates, categories: { data, loading, error } }: Props) => (
  <>
    <QueryStatus name="updates" {...updates} />
    <LoadingStatus
      name="categories"
      loading={loading && !data}
      error={updates.error ? undefined : error}
    />
  </>
);
