/*
 * Looks up products and their details in the medication database. `useMedicationSearch` supplies
 * the options of a searchable select, and the id of a chosen product can be given to
 * `useProductDetails`, which loads forms, routes and strengths together. Failed requests are
 * turned into empty results here, so callers need no error handling.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { medicationDatabaseApi } from '@/core/endpoints';
import { type RequestDescription, useRequests } from '@/core/requests';
import type { FetchOptions } from '../search/AsyncSelectInput';
import { choiceMessages } from '../select/choiceMessages';

type ProductConcept = { drugbank_pcid?: string; display_name?: string; name?: string } | null;

export type ProductDetails = Record<'forms' | 'routes' | 'strengths', readonly string[]>;

export function useMedicationSearch(): FetchOptions {
  const { formatMessage } = useIntl();
  const { requestAsync } = useRequests();
  return async (name, answer) => {
    const reply = await requestAsync(
      'medicationSearch',
      medicationDatabaseApi.search({ name }),
    ).catch(() => undefined);
    // A failed request and a reply that is not a list both end here, with an error text in place
    // of options.
    if (!Array.isArray(reply)) return answer([], formatMessage(choiceMessages.optionsFailed));
    // `||` also replaces an empty display name with the plain name.
    const options = reply.map((concept: ProductConcept) => ({
      value: concept?.drugbank_pcid,
      label: concept?.display_name || concept?.name,
    }));
    // Drops entries without an id or a text, including null ones.
    answer(options.filter(({ value, label }) => value && typeof label === 'string'));
  };
}

/**
 * Returns undefined without a product and while its details load. A request that fails gives an
 * empty array.
 */
export function useProductDetails(productId: string | undefined): ProductDetails | undefined {
  const { requestAsync } = useRequests();
  const [found, setFound] = useState<{ id: string; details: ProductDetails }>();

  const lookUp = async (name: string, request: RequestDescription, field: string) => {
    const reply = await requestAsync(name, request).catch(() => undefined);
    const texts: unknown[] = Array.isArray(reply) ? reply.map((record) => record?.[field]) : [];
    // Keeps the first of equal texts in the order of the reply, so "tablet", "tablet", "capsule"
    // become "tablet", "capsule".
    return [...new Set(texts.filter((text) => typeof text === 'string'))];
  };
  // As an effect event it sees the current `requestAsync` without being a dependency, so only a
  // new product id starts a request.
  const load = useEffectEvent(async (id: string) => {
    // `lookUp` catches its own failure, so one failed request leaves the other two lists intact.
    const [forms, routes, strengths] = await Promise.all([
      lookUp('forms', medicationDatabaseApi.getFormsByProductConcept(id), 'form'),
      lookUp('routes', medicationDatabaseApi.getRoutesByProductConcept(id), 'route'),
      lookUp('strengths', medicationDatabaseApi.getStrengthsByProductConcept(id), 'strengths'),
    ]);
    setFound({ id, details: { forms, routes, strengths } });
  });
  useEffect(() => {
    if (productId) void load(productId);
  }, [productId]);

  // The id is compared so that details of the previous product are not shown for a new one.
  return found?.id === productId ? found?.details : undefined;
}
