import { expect, test } from 'vitest';
import { WORKFLOW_ROLE_MAPPINGS } from '@/vocabulary';
import { Human, Practitioner, PractitionerRole, RelatedPerson } from '..';

test('a practitioner’s name has its prefix only in contactInformation', () => {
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

test('PractitionerRole.build uses a reference as workflow role, a string as user role', () => {
  const fromReference = PractitionerRole.build({ reference: 'WorkflowRole/w' }, 'p', 'o');
  expect(fromReference.workflowRoleReference).toEqual({ reference: 'WorkflowRole/w' });
  const fromString = PractitionerRole.build('doctor', 'p', 'o');
  expect(fromString.code).toEqual([{ coding: [{ code: 'doctor', display: 'Doctor' }] }]);
  expect(fromString.workflowRole).toBeUndefined();
});

test('setting the workflow role twice stores one coding and does not change the role table', () => {
  const role = new PractitionerRole({});
  role.workflowRole = WORKFLOW_ROLE_MAPPINGS.staffAdmin;
  role.workflowRole = WORKFLOW_ROLE_MAPPINGS.studentAdmin;
  expect(role.code).toMatchObject([{ coding: [{ display: 'Student Admin' }] }]);
  expect(WORKFLOW_ROLE_MAPPINGS.staffAdmin.display).toBe('Staff Admin');
});

test('RelatedPerson.buildFromPatient omits id and birth date, and addLink keeps duplicates', () => {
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

test('changing the e-mail address of a related person does not change the patient', () => {
  const patient = { telecom: [{ system: 'email', value: 'ann@example.org', rank: 1 }] };
  new RelatedPerson(RelatedPerson.buildFromPatient(patient)).email = 'bo@example.org';
  expect(patient.telecom).toEqual([{ system: 'email', value: 'ann@example.org', rank: 1 }]);
});

test('createHuman accepts three resource types, and setEmailVerified stores no false value', () => {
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
