/*
 * Searches the patients of the caller's account and adds resources about them on request. The
 * filters run first, so `_revinclude` gathers only what refers to the patients that were found.
 */
import { requireAccount } from '../checks';
import type { Collections } from '../collections';
import { patientsOf, wrapPatient } from '../profileOf';
import type { Route } from '../route';
import { type Resource, searchReply, subjectOf } from '../searchReply';

/**
 * Finds the resources for `_revinclude` by their subject. The search parameter that `_revinclude`
 * names is ignored.
 */
function reverseIncludes(types: string[], subjects: Resource[], collections: Collections) {
  const references = subjects.map(({ id }) => `Patient/${id}`);
  // Responses hold their resource in a wrapper, so they are unwrapped to be searched together with
  // the other resources.
  const stored = [...collections.resources, ...collections.responses.map((sent) => sent.resource)];
  const about = stored.filter((resource) => references.includes(subjectOf(resource)));
  // Each requested type gets an entry, with an empty list if nothing fits.
  return Object.fromEntries(
    types.map((type) => [type, about.filter(({ resourceType }) => resourceType === type)]),
  );
}

export default [
  {
    method: 'GET',
    path: '/api/v1/patient',
    answer(call) {
      const { query, collections } = call;
      // An absent parameter lets every patient through; a repeated one accepts any of its values.
      const fits = (name: string, value = '') =>
        !query.has(name) || query.getAll(name).includes(value);
      const patients = patientsOf(requireAccount(call), collections);
      const found = patients.filter((patient) => {
        const { isActive, managingOrganization } = wrapPatient(patient);
        return (
          fits('_id', patient.id) &&
          fits('active', String(isActive)) &&
          fits('managingOrganization', managingOrganization?.reference)
        );
      });

      // `Observation:subject` becomes `Observation`.
      const types = query.getAll('_revinclude').map((include) => include.replace(/:.*/, ''));
      return searchReply(found, reverseIncludes(types, found, collections));
    },
  },
] satisfies Route[];
