import type { Route } from '../route';
export default [
  { method: 'GET', path: '/feed/feed-items', answer: ({ collections }) => collections.feedItems },
] satisfies Route[];
