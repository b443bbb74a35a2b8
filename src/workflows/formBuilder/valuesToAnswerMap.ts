import { isMap } from 'immutable';
import type { ByLinkId } from '@/questionnaire/engine';

/** The answers at the top of the form, in their order. */
export function valuesToAnswerMap(values: unknown): ByLinkId<unknown> {
  if (isMap(values)) return values as unknown as ByLinkId<unknown>;
  return new Map(Object.entries(values ?? {}));
}
