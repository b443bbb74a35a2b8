import { LazyComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectContentStatus } from '@/state';

// Only testers see it, so only they load its tooltip.
const loadLabel = () => import('./DraftLabel');

/** Reminds those who preview unpublished content that they do. */
export function DraftBadge() {
  if (useAppSelector(selectContentStatus) !== 'draft') return null;
  return <LazyComponent loadComponent={loadLabel} hideLoading />;
}
