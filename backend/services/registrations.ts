/*
 * Lets people join organizations with a registration code, edit their registration and leave
 * again. Each membership is a Patient of its own, tied to the account by an identifier and to the
 * organization by `managingOrganization`. Categories and the occupation are not fields of that
 * Patient but Observations in `collections.resources` that refer to it. Joining and editing both
 * update them through `setCategories` and then `setOccupation`, and read them back afterwards for
 * the reply.
 */
import { randomUUID } from 'node:crypto';
import { getCFC, Identifier, type RawCodeableConcept, Reference } from '@/fhir';
import { isRecord, requireAccount, requireFields, requireFound } from '../checks';
import type { Collections } from '../collections';
import { organizationReference } from '../data/organizations';
import {
  categoryObservation,
  categoryReference,
  occupationObservation,
} from '../data/registrationCodes';
import { patientsOf, wrapPatient } from '../profileOf';
import { type Call, Refusal, type Route } from '../route';
import { type Resource, subjectOf } from '../searchReply';

const base = '/api/v1/ombrivo';

/** People copy codes from paper: blanks and letter case don't count. */
function findCode(typed: unknown, { registrationCodes, organizations }: Collections) {
  // `ab 12c` becomes `AB12C`, which has to equal the stored code exactly.
  const wanted = String(typed).replaceAll(/\s/g, '').toUpperCase();
  const code = registrationCodes.find((entry) => entry.code === wanted);
  const organization = organizations.find(({ id }) => id === code?.organizationId);
  // Gives a copy of the entry with its organization added. A code whose organization is not stored
  // counts as not found.
  return code && organization && { ...code, organization };
}

const categoriesOf = (id: string | undefined, { organizationCategories }: Collections) =>
  organizationCategories.filter(({ organizationId }) => organizationId === id);

const organizationOf = (patient: Resource) => wrapPatient(patient).managingOrganization?.reference;

/**
 * Only an explicit `active: false` ends a membership; a patient without that field still counts.
 * Patients without an organization are left out.
 */
const memberships = (call: Call) =>
  patientsOf(requireAccount(call), call.collections).filter(
    (patient) => organizationOf(patient) && patient.active !== false,
  );

const observationsOf = ({ id }: Resource, { resources }: Collections) =>
  resources.filter(
    (resource) =>
      resource.resourceType === 'Observation' && subjectOf(resource) === `Patient/${id}`,
  );

/**
 * The fallback to a string lets callers use `startsWith` on the result.
 */
const valueCodeOf = ({ valueCodeableConcept }: Resource) =>
  getCFC(valueCodeableConcept as RawCodeableConcept | undefined) ?? '';

/**
 * Both callers run this before they store anything, so a malformed list changes nothing.
 */
function readReferences(categories: unknown): unknown[] {
  if (!Array.isArray(categories)) throw new Refusal(400, 'The categories must be a list');
  return categories.map((category) => requireFields(category, 'reference').reference);
}

/** Ends the Observations of dropped categories and adds one for each new category. */
function setCategories(patient: Resource, references: unknown[], collections: Collections): void {
  // Observations with an `effectivePeriod` have ended already. Leaving them out keeps their end
  // date and lets a category that was dropped earlier be chosen again, as a new Observation.
  const current = observationsOf(patient, collections).filter(
    (observation) =>
      valueCodeOf(observation).startsWith('TrelvoCategory/') && !observation.effectivePeriod,
  );
  // If A and B are held and B and C are sent, A gets an end date, B stays untouched and the loop
  // further down adds C.
  for (const observation of current) {
    if (references.includes(valueCodeOf(observation))) continue;
    observation.effectivePeriod = { end: new Date().toISOString() };
  }

  // Still lists the categories that were ended just now. They were not among the references, so
  // the loop below skips them anyway.
  const held = current.map(valueCodeOf);
  // Walks through the organization's own categories and not the sent references, so a reference to
  // another organization's category adds nothing.
  for (const category of categoriesOf(
    Reference.getReferenceId(organizationOf(patient)),
    collections,
  )) {
    const { reference } = categoryReference(category);
    // A disabled category can't be newly chosen, but one that is already held stays as long as it
    // is still sent.
    if (!category.enabled || !references.includes(reference) || held.includes(reference)) continue;
    collections.resources.push(categoryObservation(randomUUID(), patient.id, category));
  }
}

