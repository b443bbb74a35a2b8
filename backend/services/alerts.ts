/*
 * Returns the alerts for the roles named in the query, with each message reduced to one language.
 */
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/alert/roles',
    answer({ query, locale, collections }) {
      const roles = query.getAll('roles');
      // An alert without roles is for everybody; one with an empty list reaches nobody.
      return collections.alerts
        .filter((alert) => !alert.roles || alert.roles.some((role) => roles.includes(role)))
        .map(({ id, message, type }) => ({
          id,
          message: typeof message === 'string' ? message : message[locale],
          type,
        }));
    },
  },
] satisfies Route[];
