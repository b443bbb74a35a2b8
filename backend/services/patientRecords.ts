/*
 * Keeps immunizations and medication statements, each in its own collection. One function builds
 * the routes for both from a short description, so a change to a handler affects both kinds of
 * record.
 */
import { randomUUID } from 'node:crypto';
import { requireFields, requireFound, requireQuery } from '../checks';
import { EVERY_PATIENT } from '../data/patientRecords';
import { json } from '../reply';
import type { Call, Route } from '../route';
import { type Resource, searchReply } from '../searchReply';

type Records = {
  path: string;
  collection: 'immunizations' | 'medicationStatements';
  /** The field that refers to the patient, and the search parameter of the same name. */
  owner: string;
  /**
   * Checked when a record is created and when it is replaced, in addition to `resourceType`.
   */
  requiredFields: string[];
};

/**
 * Routes to search, create, replace and delete records. They need no token, because a device's own
 * patient has no account.
 */
function routesOf({ path, collection, owner, requiredFields }: Records): Route[] {
  // `id` comes last, so that it wins over an id in the body: a record's id is chosen here and
  // survives a replacement.
  const read = (body: unknown, id: string) =>
    ({ ...requireFields(body, 'resourceType', ...requiredFields), id }) as Resource;
  const find = ({ collections, params }: Call) =>
    requireFound(collections[collection].find(({ id }) => id === params.id));

  return [
    {
      method: 'GET',
      path,
      answer({ collections, query }) {
        // Records that refer to `EVERY_PATIENT` turn up in every search, whichever patient it
        // names.
        const owners: unknown[] = [requireQuery(query, owner), EVERY_PATIENT];
        // A record may lack the field, as `patient` is not required for immunizations, hence the
        // optional access.
        const isOwned = (record: Resource) =>
          owners.includes((record[owner] as { reference?: string } | undefined)?.reference);
        return searchReply(collections[collection].filter(isOwned));
      },
    },
    {
      method: 'POST',
      path,
      answer({ collections, body }) {
        const created = read(body, randomUUID());
        collections[collection].push(created);
        return created;
      },
    },
    {
      method: 'PUT',
      path: `${path}/:id`,
      answer(call) {
        const records = call.collections[collection];
        const stored = find(call);
        const replacement = read(call.body, stored.id);
        // Replaces the whole record, so fields that the body leaves out are gone. The place in the
        // list stays the same.
        records[records.indexOf(stored)] = replacement;
        return replacement;
      },
    },
    {
      method: 'DELETE',
      path: `${path}/:id`,
      answer(call) {
        const records = call.collections[collection];
        // `requireFound` inside `find` matters here: for a missing record `indexOf` would give -1,
        // and `splice` would remove the last record.
        records.splice(records.indexOf(find(call)), 1);
        return json(204);
      },
    },
  ];
}

export default [
  ...routesOf({
    path: '/api/v1/immunization',
    collection: 'immunizations',
    owner: 'patient',
    requiredFields: ['status', 'vaccineCode'],
  }),
  ...routesOf({
    path: '/api/v1/MedicationStatement',
    collection: 'medicationStatements',
    owner: 'subject',
    requiredFields: ['status', 'subject', 'medicationCodeableConcept'],
  }),
];