function setOccupation(patient: Resource, occupation: unknown, collections: Collections): void {
  // Without an occupation in the request the stored one stays as it is.
  if (!isRecord(occupation)) return;
  // The id is fixed for each patient, so a new occupation replaces the earlier one.
  const id = `occupation-${patient.id}`;
  // Assigns a new array, so a reference to `collections.resources` taken before this call is out
  // of date afterwards.
  collections.resources = [
    ...collections.resources.filter((resource) => resource.id !== id),
    occupationObservation(id, patient.id, occupation),
  ];
}

/** Reads only those fields of a sent Patient that the person may change. */
function readDetails(patient: unknown) {
  // `extension` is optional: left out, it is undefined, and an edit then overwrites the stored
  // value with that.
  const { name, telecom, extension } = requireFields(patient, 'name', 'telecom');
  return { name, telecom, extension };
}

export default [
  {
    method: 'GET',
    path: `${base}/registrationCode/:code/verify`,
    answer({ params, collections }) {
      const found = findCode(params.code, collections);
      if (!found) return { valid: false };
      // Only the categories that the code itself assigns; without any, the reply has no `category`
      // field.
      const assigned = categoriesOf(found.organizationId, collections)
        .filter(({ id }) => found.categoryIds.includes(id))
        .map(categoryReference);
      return {
        valid: true,
        data: {
          code: found.code,
          organization: organizationReference(found.organization),
          ...(assigned.length > 0 && { category: { reference: assigned } }),
        },
      };
    },
  },
  {
    method: 'GET',
    path: `${base}/registrationCode/:code/categories`,
    answer({ params, collections }) {
      const found = findCode(params.code, collections);
      // An unknown code gives `valid: false` and an empty list, since no category belongs to an
      // undefined organization.
      return { valid: Boolean(found), results: categoriesOf(found?.organizationId, collections) };
    },
  },
  {
    method: 'GET',
    path: `${base}/registrationOrganization/:id/categories`,
    answer({ params, collections }) {
      const { id } = requireFound(collections.organizations.find((one) => one.id === params.id));
      return { results: categoriesOf(id, collections) };
    },
  },
  {
    method: 'POST',
    path: `${base}/register`,
    answer(call) {
      const { collections } = call;
      const { userId } = requireAccount(call);
      const body = requireFields(call.body, 'code', 'patient', 'device', 'selectedCategories');
      const references = readReferences(body.selectedCategories);
      const found = findCode(body.code, collections);
      if (!found) throw new Refusal(400, 'The code is not valid');
      const organization = organizationReference(found.organization);
      // Looks at active memberships only, so a person who has left can join again and then gets a
      // new Patient.
      if (memberships(call).some((held) => organizationOf(held) === organization.reference)) {
        throw new Refusal(409, 'You have joined this organization already');
      }

      // The sent details come last but can't replace the id, the identifier or the organization,
      // because `readDetails` passes on just three fields.
      const patient: Resource = {
        resourceType: 'Patient',
        id: randomUUID(),
        meta: { created: new Date().toISOString() },
        active: true,
        identifier: [{ system: Identifier.userIdIdentifier.system, value: userId }],
        managingOrganization: organization,
        ...readDetails(body.patient),
      };
      collections.patients.push(patient);
      setCategories(patient, references, collections);
      setOccupation(patient, body.occupation, collections);
      const observations = observationsOf(patient, collections);
      return { data: { patient: Reference.to(wrapPatient(patient)), organization, observations } };
    },
  },
  {
    method: 'POST',
    path: `${base}/organization/leave`,
    answer(call) {
      const joined = memberships(call);
      const body = requireFields(call.body, 'patientReference', 'organizationReference');
      // Both references have to fit the same active membership. After leaving, the patient is no
      // longer in `joined`, so a second request is refused.
      const patient = joined.find(
        (held) =>
          `Patient/${held.id}` === body.patientReference &&
          organizationOf(held) === body.organizationReference,
      );
      // Leaving keeps the Patient and its Observations in the collections.
      requireFound(patient).active = false;
      return { status: 'success' };
    },
  },
  {
    method: 'PUT',
    path: `${base}/editOrganizationRegistration/:id`,
    answer(call) {
      const { collections, params } = call;
      // Searches the caller's active memberships only, so neither another account's patient nor
      // one that has left can be edited.
      const patient = requireFound(memberships(call).find(({ id }) => id === params.id));
      const body = requireFields(call.body, 'categories', 'observations');
      const references = readReferences(body.categories);
      // Changes the stored object in place. Without `patient` in the body, only the categories and
      // the occupation are updated.
      if (body.patient) Object.assign(patient, readDetails(body.patient));
      setCategories(patient, references, collections);
      setOccupation(patient, body.occupation, collections);
      return {
        status: 'success',
        data: { patient, observations: observationsOf(patient, collections) },
      };
    },
  },
] satisfies Route[];
