import { geoPath } from 'd3-geo';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import type { RegionCode } from '@/vocabulary';
import { mapProjection } from './mapProjection';
import topologyFile from './regionTopology.json';

/** Written by scripts/regionOutlines.mjs. */
const regionTopology = topologyFile as unknown as Topology<{ provinces: GeometryCollection }>;

export type Point = [x: number, y: number];

/** A region in the units of the maps' view box. */
export type RegionOutline = {
  id: RegionCode;
  path: string;
  centroid: Point;
  bounds: [Point, Point];
};

function projectRegions(): RegionOutline[] {
  // The outlines are finer than a pixel already: no points need be added between theirs.
  const toPath = geoPath(mapProjection().precision(0)).digits(1);
  return feature(regionTopology, regionTopology.objects.provinces).features.map((region) => ({
    id: region.id as RegionCode,
    path: toPath(region) ?? '',
    centroid: toPath.centroid(region),
    bounds: toPath.bounds(region),
  }));
}

/** In painting order. */
export const REGION_PATHS: readonly RegionOutline[] = projectRegions();
