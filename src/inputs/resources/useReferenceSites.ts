import { use } from 'react';
import { formActions, joinPath, useFormScope } from '@/core/forms';
import { liveEntries } from '@/questionnaire/answers';
import { type QuestionItem, toJS } from '@/questionnaire/model';
import type { ResourceAnswer } from './resourceKind';
import { ResponseContext } from './responseContext';

const holds = (item: QuestionItem, linkId: string): boolean =>
  item.linkId === linkId || (item.item ?? []).some((member) => holds(member, linkId));

/**
 * Returns a function that finds all answers in the form that refer to a resource. It returns the
 * pages with these answers, and a function that changes the answers.
 */
export function useReferenceSites() {
  const { store } = useFormScope();
  const { pages = [] } = use(ResponseContext);

  return (reference: string | undefined) => {
    const answers = Object.entries(toJS(store.valueAt(store.model)) ?? {});
    const sites = answers.flatMap(([linkId, value]) =>
      liveEntries<ResourceAnswer>(value)
        .filter((entry) => reference && entry.value.reference === reference)
        .map(({ id }) => ({ linkId, answerId: id })),
    );
    return {
      pages: pages.filter((page) => sites.some(({ linkId }) => holds(page, linkId))),
      mergeIntoEntries: (fields: { value: ResourceAnswer } | { _destroy: true }) => {
        for (const { linkId, answerId } of sites) {
          store.dispatch(formActions.merge(joinPath(store.model, linkId, answerId), fields));
        }
      },
    };
  };
}
