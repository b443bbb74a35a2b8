import { LazyComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectContentStatus } from '@/state';

// Loaded on demand, because only testers of unpublished content see the badge.
const loadLabel = () => import('./DraftLabel');

/** Marks the header while the app shows unpublished content. */
export function DraftBadge() {
  if (useAppSelector(selectContentStatus) !== 'draft') return null;
  return <LazyComponent loadComponent={loadLabel} fallback={null} hideLoading />;
}
