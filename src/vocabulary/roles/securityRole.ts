/*
 * Builds the codings of the granted roles with `roleCoding`, so they have the same `system` as the
 * workflow roles. The form of the code tells the two apart: 'staff' here, but 'WorkflowRole/' and
 * an id there.
 */
import { roleCoding } from './roleCoding';

/** Roles that the back end grants. A request for more permissions names a role by its code. */
export const SecurityRole = {
  caregiver: roleCoding('caregiver', 'Caregiver'),
  contactTracer: roleCoding('contact-tracer', 'Contact Tracer'),
  developer: roleCoding('developer', 'Developer'),
  lambda: roleCoding('lambda', 'Lambda'),
  organizationAdmin: roleCoding('organization-admin', 'Organization Admin'),
  patient: roleCoding('patient', 'Patient'),
  proxyHL7: roleCoding('proxyHL7', 'Proxy HL7'),
  trelvo3CsvLambda: roleCoding('trelvo3CsvLambda', 'Trelvo3 CSV Lambda'),
  kiVoGovtAdmin: roleCoding('kivo-govt-admin', 'KiVo government admin'),
  kiVoOrganizationAdmin: roleCoding('kivo-organization-admin', 'KiVo Organization Admin'),
  staff: roleCoding('staff', 'Staff'),
  support: roleCoding('support', 'Support'),
  teamcity: roleCoding('teamcity', 'TeamCity'),
  user: roleCoding('user', 'User'),
  elevator: roleCoding('elevator', 'Elevator'),
} as const;

/**
 * Holds the coding object and not its code, so a search for 'staff' must compare the `code` field.
 */
export const PractitionerSecurityRoles = [SecurityRole.staff] as const;
