import type { Library } from '@/feed';
import type { RawComposition } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { childIdsOf, relatedPages } from './compositionTree';

/** The version of a page that the user last saw: plain text in local storage, keyed by page id. */
function readSeenVersion(id: string): string | null {
  try {
    return localStorage.getItem(id);
  } catch {
    return null;
  }
}

export function storeSeenVersion({ id, meta }: RawComposition): void {
  try {
    if (id && meta?.versionId) localStorage.setItem(id, meta.versionId);
  } catch (error) {
    appLogger.warn(error, 'The version of a library page could not be stored');
  }
}

/** The children that changed since the user saw them, or that hold such a page at any depth. */
export function collectUpdatedChildIds(library: Library, page: RawComposition): string[] {
  if (!page.id || !page.meta?.versionId || readSeenVersion(page.id) === null) return [];
  const pages = new Map(relatedPages(library).map((related) => [related.id, related]));
  const verdicts = new Map([[page.id, false]]);

  function isUpdated(id: string): boolean {
    const known = verdicts.get(id);
    if (known !== undefined) return known;
    // Set before the children are checked, so that a cycle of pages ends here.
    verdicts.set(id, false);
    const child = pages.get(id);
    const seen = readSeenVersion(id);
    const verdict =
      (seen !== null && seen !== child?.meta?.versionId) ||
      (child !== undefined && childIdsOf(child).some(isUpdated));
    verdicts.set(id, verdict);
    return verdict;
  }

  return childIdsOf(page).filter(isUpdated);
}
