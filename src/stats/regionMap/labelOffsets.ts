import type { RegionCode } from '@/vocabulary';

type Placement = {
  locationLabelDy?: number;
  isValueBelow?: boolean;
  /** Horizontal offset of the value label. By default, the label is centred. */
  valueLabelDx?: number;
  /** Scale of the labels on a phone. Lower where regions are close together. */
  phoneScale?: number;
};

const placements: Partial<Record<RegionCode, Placement>> = {
  'VM-EV': { isValueBelow: true },
  'VM-LK': { isValueBelow: true },
  'VM-GL': { isValueBelow: true },
  'VM-DV': { locationLabelDy: 15, isValueBelow: true, valueLabelDx: -30, phoneScale: 1.2 },
  'VM-CH': { locationLabelDy: 8, isValueBelow: true, valueLabelDx: 10, phoneScale: 1.1 },
  'VM-MR': { locationLabelDy: -10, phoneScale: 1.2 },
};

export const phoneLabelScale = 1.4;

/** Returns a region's label offsets from its centroid. `characters` is the length of the value. */
export function labelOffsets(id: RegionCode, characters: number) {
  const {
    locationLabelDy = 0,
    isValueBelow = false,
    valueLabelDx = -5.5 * characters,
    phoneScale = phoneLabelScale,
  } = placements[id] ?? {};
  const valueLabelDy = locationLabelDy + (isValueBelow ? 7 : -38);
  return { locationLabelDy, valueLabelDx, valueLabelDy, phoneScale };
}
