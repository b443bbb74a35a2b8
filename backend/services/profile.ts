import { requireAccount, requireFields } from '../checks';
import { profileOf } from '../profileOf';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v1/profile/info',
    answer: (call) => profileOf(requireAccount(call), call.collections),
  },
  {
    method: 'GET',
    path: '/api/v1/user/my',
    answer(call) {
      const { userId, email, locale } = requireAccount(call);
      return { id: userId, email, locale };
    },
  },
  {
    method: 'POST',
    path: '/api/v1/usertour',
    answer(call) {
      const account = requireAccount(call);
      const sent = requireFields(call.body, 'user_id', 'tour_id', 'status', 'step');
      const tour = { ...sent, id: String(sent.id ?? `tour-${account.tours.length + 1}`) };
      account.tours = [...account.tours.filter(({ id }) => id !== tour.id), tour];
      return tour;
    },
  },
] satisfies Route[];
