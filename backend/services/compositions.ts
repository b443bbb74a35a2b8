import { requireFound } from '../checks';
import type { Composition } from '../data/compositions';
import type { Call, Route } from '../route';
import { searchReply } from '../searchReply';

/**
 * The pages in the caller's language. Drafts, and references to drafts, are left out unless the
 * query asks for drafts.
 */
function visiblePages({ collections, locale, query }: Call): Composition[] {
  const pages = collections.compositions.filter(({ language }) => !language || language === locale);
  if (query.get('includeDraftContent') === 'true') return pages;

  const drafts = pages.filter(({ status }) => status === 'preliminary');
  const isDraft = (reference: string) => drafts.some(({ id }) => reference === `Composition/${id}`);
  return pages
    .filter((page) => !drafts.includes(page))
    .map((page) => ({
      ...page,
      relatesTo: page.relatesTo?.filter(
        ({ targetReference }) => !isDraft(targetReference.reference),
      ),
    }));
}

/** All pages below `top`, at any depth. */
function pagesBelow(pages: Composition[], top: Composition): Composition[] {
  const byReference = new Map(pages.map((page) => [`Composition/${page.id}`, page]));
  const found = new Set([top]);
  // A loop over a Set also visits the items that are added during the loop.
  for (const { relatesTo = [] } of found) {
    for (const { targetReference } of relatesTo) {
      const child = byReference.get(targetReference.reference);
      if (child) found.add(child);
    }
  }
  found.delete(top);
  return [...found];
}

export default [
  {
    method: 'GET',
    path: '/api/v1/composition',
    answer(call) {
      const pages = visiblePages(call);
      const id = call.query.get('_id');
      const region = call.query.get('region');
      const first = id
        ? pages.find((page) => page.id === id)
        : // Regions without a library of their own use the country's, which comes first.
          (pages.find(({ identifier }) => identifier?.value === region) ?? pages[0]);
      return first
        ? searchReply([first], { Composition: pagesBelow(pages, first) })
        : searchReply([]);
    },
  },
  {
    method: 'GET',
    path: '/api/v1/composition/:id',
    answer: (call) => requireFound(visiblePages(call).find(({ id }) => id === call.params.id)),
  },
] satisfies Route[];
