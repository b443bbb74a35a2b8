import { expect, test } from 'vitest';
import { Icon } from './Icon';

test.each([
  // Only the middle densities hold pictures for navigation.
  { key: 'profile', density: 'ldpi', best: 'hdpi' },
  { key: 'profile', density: 'xhdpi', best: 'xhdpi' },
  { key: 'profile', density: 'xxxxhdpi', best: 'xxxhdpi' },
  { key: 'profile', density: 'XHDPI', best: 'hdpi' },
  { key: 'calendar', density: 'ldpi', best: 'ldpi' },
  { key: 'unheardOf', density: 'mdpi', best: 'mdpi' },
])('the best size of $key at $density is $best', ({ key, density, best }) => {
  expect(Icon.getBestSize(key, density)).toBe(best);
});

test('a key without a picture at its density shows the default, unless the best size is asked', () => {
  const profile = Icon.getIcon('profileSelected', 'hdpi');
  expect(profile).not.toBe(Icon.getDefault());
  expect(Icon.getIcon('profileSelected', 'xxxxhdpi')).toBe(Icon.getDefault());
  expect(Icon.getIcon('profileSelected', 'xxxxhdpi', true)).toBe(profile);
  expect(Icon.getIcon('profileSelected')).toBe(profile);
  expect(Icon.getIcon('constructor', 'hdpi', true)).toBe(Icon.getDefault());
});

test('the home picture is listed once, among the tasks', () => {
  expect(Icon.availableIconKeys()).toHaveLength(27);
  expect(Icon.availableNavigationIconKeys()).toHaveLength(10);
});
