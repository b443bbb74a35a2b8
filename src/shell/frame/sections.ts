/*
 * Describes the tabs of the bottom navigation as plain data: a `BottomTab` value, a label
 * descriptor, and one icon each for the normal and the selected state. The last place goes to one
 * of two tabs, which share their icons.
 */
import { runtimeConfig } from '@/core/settings';
import { glyphs } from '@/ui';
import { navigationMessages } from '../navigationMessages';
import { BottomTab } from './bottomTab';

/**
 * Only one of these two gets into `sections`. The choice is made once, when the module loads, so a
 * later change of `runtimeConfig` would not alter the list.
 */
const status = { value: BottomTab.YourStatus, label: navigationMessages.yourStatus };
const selfCheck = { value: BottomTab.SelfCheck, label: navigationMessages.selfCheck };

/** The tabs of the current edition, in the order in which they are shown. */
export const sections = [
  {
    value: BottomTab.Home,
    label: navigationMessages.home,
    icon: glyphs.home,
    selectedIcon: glyphs.homeSolid,
  },
  {
    value: BottomTab.Stats,
    label: navigationMessages.stats,
    icon: glyphs.chartLine,
    selectedIcon: glyphs.chartLineSolid,
  },
  {
    value: BottomTab.Updates,
    label: navigationMessages.updates,
    icon: glyphs.rssSquare,
    selectedIcon: glyphs.rssSquareSolid,
  },
  {
    value: BottomTab.Resources,
    label: navigationMessages.resources,
    icon: glyphs.bookOpen,
    selectedIcon: glyphs.bookOpenSolid,
  },
  {
    ...(runtimeConfig.isDoveruzUdu ? status : selfCheck),
    icon: glyphs.diagnoses,
    selectedIcon: glyphs.diagnosesSolid,
  },
];
