/*
 * Holds the table that links fields of a Patient or RelatedPerson to the codes, ids and converter
 * of the facts made from them. `importResource` looks a row up by field name, resource type and
 * system together, then copies its codes and ids into the fact and calls `transform.in` on the
 * field's content. The lookup takes the first match, so a second row with the same three keys
 * would have no effect there.
 */
import { Identifier, PREFERRED_CONTACT_WINDOW_EXT_URL, type RawCoding } from '@/fhir';
import { demographicConverters } from './demographicConverters';
import type { FactValue } from './fact';

/**
 * One row of the table. The first three properties are the lookup key; the others describe the
 * resulting fact. For example, `name` occurs twice, once for each resource type, with different
 * link ids and sync ids.
 */
type ImportableType = {
  /** Name of the field in the resource. */
  type: string;
  /**
   * Part of the key, because the same field can mean different things: the name in a RelatedPerson
   * is described as that of the guarantor.
   */
  resourceType: 'Patient' | 'RelatedPerson';
  /** Selects one of several identifiers by its system, or one of several extensions by its URL. */
  system?: string;
  /**
   * Becomes the description of the fact unchanged.
   */
  description: { en: string };
  /**
   * May be empty, as in the rows for `telecom`; such facts cannot be found by a SNOMED code.
   */
  snomed: RawCoding[];
  /**
   * Copied into the fact, so a changed id would no longer agree with facts that were stored
   * before.
   */
  linkId: string;
  /**
   * A list because facts hold their sync ids as a list. It may be empty, as in the row for the
   * hospital number.
   */
  syncId: RawCoding[];
  /**
   * The parameter type `never` lets converters with different input types share one table. The
   * price is that the compiler cannot check the argument: a caller has to cast, as
   * `importResource` does, and must pick the row by its key first.
   */
  transform: { in: (value: never) => FactValue; out: (data: FactValue) => unknown };
};

/**
 * Wraps one code in the list form that `syncId` needs, with the same display text for each row.
 */
const syncIds = (code: string): RawCoding[] => [{ code, display: 'Sync ID' }];

/**
 * Fields of a Patient or RelatedPerson that become facts. Each has the link id and the sync id of
 * the platform's question about the same field.
 */
export const IMPORTABLE_TYPES: readonly ImportableType[] = [
  {
    type: 'name',
    resourceType: 'Patient',
    description: { en: 'Human Name' },
    snomed: [{ code: '703503000', display: 'Name' }],
    linkId: '54a8ca02-e96b-4bdd-a9fd-4407bebbbd68',
    syncId: syncIds('df4b9c74d32e7fbd3e70a2b3e63fbff7b7085cd6fd9c32323bfbed2f78927647'),
    transform: demographicConverters.name,
  },
  {
    type: 'name',
    resourceType: 'RelatedPerson',
    description: { en: 'Guarantor name' },
    snomed: [{ code: '398079003', display: 'Guarantor name' }],
    linkId: 'b0aeaff5-97af-4311-9351-64f92f73e059',
    syncId: syncIds('3d51ffe0d3a2e7266c18a21b62c2a8e810e98ea3cf70d4821aa081bace20b4e9'),
    transform: demographicConverters.name,
  },
  {
    type: 'telecom',
    resourceType: 'Patient',
    description: { en: 'telecom' },
    snomed: [],
    linkId: '88040c89-5d76-4957-8ba2-889998531b00',
    syncId: syncIds('b6c8572c321d719bb49e2d903bcaf18f9d0e63a309581895a77b3cfedf42127d'),
    transform: demographicConverters.telecom,
  },
  {
    type: 'telecom',
    resourceType: 'RelatedPerson',
    description: { en: 'telecom' },
    snomed: [],
    linkId: '427294ad-3e3c-4be2-a5d9-c4956da543f1',
    syncId: syncIds('eab8039a44b82c25718e4b58a98f738ffebbbe21b8db0fa4a04f075cedcae026'),
    transform: demographicConverters.telecom,
  },
  {
    type: 'birthDate',
    resourceType: 'Patient',
    description: { en: 'Date of birth' },
    snomed: [{ code: '184099003', display: 'Date of birth' }],
    linkId: 'e3ad93c1-8c8d-4120-88f8-1288211ffe0a',
    syncId: syncIds('89efebf3a8dcead29e7abd58472d36d3ff2365151c913ef606bc0f8c44648c65'),
    transform: demographicConverters.birthDate,
  },
  {
    type: 'identifier',
    resourceType: 'Patient',
    system: Identifier.phnIdentifier.system,
    description: { en: 'Personal Health Number' },
    snomed: [],
    linkId: '1c44ae7c-73f7-406f-9897-428548a40a84',
    syncId: syncIds('8f6c4c544b259bcee6f80e6661d8a37281faf13ea50cff8e84a2d0abb915d90c'),
    transform: demographicConverters.identifier,
  },
  {
    type: 'identifier',
    resourceType: 'Patient',
    system: Identifier.hospitalPatientIdentifier.system,
    description: { en: 'Hospital reference number ' },
    snomed: [{ code: '185975009', display: 'Hospital reference number ' }],
    linkId: '',
    syncId: [],
    transform: demographicConverters.identifier,
  },
  {
    type: 'relationship',
    resourceType: 'RelatedPerson',
    description: { en: 'Relationship' },
    snomed: [{ code: '263498003', display: 'Relationship' }],
    linkId: '851f2e09-ef32-47a2-b2b1-5b8ce25e89b6',
    syncId: syncIds('285744b60cd777048449fb4d51fdc4861e5b570c5321976450dfec6a513e7e16'),
    transform: demographicConverters.relationship,
  },
  {
    type: 'gender',
    resourceType: 'Patient',
    description: { en: 'Gender' },
    snomed: [{ code: '734000001', display: 'Biological sex' }],
    linkId: 'a4e4e1a5-e917-40f8-b3fa-a102e5739eaf',
    syncId: syncIds('a14bfeebaa7da8c2a4180d27aab990017e6985024f0258f62cffc7284b9a4a4f'),
    transform: demographicConverters.gender,
  },
  {
    type: 'extension',
    resourceType: 'RelatedPerson',
    system: PREFERRED_CONTACT_WINDOW_EXT_URL,
    description: { en: 'extension contact window' },
    snomed: [{ code: '7389001', display: 'Time frame' }],
    linkId: 'a78009eb-921a-4d6b-9e85-98ee23a5e289',
    syncId: syncIds('fc7a3c5ed9611cb8e7d1eae4df0a0c092ad0aadcbad62bbdeafdbf2445712cf2'),
    transform: demographicConverters.extension,
  },
];
