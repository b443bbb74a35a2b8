import { PATIENT_IS_TREL_VO_EXT_URL } from '@/fhir';
import type { Resource } from '../searchReply';
import { harbourSchools, type Organization, organizationReference } from './organizations';

export type Invitation = {
  id: string;
  organizationId: string;
  organizationName: string;
  /** The Patient that the organisation has made for the invitee. */
  patient: Resource;
  email?: string;
  shortCode?: string;
  /** The sign-up code that this invitation came from. */
  code?: string;
};

export function newInvitation(
  id: string,
  organization: Organization,
  details: Pick<Invitation, 'email' | 'shortCode' | 'code'>,
): Invitation {
  return {
    id,
    organizationId: organization.id,
    organizationName: organization.name,
    patient: {
      resourceType: 'Patient',
      id: `invited-${id}`,
      active: true,
      extension: [{ url: PATIENT_IS_TREL_VO_EXT_URL, valueBoolean: true }],
      ...(details.email && { telecom: [{ system: 'email', value: details.email }] }),
      managingOrganization: organizationReference(organization),
    },
    ...details,
  };
}

export const invitations = [
  newInvitation('harbour', harbourSchools, {
    email: 'sam@velmora.example',
    shortCode: 'join-harbour',
  }),
];

/**
 * Sign-up codes, each with an organisation. Whoever signs up with a code gets an invitation to its
 * organisation.
 */
export const signUpCodes = new Map([['WELCOME1', harbourSchools]]);
