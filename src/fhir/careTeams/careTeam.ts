/*
 * Wraps a care team resource and manages its participant list. Adding, removing and searching work
 * on the raw `participant` array, where the role of an entry is the code that getCFC reads from
 * it. The static role search follows nested teams by id through a list that the caller supplies,
 * while the instance methods stay within one team.
 */
import type { ValueOf } from '@/vocabulary';
import { getCFC } from '../base/codeableConcept';
import type { RawReference, RawResource } from '../base/raw';
import { isEqualReference, type Referable, Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import type { RawCareTeamParticipant } from './careTeamParticipant';

export const CareTeamStatus = {
  proposed: 'proposed',
  active: 'active',
  suspended: 'suspended',
  inactive: 'inactive',
  enteredInError: 'entered-in-error',
} as const;
export type CareTeamStatus = ValueOf<typeof CareTeamStatus>;

/** A participant in the role "careteam" is a nested care team. */
export const CareTeamRole = {
  sender: 'sender_org',
  receiver: 'receiver_org',
  surgeon: 'surgeon',
  caregiver: 'caregiver',
  careteam: 'careteam',
  doctor: 'doctor',
  moa: 'moa',
} as const;
export type CareTeamRole = ValueOf<typeof CareTeamRole>;

export type RawCareTeam = RawResource & {
  name?: string;
  status?: string;
  subject?: RawReference;
  participant?: RawCareTeamParticipant[];
};

/**
 * The role search needs no more than these fields, so it takes raw teams and wrappers alike.
 */
type Team = Pick<RawCareTeam, 'resourceType' | 'id' | 'participant'>;

export class CareTeam extends withProperties(
  DomainResource<RawCareTeam>,
  ['name', 'subject', 'participant'],
  {},
) {
  static readonly resourceType = 'CareTeam';

  static build(subject: Referable, status?: CareTeamStatus): CareTeam {
    return new CareTeam({
      subject: Reference.to(subject),
      status: status || CareTeamStatus.active,
    });
  }

  /**
   * Returns -1 both for a missing list and for a member that is not in it.
   */
  static findIndexForParticipantMember(
    participants: readonly RawCareTeamParticipant[] | undefined,
    member: RawReference,
  ): number {
    return participants?.findIndex((one) => isEqualReference(one.member, member)) ?? -1;
  }

  /** Searches from the last participant to the first, entering each nested team on the way. */
  static findParticipantMemberByRole(
    careTeam: Team,
    careTeams: readonly Team[] | undefined,
    role: string,
  ): RawReference | null {
    if (role === CareTeamRole.careteam) return Reference.to(careTeam);

    // The copy is needed because `pop` would otherwise empty the team's own list.
    const stack = [...(careTeam.participant ?? [])];
    // Teams may contain each other.
    const expanded = new Set([careTeam.id]);
    for (let participant = stack.pop(); participant; participant = stack.pop()) {
      const code = getCFC(participant.role);
      if (code === role && participant.member) return participant.member;
      const id = Reference.getReferenceId(participant.member);
      // Skipping teams already entered ends the loop when two teams contain each other.
      if (code !== CareTeamRole.careteam || !id || expanded.has(id)) continue;
      expanded.add(id);
      // Nested participants land on top of the stack, so they are searched before those listed
      // ahead of the nested team. A team absent from `careTeams` adds nothing.
      stack.push(...(careTeams?.find((team) => team.id === id)?.participant ?? []));
    }
    return null;
  }

  /**
   * Adds nothing if the same reference string already has this role; another role gives a second
   * entry. The list is replaced, not extended, so an array read earlier stays as it was.
   */
  addParticipant(member: RawReference | string, role: string): this {
    const reference = typeof member === 'string' ? { reference: member } : member;
    const participants = this.participant ?? [];
    const isListed = participants.some(
      (one) => getCFC(one.role) === role && one.member?.reference === reference.reference,
    );
    if (!isListed) {
      this.participant = [
        ...participants,
        { member: reference, role: { text: role, coding: [{ code: role }] } },
      ];
    }
    return this;
  }

  get participantReference(): RawReference[] {
    return this.participant?.flatMap(({ member }) => member ?? []) ?? [];
  }

  get member(): RawReference[] {
    return this.participantReference;
  }

  get nestedCareTeamReference(): RawReference[] {
    return this.member.filter(
      (member) => Reference.getResourceType(member) === CareTeam.resourceType,
    );
  }

  /** Does not look into nested teams. */
  findParticipantMemberByRoleDeprecated(role: string): RawReference | undefined {
    // Takes the first match, whereas the static search takes the last, so the two can differ for
    // the same team.
    return this.participant?.find((one) => one.member && getCFC(one.role) === role)?.member;
  }

  /**
   * Removes the first entry of the member, whatever its role, and returns it in an array, or null
   * without a match. This changes the existing array in place.
   */
  removeParticipant(member: RawReference): RawCareTeamParticipant[] | null {
    const index = CareTeam.findIndexForParticipantMember(this.participant, member);
    return this.participant && index >= 0 ? this.participant.splice(index, 1) : null;
  }
}
