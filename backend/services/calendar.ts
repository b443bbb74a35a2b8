/*
 * Returns the medication requests of the given subjects together with their timings, for
 * reminders. Both records in the reply use the same "MedicationRequest/id" keys, so a timing can
 * be traced to its request.
 */
import { requireAccount, requireQuery } from '../checks';
import { patientsOf } from '../profileOf';
import { Refusal, type Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v1/calendar/reminders',
    answer(call) {
      const { query, collections } = call;
      // patientsOf also returns inactive Patients, so their reminders stay available.
      const own = patientsOf(requireAccount(call), collections).map(({ id }) => `Patient/${id}`);
      requireQuery(query, 'subject');
      const subjects = query.getAll('subject');
      // One foreign subject refuses the whole call; the reply is not cut down to the account's
      // own.
      if (!subjects.every((subject) => own.includes(subject))) {
        throw new Refusal(403, 'A subject does not belong to this account');
      }
      const found = collections.medicationRequests
        .filter(({ subject }) => subjects.includes(subject.reference))
        .map((request) => [`MedicationRequest/${request.id}`, request] as const);
      const timings = found.map(([key, request]) => [
        key,
        request.dosageInstruction.map(({ timing }) => timing),
      ]);
      return { results: Object.fromEntries(timings), resources: Object.fromEntries(found) };
    },
  },
] satisfies Route[];
