import { resourceFactory, useResourceQuery } from '@/core/query';
import { type RawReference, Reference } from '@/fhir';
import type { InputOption } from '../inputProps';

type Concept = { code?: string; display?: string; designation?: { value?: string }[] };
type Expansion = { contains?: Concept[] };

const valueSetExpansion = resourceFactory.makeCustomQueryDocument<{ expansion?: Expansion }>(
  { type: 'ValueSet', path: 'v1/ValueSet/{args.id}/$expand' },
  ['expansion'],
);

/** The options that the back end lists for a value set, once they are there. */
export function useValueSetOptions(valueSet: RawReference) {
  const { id } = Reference.parse(valueSet);
  const { data, loading, error } = useResourceQuery(valueSetExpansion, { variables: { id } });
  return { options: data && toOptions(data.expansion), isLoading: loading, error };
}

function toOptions({ contains = [] }: Expansion = {}): InputOption[] {
  return contains.flatMap(({ code = '', display = '', designation = [] }) =>
    designation.length > 0
      ? designation.map(({ value }) => ({ code, display: value }))
      : { code, display },
  );
}
