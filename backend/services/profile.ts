import { requireFields, requireToken } from '../checks';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v1/profile/info',
    answer(call) {
      requireToken(call);
      return call.collections.profile;
    },
  },
  {
    method: 'GET',
    path: '/api/v1/user/my',
    answer(call) {
      requireToken(call);
      const { userId, email, locale } = call.collections.profile;
      return { id: userId, email, locale };
    },
  },
  {
    method: 'POST',
    path: '/api/v1/usertour',
    answer(call) {
      requireToken(call);
      const sent = requireFields(call.body, 'user_id', 'tour_id', 'status', 'step');
      const { profile } = call.collections;
      const tour = { ...sent, id: String(sent.id ?? `tour-${profile.tours.length + 1}`) };
      profile.tours = [...profile.tours.filter(({ id }) => id !== tour.id), tour];
      return tour;
    },
  },
] satisfies Route[];
