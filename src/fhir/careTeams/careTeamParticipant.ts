/*
 * Represents one participant of a care team and derives from its role code what to show for it.
 * The role table drives this: getRole finds the entry, whose label and resource type the display
 * methods use.
 */
import { getCFC } from '../base/codeableConcept';
import { toDisplayString } from '../base/display';
import type { Extensible, RawCodeableConcept, RawPeriod, RawReference } from '../base/raw';
import { Reference } from '../base/reference';

export type RawCareTeamParticipant = Extensible & {
  role?: RawCodeableConcept;
  member?: RawReference;
  onBehalfOf?: RawReference;
  period?: RawPeriod;
};

const careTeamRoles = {
  caregiver: { code: 'caregiver', display: 'Caregiver', resourceType: 'RelatedPerson' },
  careteam: { code: 'careteam', display: 'CareTeam', resourceType: 'CareTeam' },
  doctor: { code: 'doctor', display: 'Doctor', resourceType: 'Practitioner' },
  receiver_org: { code: 'receiver_org', display: 'Organization', resourceType: 'Organization' },
  sender_org: { code: 'sender_org', display: 'Organization', resourceType: 'Organization' },
  surgeon: { code: 'surgeon', display: 'Surgeon', resourceType: 'Practitioner' },
} as const;

/** The constructor copies every field of the raw participant to the instance. */
export class CareTeamParticipant {
  static readonly careTeamRoles = careTeamRoles;

  /**
   * `declare` adds types only, so an instance has just the keys of the raw participant.
   */
  declare role?: RawCodeableConcept;
  declare member?: RawReference;

  constructor(participant: RawCareTeamParticipant) {
    Object.assign(this, participant);
  }

  /**
   * Returns undefined for a code that the table lacks, such as "moa".
   */
  getRole() {
    return Object.values(careTeamRoles).find(({ code }) => code === getCFC(this.role));
  }

  getRoleDisplay(): string | undefined {
    return this.getRole()?.display;
  }

  getMemberName(member?: object | null): string | undefined {
    const role = this.getRole();
    if (!member || !role) return undefined;
    // The type of the role comes after the spread, so it overrides any `resourceType` of the
    // member and decides how the name is formed.
    return toDisplayString({ ...member, resourceType: role.resourceType });
  }

  getMemberReferenceId(): string | undefined {
    return Reference.getReferenceId(this.member);
  }
}
