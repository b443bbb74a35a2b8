/*
 * Stores the CarePlans and Patients of a transaction bundle in collections.resources, replacing
 * those with the same type and id. All checks come before the single assignment, so a refused
 * bundle changes nothing.
 */
import { requireFields } from '../checks';
import type { Collections } from '../collections';
import { wrapPatient } from '../profileOf';
import { type Call, Refusal, type Route } from '../route';
import { type Resource, subjectOf } from '../searchReply';

const referenceTo = ({ resourceType, id }: Resource) => `${resourceType}/${id}`;

function readResource(entry: unknown): Resource {
  const { resource } = requireFields(entry, 'resource');
  const { resourceType } = requireFields(resource, 'resourceType', 'id');
  if (resourceType !== 'CarePlan' && resourceType !== 'Patient') {
    throw new Refusal(400, 'Only a CarePlan and a Patient are accepted');
  }
  return resource as Resource;
}

/**
 * The user id of the account that owns the Patient to whom the resource refers. The Patient of a
 * signed-out device has no account.
 */
function ownerOf(resource: Resource, { patients }: Collections): string | null | undefined {
  // Without a subject, subjectOf returns an empty string. That matches no Patient, as each
  // reference contains a slash.
  const subject = patients.find((patient) => referenceTo(patient) === subjectOf(resource));
  return subject && wrapPatient(subject).userId;
}

export default [
  {
    method: 'POST',
    path: '/api/v1/ombrivo/bundle',
    answer({ body, account, collections }: Call) {
      const bundle = requireFields(body, 'resourceType', 'type', 'entry');
      if (bundle.resourceType !== 'Bundle' || bundle.type !== 'transaction') {
        throw new Refusal(400, 'Only a Bundle of the type "transaction" is accepted');
      }
      if (!Array.isArray(bundle.entry)) throw new Refusal(400, 'The entry must be a list');

      // One unacceptable entry throws here and so refuses the whole bundle.
      const resources = bundle.entry.map(readResource);
      const sent = resources.map(referenceTo);
      const isSent = (resource: Resource) => sent.includes(referenceTo(resource));
      // These are the stored versions, so ownership is judged by the subject on record and not by
      // the one just sent.
      const replaced = collections.resources.filter(isSent);
      // A null or undefined owner becomes an empty list, which flatMap drops, so only real user
      // ids are compared below.
      const owners = replaced.flatMap((resource) => ownerOf(resource, collections) ?? []);
      if (owners.some((userId) => userId !== account?.userId)) {
        throw new Refusal(403, 'This CarePlan belongs to somebody else');
      }

      collections.resources = [
        ...collections.resources.filter((resource) => !isSent(resource)),
        ...resources,
      ];
      const updated = replaced.map(referenceTo);
      // If "CarePlan/a" was stored and the bundle holds "CarePlan/a" and "CarePlan/b", `updated`
      // has the first and `created` the second.
      return { created: sent.filter((name) => !updated.includes(name)), updated };
    },
  },
] satisfies Route[];
