import { expect, test } from 'vitest';
import { Industries } from '@/vocabulary';
import { Endpoint, Group, Location, Organization } from '..';

test('Organization.create escapes the narrative, and adds a contact only if it has details', () => {
  const plain = Organization.create('<b>A & B', 7);
  expect(plain.resource.text?.div).toContain('>&lt;b&gt;A &amp; B</div>');
  expect([plain.id, plain.contact, plain.tier.code]).toEqual([undefined, [], 'legacy']);

  const located = Organization.create('A', 'a', '', '', '', '', '', 'G1A 1A1');
  expect(JSON.parse(JSON.stringify(located.contact))).toEqual([
    {
      purpose: { coding: [{ code: 'Administrative' }] },
      telecom: [],
      address: { line: [], postalCode: 'G1A 1A1' },
    },
  ]);
  expect(located.preference.reference).toBe('OrganizationPreference/a');
});

test('contactAddress of an organisation reads all contacts, not only the first', () => {
  const organization = new Organization({});
  organization.addContact('HR', 'Ann', undefined, undefined, 'hr@example.org');
  organization.addContact('BILL', 'Bo', 'Lee', '555', undefined, '1 Main St', 'Lyn', 'EV', 'G1A');
  expect(organization.contact?.[0]?.name).toBeUndefined();
  expect([organization.postalCode, organization.addressText, organization.phoneNumber]).toEqual([
    'N/A',
    '',
    '',
  ]);
  expect(organization.contactAddress?.city).toBe('Lyn');
});

test('the industries of an organisation contain undefined for an unknown code', () => {
  const organization = new Organization({});
  const utilities = Industries.getByCode('22');
  organization.industries = [
    { hierarchicalStructure: 'Sector', code: '00', classTitle: 'Gone' },
    utilities,
  ];
  expect(organization.industries).toEqual([undefined, utilities]);
});

test('an endpoint stores its demographic only if it is a finite number', () => {
  const endpoint = new Endpoint({});
  endpoint.demographic = 0;
  expect(endpoint.demographic).toBe(0);
  endpoint.demographic = Number.NaN;
  expect(endpoint.resource.extension).toEqual([]);
});

test('the checklist getter of a location returns the whole extension', () => {
  const location = new Location({});
  location.checklist = { masks: true };
  expect(location.checklist).toEqual({
    url: expect.stringContaining('Checklist'),
    valueObject: { masks: true },
  });
  expect([location.public, location.phone]).toEqual([false, null]);
});

test('a group counts added members and adds up its statistics', () => {
  const group = new Group({ quantity: 5 });
  group.addMember({ entity: { reference: 'Patient/p' } });
  group.incrementStatistics({ a: 2 });
  group.incrementStatistics({ a: 3, constructor: 1 });
  expect(group.quantity).toBe(6);
  expect(group.statistics).toEqual({ a: 5, constructor: 1 });
});
