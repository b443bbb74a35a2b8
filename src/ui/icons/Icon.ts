/*
 * Finds icon images by key in one set per screen density. `getIcon` chooses the set, through
 * `getBestSize` if asked, and `findPicture` searches it and falls back to the default picture.
 */
import {
  type IconSet,
  iconsHDPI,
  iconsMDPI,
  iconsXHDPI,
  iconsXXHDPI,
  iconsXXXHDPI,
  iconsXXXXHDPI,
} from './iconSets';

/**
 * Keep the entries in ascending order: `getBestSize` measures distance by their position.
 */
const sets = new Map<string, IconSet>([
  ['ldpi', iconsMDPI],
  ['mdpi', iconsMDPI],
  ['hdpi', iconsHDPI],
  ['xhdpi', iconsXHDPI],
  ['xxhdpi', iconsXXHDPI],
  ['xxxhdpi', iconsXXXHDPI],
  ['xxxxhdpi', iconsXXXXHDPI],
]);

const densities = [...sets.keys()];

/**
 * Tasks come first, so "home" gives the task picture even where navigation has its own.
 */
const findPicture = ({ task, navigation }: IconSet, key: string): string =>
  task.get(key) ?? navigation.get(key) ?? task.get('default') ?? '';

const keysOf = (part: 'task' | 'navigation') => [
  ...new Set([...sets.values()].flatMap((set) => [...set[part].keys()])),
];

/** Images of tasks and navigation entries, by key and screen density. */
export const Icon = {
  getDefault: () => findPicture(iconsXXHDPI, 'default'),

  getIcon(key?: string, density = '', bestSize = false): string {
    if (!key) return Icon.getDefault();
    const isKnown = sets.has(density.toLowerCase());
    const used = isKnown && bestSize ? Icon.getBestSize(key, density) : density;
    // An empty or unknown density ends up at the xxhdpi set.
    return findPicture(sets.get(used.toLowerCase()) ?? iconsXXHDPI, key);
  },

  /** The nearest density that has an icon for the key. Of two equally near, the higher one. */
  getBestSize(key: string, density: string): string {
    const distance = (name: string) =>
      Math.abs(densities.indexOf(name) - densities.indexOf(density));
    const [first, ...others] = densities.filter((name) => {
      const set = sets.get(name);
      return set?.task.has(key) || set?.navigation.has(key);
    });
    // The `<=` lets the later, higher density win a tie. If no set has the key, the requested
    // density is returned unchanged.
    return others.reduce(
      (best, name) => (distance(name) <= distance(best) ? name : best),
      first ?? density,
    );
  },

  availableTaskIconKeys: () => keysOf('task'),
  availableNavigationIconKeys: () => keysOf('navigation'),
  availableIconKeys: () => [...new Set([...keysOf('task'), ...keysOf('navigation')])],
};
