import { pathSegment } from '@/core/safety';
import type { Library } from '@/feed';
import { Composition, type RawComposition, type RawReference } from '@/fhir';

export const buildCompositionUrl = (id: string) => `/resources/${pathSegment(id)}`;

/** "7" for "Composition/7". */
export const referencedId = (target: RawReference | null | undefined) =>
  target?.reference?.split('/')[1];

export const typeCodeOf = (page: RawComposition | undefined) => page?.type?.coding?.[0]?.code;

/** The markdown of a page; empty for a collection. */
export const readPageText = (page: RawComposition) => new Composition(page).markdown ?? '';

export function childIdsOf(page: RawComposition): string[] {
  return new Composition(page).relatesToReferences.flatMap((target) => referencedId(target) ?? []);
}

/** Returns only the pages, because `related` may hold other resource types too. */
export const relatedPages = ({ related }: Pick<Library, 'related'>) =>
  related.filter(({ resourceType }) => resourceType === 'Composition');

export function findComposition(library: Library | undefined, id: string | undefined) {
  return library && [...library.results, ...relatedPages(library)].find((page) => page.id === id);
}

/** Returns the pages from the root down to `page`, or from the highest ancestor that is found. */
export function buildCompositionTree(library: Library, page: RawComposition): RawComposition[] {
  const [root] = library.results;
  const candidates = [...(root ? [root] : []), ...relatedPages(library)];
  const trail = [page];
  for (let current = page; current !== root; ) {
    const parent = candidates.find((other) => childIdsOf(other).includes(current.id ?? ''));
    if (!parent || trail.includes(parent)) break;
    trail.unshift(parent);
    current = parent;
  }
  return trail;
}
