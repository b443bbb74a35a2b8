/*
 * Lists the contact roles of HL7 v2 table 0131 as options, each pairing a code with the message
 * that labels it.
 */
import { contactMessages } from './contactMessages';

/**
 * Shared by all options, because a short code such as C or N identifies a role only together with
 * its system.
 */
const system = 'http://hl7.org/fhir/v2/0131';

export const contactRoleOptions = [
  { system, code: 'BP', message: contactMessages.billingContactPerson },
  { system, code: 'C', message: contactMessages.emergencyContact },
  { system, code: 'CP', message: contactMessages.contactPerson },
  { system, code: 'E', message: contactMessages.employer },
  { system, code: 'EP', message: contactMessages.emergencyContactPerson },
  { system, code: 'F', message: contactMessages.federalAgency },
  { system, code: 'I', message: contactMessages.insuranceCompany },
  { system, code: 'N', message: contactMessages.nextOfKin },
  { system, code: 'O', message: contactMessages.other },
  { system, code: 'PR', message: contactMessages.personPreparingReferral },
  { system, code: 'S', message: contactMessages.stateAgency },
  { system, code: 'U', message: contactMessages.unknown },
] as const;
