/*
 * Checks, field by field, when a stored value gives way to the initial one.
 */
import { expect, test } from 'vitest';
import { withInitialShapes } from './withInitialShapes';

const initial = { tags: ['everyone'], settings: { vaccines: false }, region: null, visits: 0 };

// Empty arrays and objects have the right shape and are kept unfilled. `region` and `visits` start
// as neither array nor object, so whatever is stored for them passes, as do unknown fields.
test.each([
  { stored: { tags: null }, read: { tags: ['everyone'] } },
  { stored: { tags: { 0: 'web' } }, read: { tags: ['everyone'] } },
  { stored: { tags: [] }, read: { tags: [] } },
  { stored: { settings: null }, read: { settings: { vaccines: false } } },
  { stored: { settings: [] }, read: { settings: { vaccines: false } } },
  { stored: { settings: {} }, read: { settings: {} } },
  { stored: { region: { code: 'VM-GL' } }, read: { region: { code: 'VM-GL' } } },
  { stored: { visits: null, unknown: [1] }, read: { visits: null, unknown: [1] } },
])('withInitialShapes turns $stored into $read', ({ stored, read }) => {
  expect(withInitialShapes<object>(stored, initial)).toEqual(read);
});
