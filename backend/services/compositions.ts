import { requireFound } from '../checks';
import type { Composition } from '../data/compositions';
import type { Call, Route } from '../route';
import { searchReply } from '../searchReply';

const inLanguage = ({ collections, locale }: Call) =>
  collections.compositions.filter(({ language }) => !language || language === locale);

/** Everything below the page, at any depth. */
function pagesBelow(pages: Composition[], top: Composition): Composition[] {
  const found = new Set([top]);
  // What is added while the set is walked through is walked through as well.
  for (const { relatesTo = [] } of found) {
    for (const { targetReference } of relatesTo) {
      const child = pages.find(({ id }) => targetReference.reference === `Composition/${id}`);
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
      const pages = inLanguage(call);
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
    answer: (call) => requireFound(inLanguage(call).find(({ id }) => id === call.params.id)),
  },
] satisfies Route[];
