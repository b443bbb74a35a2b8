/*
 * Answers two questions about organisations: which one a task belongs to, and whether the account
 * is a member of the one it names. Membership comes from profileOf, so it follows from the
 * account's active Patients and is not stored separately.
 */
import { requireAccount, requireFields, requireFound } from '../checks';
import { organizationReference } from '../data/organizations';
import { profileOf } from '../profileOf';
import { Refusal, type Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v1/Task/:id/hospital',
    answer(call) {
      requireAccount(call);
      const { taskOrganizations, organizations } = call.collections;
      const task = requireFound(taskOrganizations.find(({ taskId }) => taskId === call.params.id));
      // The task holds only the organisation's id, so a second lookup is needed to build the
      // reference.
      const organization = requireFound(organizations.find(({ id }) => id === task.organizationId));
      return { hospitalReference: organizationReference(organization) };
    },
  },
  {
    method: 'POST',
    path: '/api/v1/access',
    answer(call) {
      const { organizations } = profileOf(requireAccount(call), call.collections);
      const { scope } = requireFields(call.body, 'role', 'scope', 'reason');
      // The scope must equal the whole reference of a joined organisation.
      if (!organizations.some(({ reference }) => reference === scope)) {
        throw new Refusal(403, 'You are not a member of this organisation');
      }
      return {};
    },
  },
] satisfies Route[];
