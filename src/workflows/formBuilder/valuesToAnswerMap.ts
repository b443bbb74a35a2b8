import { isMap } from 'immutable';
import type { ByLinkId } from '@/questionnaire/engine';

/** Converts the form's values to the map of answers that `isEnabled` checks conditions against. */
export function valuesToAnswerMap(values: unknown): ByLinkId<unknown> {
  if (isMap(values)) return values as unknown as ByLinkId<unknown>;
  return new Map(Object.entries(values ?? {}));
}
