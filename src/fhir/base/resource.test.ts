/*
 * Checks the wrapper classes and their helpers through the public index: how wrappers share and
 * validate a raw resource, how a bundle is filtered by type, and how codeable concepts are stored
 * and read. Two tests loop over ALL_WRAPPER_CLASSES, so a class is covered as soon as it is listed
 * there.
 */
import { describe, expect, test } from 'vitest';
import { ALL_WRAPPER_CLASSES, Bundle, CodeableConcept, getCFC, Patient, Resource } from '../index';

describe('wrapping a resource', () => {
  test('two wrappers of the same resource see each other’s changes', () => {
    const first = new Patient({ id: '1' });
    // Passing a wrapper unwraps it, so both wrappers hold one raw object.
    const second = new Patient(first);
    second.gender = 'female';
    expect(first.toObject()).toEqual({ id: '1', gender: 'female', resourceType: 'Patient' });
    expect(first.reference).toBe('Patient/1');
  });

  test.each([
    { raw: undefined, message: 'expected a Patient, not null' },
    { raw: 'x', message: 'expected a Patient, not a string' },
    { raw: { resourceType: 'Task' }, message: 'expected a Patient, not a Task' },
    { raw: new Bundle({}), message: 'expected a Patient, not a Bundle' },
  ])('the Patient constructor throws $message', ({ raw, message }) => {
    expect(() => new Patient(raw as never)).toThrow(message);
  });

  test('the constructor of a wrapper class without a static resourceType throws', () => {
    const raw = {};
    expect(() => new Resource(raw)).toThrow('no static resourceType defined on Resource');
    // The static type is checked before anything is written, so the failed call leaves `raw`
    // empty.
    expect(raw).toEqual({});
  });

  test('ALL_WRAPPER_CLASSES lists each class under the resource type that it wraps', () => {
    for (const [type, Wrapper] of Object.entries(ALL_WRAPPER_CLASSES)) {
      expect(Wrapper && new Wrapper({}).resourceType).toBe(type);
    }
    expect(ALL_WRAPPER_CLASSES.Consent).toBeUndefined();
    // Adding or removing a class changes this count, so update both together.
    expect(Object.keys(ALL_WRAPPER_CLASSES)).toHaveLength(33);
  });

  test.each(Object.entries(ALL_WRAPPER_CLASSES))(
    'every getter of %s accepts an empty resource and does not change it',
    (resourceType, Wrapper) => {
      const raw = { resourceType };
      const wrapper = Wrapper && new Wrapper(raw);
      // Getters live on prototypes, so the loop climbs from the instance through its parent
      // classes until the prototype is null. Each getter runs with the wrapper as `this`, because
      // a prototype has no `resource` of its own.
      for (let level = wrapper; level; level = Object.getPrototypeOf(level)) {
        for (const { get } of Object.values(Object.getOwnPropertyDescriptors(level)))
          get?.call(wrapper);
      }
      // toStrictEqual also fails on a key set to undefined, which toEqual would let pass.
      expect(raw).toStrictEqual({ resourceType });
    },
  );
});

test('filterEntry returns the resources of one type in the order of the bundle', () => {
  const [a, b] = [
    { resourceType: 'Task', id: 'a' },
    { resourceType: 'Task', id: 'b' },
  ];
  // The entry without a resource and the resource without a type must both be skipped.
  const bundle = new Bundle({
    entry: [{ resource: a }, {}, { resource: { id: 'c' } }, { resource: b }],
  });
  expect(bundle.filterEntry('Task')).toEqual([a, b]);
  expect(new Bundle({}).filterEntry('Task')).toEqual([]);
});

test.each([
  {
    concept: new CodeableConcept('b', [{ code: 'a' }, { code: 'b', display: 'B', system: 's' }]),
    stored: { coding: [{ code: 'b', display: 'B', system: 's' }] },
  },
  { concept: new CodeableConcept('c', [{ code: 'a' }]), stored: { coding: [{ code: 'c' }] } },
  {
    concept: new CodeableConcept({ code: 'd', display: 'D', text: 'Dee' }),
    stored: { coding: [{ code: 'd', display: 'D' }], text: 'Dee' },
  },
])('a CodeableConcept is stored as $stored', ({ concept, stored }) => {
  expect(JSON.parse(JSON.stringify(concept))).toEqual(stored);
  expect(getCFC(concept)).toBe(stored.coding[0]?.code);
});

test.each([undefined, null, {}, { coding: [] }, { coding: [{}] }])(
  'getCFC returns undefined for %j',
  (concept) => {
    expect(getCFC(concept)).toBeUndefined();
  },
);
