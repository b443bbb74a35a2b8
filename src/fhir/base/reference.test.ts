/*
 * Checks how references are made, parsed, compared and shown. The same resource is given as JSON
 * text, plain object, wrapper or reference, because all of these are accepted. Parsing is lenient
 * and may give an empty reference, while Reference.to throws when it can't name a resource.
 */
import { describe, expect, test } from 'vitest';
import { isEqualReference, Patient, Reference, toDisplayString } from '../index';

const anna = {
  resourceType: 'Patient',
  id: '1',
  name: [{ given: ['Anna', 'Maria'], family: 'Moreau' }],
};
const identifier = { system: 's', value: '7' };
/**
 * Names its target by type and identifier, without an id, so the cases below expect no id from it.
 */
const logical = { type: 'Patient', identifier };

describe('references', () => {
  test.each([
    { made: new Reference('1', undefined, 'Patient'), stored: { reference: 'Patient/1' } },
    { made: new Reference('Task/1', undefined, 'Task'), stored: { reference: 'Task/1' } },
    { made: new Reference(undefined, undefined, 'Patient', identifier), stored: logical },
    { made: Reference.parse(logical), stored: logical },
    { made: Reference.parse(JSON.stringify(anna)), stored: Reference.to(anna) },
    { made: Reference.parse('Patient'), stored: {} },
    { made: Reference.parse(null), stored: {} },
  ])('a reference is stored as $stored', ({ made, stored }) => {
    // The trip through JSON drops undefined properties, so the comparison sees just what would be
    // stored. 'Task/1' with type 'Task' must not become 'Task/Task/1'.
    expect(JSON.parse(JSON.stringify(made))).toEqual(stored);
  });

  test.each([
    { value: 'Patient/1', type: 'Patient', id: '1' },
    { value: 'Patient/1/_history/2', type: undefined, id: undefined },
    { value: 'https://fhir.example/Patient/1', type: undefined, id: undefined },
    { value: new Patient(anna), type: 'Patient', id: '1' },
    { value: new Reference('1', undefined, 'Patient'), type: 'Patient', id: '1' },
    { value: logical, type: undefined, id: undefined },
    { value: '', type: undefined, id: undefined },
  ])('a reference parsed from $value has type $type and id $id', ({ value, type, id }) => {
    // The history form splits into four segments and the https address into five, so neither
    // yields a type. The logical reference has a type of its own, but this function reads the
    // literal text alone.
    expect(Reference.getResourceType(value)).toBe(type);
    expect(Reference.getReferenceId(value)).toBe(id);
    // The id getter has to agree with the static function for every form of input.
    expect(Reference.parse(value).id).toBe(id);
  });
});

describe('making references', () => {
  test.each([
    { value: anna, reference: { reference: 'Patient/1', display: 'Anna Maria Moreau' } },
    { value: new Patient({ id: '2' }), reference: { reference: 'Patient/2' } },
    { value: 'Patient/abc/def', reference: { reference: 'Patient/abc/def' } },
    { value: logical, reference: logical },
  ])('Reference.to returns $reference for $value', ({ value, reference }) => {
    // 'Patient/abc/def' is accepted whole, since just its first two segments are checked. The
    // patient without a name gets no display.
    expect(Reference.to(value)).toEqual(reference);
  });

  test.each([
    { value: 'Patient/undefined', shown: "'Patient/undefined'" },
    { value: 'Patient//1', shown: "'Patient//1'" },
    { value: 'https://fhir.example/Patient/1', shown: "'https://fhir.example/Patient/1'" },
    { value: undefined, shown: 'undefined' },
    { value: { type: 'Patient' }, shown: '{ type }' },
  ])('Reference.to throws for $shown', ({ value, shown }) => {
    // 'Patient/undefined' is what a template string makes of a missing id. 'Patient//1' has an
    // empty id, and 'https:' fails as a type because of its colon.
    expect(() => Reference.to(value)).toThrow(`Can't make reference to ${shown}`);
  });

  test('the error of Reference.to names the fields of a resource, never the personal values', () => {
    const { id, ...withoutId } = anna;
    // Without its id, anna no longer identifies a resource. The pattern is anchored at both ends,
    // so a name appearing anywhere in the message would fail the test.
    expect(() => Reference.to(withoutId)).toThrow(
      /^Can't make reference to Patient { resourceType, name }$/,
    );
  });
});

test.each([
  { a: { reference: 'Patient/1' }, b: { reference: 'Patient/1', display: 'x' }, equal: true },
  { a: { reference: 'Patient/1' }, b: { reference: 'Patient/2' }, equal: false },
  { a: logical, b: { ...logical, identifier: { value: '7', system: 's' } }, equal: true },
  { a: logical, b: { ...logical, identifier: { value: '8', system: 's' } }, equal: false },
  { a: { reference: 'Patient/1' }, b: logical, equal: false },
  { a: undefined, b: undefined, equal: false },
])('isEqualReference returns $equal for $a and $b', ({ a, b, equal }) => {
  // The display text is ignored, and so is the order of the identifier's keys. Two missing
  // references are not equal, since neither points to anything.
  expect(isEqualReference(a, b)).toBe(equal);
});

test.each([
  { resource: anna, display: 'Anna Maria Moreau' },
  { resource: { resourceType: 'Patient', name: [] }, display: '' },
  { resource: { resourceType: 'Patient', name: [{ family: 'Moreau' }] }, display: ' Moreau' },
  { resource: { resourceType: 'Consent' }, display: '' },
  { resource: { resourceType: 'PlanDefinition', title: 'Self-check' }, display: 'Self-check' },
  {
    resource: {
      resourceType: 'MedicationRequest',
      medicationCodeableConcept: { text: 'Paracetamol' },
      dosageInstruction: [{ asNeededBoolean: true }],
    },
    display: 'Paracetamol (as needed)',
  },
  { resource: { resourceType: 'MedicationRequest' }, display: undefined },
])('toDisplayString returns $display for a $resource.resourceType', ({ resource, display }) => {
  // A type without a display function gives '', but a medication request without a text gives
  // undefined.
  expect(toDisplayString(resource)).toBe(display);
});
