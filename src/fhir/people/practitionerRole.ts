/*
 * Links a practitioner to an organisation by two references and keeps what the practitioner does
 * there in the `code` list. User roles and workflow roles share that list: `role` reads the first
 * entry whatever its kind, while `workflowRole` searches all entries by coding system. The builder
 * creates one entry of either kind, and the workflow setter edits the stored workflow role or
 * appends one, so the position of the other entries stays the same.
 */
import { CODING_SYSTEM_WORKFLOW_ROLE, UserRoleCodeSystem, type ValueOf } from '@/vocabulary';
import { CodeableConcept, getCFC } from '../base/codeableConcept';
import { Identifier } from '../base/identifier';
import { extensionProperty, identifierProperty, objectProperty } from '../base/properties';
import type {
  RawCodeableConcept,
  RawCoding,
  RawContactPoint,
  RawReference,
  RawResource,
} from '../base/raw';
import { Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { MODEL_PAGE_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';
import { emailProperty } from './contactProperties';
import { MANAGING_USER_EXT_URL } from './practitioner';

export const EMAIL_SUBSCRIPTION_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/emailSubscription`;
export const FORCE_FILTER_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/forceFilter`;

export const EmailSubscriptions = { digest: 'digest', reminder: 'reminder' } as const;
/**
 * Shares its name with the object above, so one import serves both as a value and as a type.
 */
export type EmailSubscriptions = ValueOf<typeof EmailSubscriptions>;

export type RawPractitionerRole = RawResource & {
  active?: boolean;
  practitioner?: RawReference;
  organization?: RawReference;
  code?: RawCodeableConcept[];
  specialty?: RawCodeableConcept[];
  telecom?: RawContactPoint[];
};

/**
 * `system` comes after the spread, so it replaces the system of the given coding. Without it,
 * `workflowRole` would not find the concept again.
 */
const workflowRoleConcept = (coding: RawCoding): RawCodeableConcept => ({
  coding: [{ ...coding, system: CODING_SYSTEM_WORKFLOW_ROLE }],
});

/** A practitioner's role in one organisation. */
export class PractitionerRole extends withProperties(
  DomainResource<RawPractitionerRole>,
  ['organization', 'practitioner', 'code', 'active', 'telecom', 'specialty'],
  {
    email: emailProperty,
    userId: identifierProperty(Identifier.userIdIdentifier),
    emailSubscription: extensionProperty(EMAIL_SUBSCRIPTION_EXT_URL, 'valueString'),
    managingUser: extensionProperty(MANAGING_USER_EXT_URL, 'valueString'),
    forceFilter: objectProperty<object | undefined>(FORCE_FILTER_EXT_URL),
  },
) {
  static readonly resourceType = 'PractitionerRole';

  /** If `role` is a string, it names a user role. A reference stands for a workflow role. */
  static build(
    role: string | RawReference,
    practitionerId: string,
    organizationId: string,
    email?: string,
    userId?: string,
    id?: string,
  ): PractitionerRole {
    // For a workflow role the reference text itself becomes the code: { reference: 'x', display:
    // 'X' } is stored with code 'x'. `workflowRoleReference` turns it back into a reference.
    const concept =
      typeof role === 'string'
        ? new CodeableConcept(role, UserRoleCodeSystem).toObject()
        : workflowRoleConcept({ code: role.reference, display: role.display });
    const practitionerRole = new PractitionerRole({
      ...(id && { id }),
      active: true,
      code: [concept],
      practitioner: { reference: Reference.buildUriString(practitionerId, 'Practitioner') },
      organization: { reference: Reference.buildUriString(organizationId, 'Organization') },
    });
    if (userId) practitionerRole.userId = userId;
    if (email) practitionerRole.email = email;
    return practitionerRole;
  }

  get role(): string | undefined {
    // The order of `code` matters here: a workflow role in first place is returned as the role.
    return getCFC(this.code?.[0]);
  }

  get workflowRole(): RawCoding | undefined {
    // Concepts without codings add nothing to the list. Without a `code` list the result is
    // undefined.
    const codings = this.code?.flatMap(({ coding }) => coding ?? []);
    return codings?.find(({ system }) => system === CODING_SYSTEM_WORKFLOW_ROLE);
  }

  /** Stores a copy: the given coding is often a row of the shared role table. */
  set workflowRole(coding: RawCoding) {
    // The getter returns the coding object found inside `code`, so Object.assign edits that object
    // in place. Its system stays, and a new coding without a display clears the old display.
    const stored = this.workflowRole;
    if (stored) Object.assign(stored, { code: coding.code, display: coding.display });
    else this.code = [...(this.code ?? []), workflowRoleConcept(coding)];
  }

  get workflowRoleReference(): RawReference | undefined {
    return this.workflowRole && { reference: this.workflowRole.code };
  }
}
