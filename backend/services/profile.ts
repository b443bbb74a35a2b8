/*
 * Gives the signed-in person's profile and account data, and records their progress in tours.
 */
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
      const earlier = account.tours.find(({ tour_id }) => tour_id === sent.tour_id);
      // An id in the body wins, then that of the stored entry for the same tour, then a new one:
      // with two tours stored, `tour-3`.
      const id = String(sent.id ?? earlier?.id ?? `tour-${account.tours.length + 1}`);
      const tour = { ...sent, id };
      // The entry with the same id is replaced and moves to the end.
      account.tours = [...account.tours.filter((other) => other.id !== id), tour];
      return tour;
    },
  },
] satisfies Route[];
