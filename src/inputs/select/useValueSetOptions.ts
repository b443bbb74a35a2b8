import { useIntl } from 'react-intl';
import { resourceFactory, useResourceQuery } from '@/core/query';
import type { RawReference } from '@/fhir';
import {
  type Expansion,
  expansionToOptions,
  parseExpansionReply,
  useValueSetId,
} from './valueSetExpansion';

const expansionQuery = resourceFactory.makeCustomQueryDocument<{ expansion?: Expansion }>(
  {
    type: 'ValueSet',
    path: 'v1/ValueSet/{args.id}/$expand?{args.qs}',
    parseReply: parseExpansionReply,
  },
  ['expansion'],
);

/**
 * Loads the options of a value set, cached by language. `retry` is undefined if the value set has
 * no id, because then nothing can be requested.
 */
export function useValueSetOptions(valueSet: RawReference) {
  const { locale } = useIntl();
  const id = useValueSetId(valueSet);
  const { data, loading, error, refetch } = useResourceQuery(expansionQuery, {
    variables: { id, qs: { displayLanguage: locale } },
    skip: !id,
  });
  return {
    options: data && expansionToOptions(data.expansion),
    isLoading: loading,
    hasFailed: !id || Boolean(error && !data && !loading),
    retry: id ? refetch : undefined,
  };
}
