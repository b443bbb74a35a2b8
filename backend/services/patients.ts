import { requireToken } from '../checks';
import type { Route } from '../route';
import { searchReply } from '../searchReply';

export default [
  {
    method: 'GET',
    path: '/api/v1/patient',
    answer(call) {
      requireToken(call);
      const ids = call.query.getAll('_id');
      return searchReply(
        call.collections.patients.filter(({ id }) => ids.length === 0 || ids.includes(id)),
      );
    },
  },
] satisfies Route[];
