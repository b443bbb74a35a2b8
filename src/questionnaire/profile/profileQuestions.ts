/*
 * Ties the fixed link ids of the profile questions to the transforms that move their values to and
 * from FHIR resources. The patient map and the related person map have the same shape, so the
 * functions that build answers take either one. A lookup that finds nothing raises no error:
 * `buildStateAnswers` skips the question, and `buildQrAnswerInternal` falls back on the general
 * converter.
 */
import {
  type FieldTransform,
  patientFhirTransforms,
  relatedPersonFhirTransforms,
} from './fieldTransforms';

/** Transforms by link id. The questions of the profile questionnaires have fixed link ids. */
export type ProfileMap = ReadonlyMap<string, FieldTransform>;

/**
 * The default map of `buildQrAnswer`. Each key must equal the link id in the questionnaire
 * exactly; after a change on one side only, the question silently loses its prefilled value.
 */
export const PROFILE_QR_TO_PATIENT: ProfileMap = new Map([
  ['54a8ca02-e96b-4bdd-a9fd-4407bebbbd68', patientFhirTransforms.officialName],
  ['96a78890-1dbc-490f-bc38-04f38712fa47', patientFhirTransforms.previousName],
  ['88040c89-5d76-4957-8ba2-889998531b00', patientFhirTransforms.telecom],
  ['e3ad93c1-8c8d-4120-88f8-1288211ffe0a', patientFhirTransforms.birthDate],
  ['7bc78dfd-eadd-431a-87c8-c17800a1ba0c', patientFhirTransforms.maritalStatus],
  ['99d268ff-9b19-455a-8d68-f9a9adebf2a6', patientFhirTransforms.preferredAddress],
  ['36d46e76-b593-4337-8b8f-ce56c19baba2', patientFhirTransforms.previousAddress],
  ['4c46e2e4-ece0-455b-a714-0bd308fd514e', patientFhirTransforms.postalAddress],
  ['a4e4e1a5-e917-40f8-b3fa-a102e5739eaf', patientFhirTransforms.gender],
  ['1c44ae7c-73f7-406f-9897-428548a40a84', patientFhirTransforms.phnIdentifier],
  ['4f4bb806-7baa-49a9-9f59-1cbba0f8030f', patientFhirTransforms.communication],
  ['c409251a-45da-4c4d-9508-b8ba6eb34650', patientFhirTransforms.nextOfKinContact],
  ['88e33b55-a18d-44c7-9c23-124936833caf', patientFhirTransforms.emergencyContact],
  ['a803a419-c0cc-44e1-9a1f-0606798398a5', patientFhirTransforms.citizenshipExt],
  ['a8e9c8ce-c0b6-4278-b9b1-59fb1fbe7326', patientFhirTransforms.recentlyInEvExt],
  ['61c60d56-7922-4feb-8789-05dc3ca62f07', patientFhirTransforms.dateArrivedInEvExt],
  ['637b25e0-91a6-41bb-aeb4-7f080e33a6cf', patientFhirTransforms.currentAddressAge],
  ['795f75d6-943d-4c71-a96d-31f1ec176f1a', patientFhirTransforms.religionExt],
  ['07e50818-d1db-4278-a8e1-1430cdc705c6', patientFhirTransforms.profilePhoto],
]);

/**
 * The default map of `buildRelatedPersonQrAnswer`. Name and telecom reuse the patient transforms,
 * so a change to either of those affects both kinds of person. No link id occurs in both maps, so
 * looking up a question in the wrong one finds nothing rather than a wrong field.
 */
export const PROFILE_QR_TO_RELATED_PERSON: ProfileMap = new Map([
  ['b0aeaff5-97af-4311-9351-64f92f73e059', patientFhirTransforms.officialName],
  ['427294ad-3e3c-4be2-a5d9-c4956da543f1', patientFhirTransforms.telecom],
  ['851f2e09-ef32-47a2-b2b1-5b8ce25e89b6', relatedPersonFhirTransforms.relationship],
  ['a78009eb-921a-4d6b-9e85-98ee23a5e289', relatedPersonFhirTransforms.contactWindow],
]);
