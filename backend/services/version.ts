import { requireQuery } from '../checks';
import type { Call, Route } from '../route';

function requireVersionQuery({ query }: Call) {
  // The parameter for the version is optional, because the app has no installed version in a
  // browser.
  for (const name of ['appName', 'env', 'platform']) requireQuery(query, name);
}

export default [
  {
    method: 'GET',
    path: '/api/v1/version/supported',
    answer(call) {
      requireVersionQuery(call);
      return { supported: call.collections.version.supported };
    },
  },
  {
    method: 'GET',
    path: '/cloud/api/v1/version/updateAvailable',
    answer(call) {
      requireVersionQuery(call);
      return { updateAvailable: call.collections.version.updateAvailable };
    },
  },
] satisfies Route[];
