/*
 * Checks how a care team adds, removes and finds participants, and how a participant's display
 * name depends on its role.
 */
import { expect, test } from 'vitest';
import { CareTeam, CareTeamParticipant } from '..';

test('a care team lists a member once for each role, and removes one entry at a time', () => {
  const team = CareTeam.build('Patient/p')
    .addParticipant('Practitioner/a', 'doctor')
    .addParticipant({ reference: 'Practitioner/a' }, 'doctor')
    .addParticipant('Practitioner/a', 'surgeon');
  // The second call repeats both reference and role, so three calls leave two entries.
  expect(team.member).toHaveLength(2);
  expect(team.removeParticipant({ reference: 'Practitioner/b' })).toBeNull();
  expect(team.removeParticipant({ reference: 'Practitioner/a' })).toMatchObject([
    { role: { text: 'doctor' } },
  ]);
  expect(team.member).toHaveLength(1);
});

test('findParticipantMemberByRole returns the last match; teams may contain each other', () => {
  const outer = new CareTeam({ id: 'outer' })
    .addParticipant('Practitioner/first', 'surgeon')
    .addParticipant('CareTeam/inner', 'careteam');
  const inner = new CareTeam({ id: 'inner' })
    .addParticipant('Practitioner/nested', 'surgeon')
    .addParticipant('CareTeam/outer', 'careteam');
  const find = (role: string) => CareTeam.findParticipantMemberByRole(outer, [outer, inner], role);
  // The inner team is listed last, so it is entered first and its surgeon wins over the outer
  // team's own.
  expect(find('surgeon')).toEqual({ reference: 'Practitioner/nested' });
  // For this role the answer is the team where the search starts, not the nested one.
  expect(find('careteam')).toEqual({ reference: 'CareTeam/outer' });
  // With no match the search visits both teams and must still end, although each contains the
  // other.
  expect(find('moa')).toBeNull();
});

test.each([
  ['surgeon', 'Ann Lee'],
  ['careteam', ''],
  ['pilot', undefined],
])('for a participant in the role %s, getMemberName returns "%s"', (code, name) => {
  const participant = new CareTeamParticipant({ role: { coding: [{ code }] } });
  expect(participant.getMemberName({ name: [{ given: ['Ann'], family: 'Lee' }] })).toBe(name);
});
