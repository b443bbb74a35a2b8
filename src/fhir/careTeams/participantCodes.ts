/*
 * Defines codes for participants: coded concepts made by one helper, and two sets of plain
 * strings, each with a union type of the same name.
 */
import type { ValueOf } from '@/vocabulary';
import type { RawCodeableConcept } from '../base/raw';
import { FHIR_STANDARD_URL_BASE } from '../base/urls';

/**
 * The display doubles as the text: ('LOC', 'location') gives one coding with the code "LOC", and
 * "location" as both its display and the text.
 */
const participationType = (code: string, display: string): RawCodeableConcept => ({
  coding: [{ system: `${FHIR_STANDARD_URL_BASE}/fhir/v3/ParticipationType`, code, display }],
  text: display,
});

export const PARTICIPANT_TYPE = {
  admitter: participationType('ADM', 'admitter'),
  subject: participationType('SBJ', 'subject'),
  performer: participationType('PRF', 'performer'),
  location: participationType('LOC', 'location'),
};

export const ParticipantStatus = {
  accepted: 'accepted',
  declined: 'declined',
  tentative: 'tentative',
  needsAction: 'needs-action',
} as const;
export type ParticipantStatus = ValueOf<typeof ParticipantStatus>;

export const ParticipantRequired = {
  required: 'required',
  optional: 'optional',
  informationOnly: 'information-only',
} as const;
export type ParticipantRequired = ValueOf<typeof ParticipantRequired>;
