import { geoPath } from 'd3-geo';
import type { MultiPolygon } from 'geojson';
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
  const project = mapProjection();
  const planar = geoPath().digits(1);
  return feature(regionTopology, regionTopology.objects.provinces).features.map((region) => {
    // Projected once, point by point: a path on the sphere would clip and resample for each result.
    const coordinates = (region.geometry as MultiPolygon).coordinates.map((polygon) =>
      polygon.map((ring) => ring.map((position) => project(position as Point) as Point)),
    );
    const shape: MultiPolygon = { type: 'MultiPolygon', coordinates };
    return {
      id: region.id as RegionCode,
      path: planar(shape) ?? '',
      centroid: planar.centroid(shape),
      bounds: planar.bounds(shape),
    };
  });
}

/** In painting order. */
export const REGION_PATHS: readonly RegionOutline[] = projectRegions();
