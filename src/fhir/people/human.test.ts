import { expect, test } from 'vitest';
import { WORKFLOW_ROLE_MAPPINGS } from '@/vocabulary';
import { Human, Practitioner, PractitionerRole, RelatedPerson } from '..';

test('a practitioner shows the prefix in the doctor name only', () => {
  const doctor = Practitioner.createPractitioner('Ann', 'Lee', 'p1', undefined, 'C1', 'H1', 'Dr.');
  doctor.addEmail('ann@example.org');
  expect([doctor.rawDisplay, doctor.abbreviateDisplay]).toEqual(['Ann Lee', 'A. Lee']);
  expect(doctor.contactInformation).toEqual({
    display: 'Dr. Ann Lee',
    email: 'ann@example.org',
    phone: '',
  });
  expect(doctor.resource.identifier?.map(({ value }) => value)).toEqual(['H1', 'C1']);
  expect(Practitioner.createPractitioner('Ann', 'Lee').resource).not.toHaveProperty('identifier');
});

test('a role built from a reference is a workflow role; one from a string is not', () => {
  const fromReference = PractitionerRole.build({ reference: 'WorkflowRole/w' }, 'p', 'o');
  expect(fromReference.workflowRoleReference).toEqual({ reference: 'WorkflowRole/w' });
  const fromString = PractitionerRole.build('doctor', 'p', 'o');
  expect(fromString.code).toEqual([{ coding: [{ code: 'doctor', display: 'Doctor' }] }]);
  expect(fromString.workflowRole).toBeUndefined();
});

test('setting the workflow role twice keeps one coding and leaves the role table alone', () => {
  const role = new PractitionerRole({});
  role.workflowRole = WORKFLOW_ROLE_MAPPINGS.staffAdmin;
  role.workflowRole = WORKFLOW_ROLE_MAPPINGS.studentAdmin;
  expect(role.code).toMatchObject([{ coding: [{ display: 'Student Admin' }] }]);
  expect(WORKFLOW_ROLE_MAPPINGS.staffAdmin.display).toBe('Staff Admin');
});

test('a related person takes the demographics of a patient and keeps links in extensions', () => {
  const raw = RelatedPerson.buildFromPatient({ id: 'p', gender: 'female', birthDate: '1980' });
  expect(raw).toStrictEqual({ resourceType: 'RelatedPerson', gender: 'female' });
  const person = new RelatedPerson(raw);
  const link = { other: { reference: 'Patient/p' }, type: 'seealso' };
  person.addLink(link);
  person.addLink(link);
  expect(person.link).toHaveLength(2);
  expect(person.findFirstLink('Patient/p', 'seealso')).toEqual(link);
  expect(person.findFirstLink('Patient/p', 'refer')).toBeUndefined();
});

test('a new e-mail address of a related person leaves the patient alone', () => {
  const patient = { telecom: [{ system: 'email', value: 'ann@example.org', rank: 1 }] };
  new RelatedPerson(RelatedPerson.buildFromPatient(patient)).email = 'bo@example.org';
  expect(patient.telecom).toEqual([{ system: 'email', value: 'ann@example.org', rank: 1 }]);
});

test('Human wraps three types, and a false e-mail flag is removed', () => {
  const raw = { resourceType: 'RelatedPerson', extension: [] };
  expect(Human.createHuman(raw)).toBeInstanceOf(RelatedPerson);
  expect(() => Human.createHuman({ resourceType: 'Practitioner' })).toThrow(
    'Invalid human resource: Practitioner. Allowed types are [Patient, RelatedPerson, PractitionerRole].',
  );
  Human.setEmailVerified(raw, true);
  expect(Human.isEmailVerified(raw)).toBe(true);
  Human.setEmailVerified(raw, false);
  expect(Human.isEmailVerified(raw)).toBeUndefined();
});
