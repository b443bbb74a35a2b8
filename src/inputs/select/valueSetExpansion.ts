import { useEffect } from 'react';
import { arrayOf } from '@/core/query';
import { type RawReference, Reference } from '@/fhir';
import { appLogger, isJsonObject, stringOrUndefined } from '@/vocabulary';
import type { InputOption } from '../inputProps';

type Concept = { code?: string; display?: string; designation?: { value?: string }[] };
export type Expansion = { contains?: Concept[] };

const parseConcepts = arrayOf(
  ({ code, display, designation }): Concept => ({
    code: stringOrUndefined(code),
    display: stringOrUndefined(display),
    designation: [designation]
      .flat()
      .flatMap((name) =>
        isJsonObject(name) && stringOrUndefined(name.value)
          ? { value: stringOrUndefined(name.value) }
          : [],
      ),
  }),
);

/**
 * Checks the reply to FHIR's `$expand` request. Returns undefined if the reply is not a valid
 * expansion of a value set.
 */
export function parseExpansionReply(body: unknown): { expansion: Expansion } | undefined {
  const expansion = isJsonObject(body) && body.expansion;
  // FHIR leaves `contains` out when nothing matches.
  const contains = isJsonObject(expansion) && parseConcepts(expansion.contains ?? []);
  return contains ? { expansion: { contains } } : undefined;
}

/** Returns one option per designation of a concept, or one for its `display` if it has none. */
export function expansionToOptions({ contains = [] }: Expansion = {}): InputOption[] {
  return contains.flatMap(({ code = '', display = '', designation = [] }) =>
    designation.length > 0
      ? designation.map(({ value }) => ({ code, display: value }))
      : { code, display },
  );
}

/**
 * Returns the id for the request, or logs an error if there is none, as for a contained value set
 * ("#id") or a full URL.
 */
export function useValueSetId(valueSet: RawReference): string | undefined {
  const { id } = Reference.parse(valueSet);
  const { reference } = valueSet;
  useEffect(() => {
    if (!id) appLogger.error(`The value set reference "${reference}" has no id`);
  }, [id, reference]);
  return id || undefined;
}
