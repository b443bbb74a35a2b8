import { requireFields } from '../checks';
import { Refusal, type Route } from '../route';
import type { Resource } from '../searchReply';

export default [
  {
    method: 'POST',
    path: '/api/v1/ombrivo/bundle',
    answer({ body, collections }) {
      const bundle = requireFields(body, 'resourceType', 'type', 'entry');
      if (bundle.resourceType !== 'Bundle' || bundle.type !== 'transaction') {
        throw new Refusal(400, 'Only a Bundle of the type "transaction" is accepted');
      }
      if (!Array.isArray(bundle.entry)) throw new Refusal(400, 'The entry must be a list');

      const resources = bundle.entry.map(
        (entry) =>
          requireFields(
            requireFields(entry, 'resource').resource,
            'resourceType',
            'id',
          ) as Resource,
      );
      const reference = ({ resourceType, id }: Resource) => `${resourceType}/${id}`;
      const known = new Set(collections.resources.map(reference));
      const sent = resources.map(reference);
      collections.resources = [
        ...collections.resources.filter((resource) => !sent.includes(reference(resource))),
        ...resources,
      ];
      return {
        created: sent.filter((name) => !known.has(name)),
        updated: sent.filter((name) => known.has(name)),
      };
    },
  },
] satisfies Route[];
