/*
 * Reads a DocumentReference and replaces its security label. Both routes share findDocument, which
 * returns the stored object itself, so a patch is visible to later calls. The lower-case paths
 * also fit "DocumentReference", because matchPath ignores case.
 */
import { requireAccount, requireFields, requireFound } from '../checks';
import { type Call, Refusal, type Route } from '../route';

const findDocument = ({ params, collections }: Call) =>
  requireFound(collections.documentReferences.find(({ id }) => id === params.id));

export default [
  { method: 'GET', path: '/api/v2/documentreference/:id', answer: findDocument },
  {
    method: 'PATCH',
    path: '/api/v2/documentreference/:id',
    answer(call) {
      requireAccount(call);
      const document = findDocument(call);
      if (!Array.isArray(call.body)) throw new Refusal(400, 'The body must be a JSON patch');
      const operations = call.body.map((operation) => requireFields(operation, 'op', 'path'));
      // Every operation is checked before the first is applied, so a refused patch leaves the
      // document as it was.
      if (operations.some(({ op, path }) => op !== 'replace' || path !== '/securityLabel')) {
        throw new Refusal(400, 'Only /securityLabel can be replaced');
      }
      // With several operations the last value wins.
      for (const { value } of operations) document.securityLabel = value;
      return document;
    },
  },
] satisfies Route[];
