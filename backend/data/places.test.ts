/*
 * Checks the coordinates in `places` and `locations` against the region outlines of the statistics
 * map, so that a wrong offset or a damaged outline shows up here.
 */
import { geoArea, geoContains } from 'd3-geo';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import { expect, test } from 'vitest';
import { mapProjection } from '@/stats/outlines/mapProjection';
import topologyFile from '@/stats/outlines/regionTopology.json';
import { regionCodes } from '@/vocabulary';
import { locations } from './locations';
import { places } from './places';

const topology = topologyFile as unknown as Topology<{ provinces: GeometryCollection }>;
const { features } = feature(topology, topology.objects.provinces);

type Position = { longitude: number; latitude: number };

/**
 * Returns the ids of all regions that contain the point: none in water, several where outlines
 * overlap. GeoJSON puts longitude first.
 */
const regionsAt = ({ longitude, latitude }: Position) =>
  features.filter((region) => geoContains(region, [longitude, latitude])).map(({ id }) => id);

test.each(regionCodes)('the outline of %s contains its city and is not inside out', (code) => {
  expect(regionsAt(places[code])).toEqual([code]);
  // The area is in steradians. An outline wound the wrong way covers nearly the whole globe, about
  // 12.6, and a missing region falls back to the full sphere, so both fail.
  expect(geoArea(features.find(({ id }) => id === code) ?? { type: 'Sphere' })).toBeLessThan(0.1);
});

test('every clinic stands on land', () => {
  // Clinics without a position, such as the mobile one, are skipped.
  const inWater = locations.filter(
    ({ position }) => position && regionsAt(position as Position).length !== 1,
  );
  expect(inWater.map(({ name }) => name)).toEqual([]);
});

test('the callout line of the legacy statistics map ends in the region Marsolle', () => {
  const [longitude = 0, latitude = 0] = mapProjection().invert?.([631, 487]) ?? [];
  expect(regionsAt({ longitude, latitude })).toEqual(['VM-MR']);
});
