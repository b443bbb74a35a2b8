/*
 * Checks how `Icon` chooses a density, falls back to the default picture and lists its keys. The
 * expected values depend on which sets in `iconSets` have navigation icons.
 */
import { expect, test } from 'vitest';
import { Icon } from './Icon';

test.each([
  // The icons for navigation, such as "profile", exist only from hdpi to xxxhdpi.
  { key: 'profile', density: 'ldpi', best: 'hdpi' },
  { key: 'profile', density: 'xhdpi', best: 'xhdpi' },
  { key: 'profile', density: 'xxxxhdpi', best: 'xxxhdpi' },
  { key: 'profile', density: 'XHDPI', best: 'hdpi' },
  { key: 'calendar', density: 'ldpi', best: 'ldpi' },
  { key: 'unheardOf', density: 'mdpi', best: 'mdpi' },
])('Icon.getBestSize returns $best for icon $key at density $density', ({ key, density, best }) => {
  expect(Icon.getBestSize(key, density)).toBe(best);
});

// Without a density, the lookup uses the xxhdpi set, which has the same picture as hdpi. The key
// "constructor" shows that names inherited from `Object.prototype` do not count as icons.
test('Icon.getIcon returns the default icon if the density lacks the key, unless bestSize is set', () => {
  const profile = Icon.getIcon('profileSelected', 'hdpi');
  expect(profile).not.toBe(Icon.getDefault());
  expect(Icon.getIcon('profileSelected', 'xxxxhdpi')).toBe(Icon.getDefault());
  expect(Icon.getIcon('profileSelected', 'xxxxhdpi', true)).toBe(profile);
  expect(Icon.getIcon('profileSelected')).toBe(profile);
  expect(Icon.getIcon('constructor', 'hdpi', true)).toBe(Icon.getDefault());
});

// 18 task keys and 10 navigation keys share one, which leaves 27.
test('Icon.availableIconKeys lists "home" once, although tasks and navigation both have it', () => {
  expect(Icon.availableIconKeys()).toHaveLength(27);
  expect(Icon.availableNavigationIconKeys()).toHaveLength(10);
});
