import { requireAccount } from '../checks';
import { patientsOf } from '../profileOf';
import type { Route } from '../route';
import { searchReply } from '../searchReply';

export default [
  {
    method: 'GET',
    path: '/api/v1/patient',
    answer(call) {
      const own = patientsOf(requireAccount(call), call.collections);
      const ids = call.query.getAll('_id');
      return searchReply(own.filter(({ id }) => ids.length === 0 || ids.includes(id)));
    },
  },
] satisfies Route[];
