/*
 * Draws square map tiles as SVG. The regions are converted from topology to features once, when
 * the module loads; for each request the route checks the tile's position and `drawTile` projects
 * them into its pixels.
 */
import { geoMercator, geoPath } from 'd3-geo';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import { regionTopology } from '../appConstants';
import { bytes } from '../reply';
import { Refusal, type Route } from '../route';

const tileSize = 256;
const maxZoom = 18;
/** Clipping a region adds lines along the clip edge. This margin keeps them outside the tile. */
const bleed = 4;

const topology = regionTopology as unknown as Topology<{ provinces: GeometryCollection }>;
const land = feature(topology, topology.objects.provinces);

/** One square of the Web Mercator map: water, the regions with their borders, and a faint grid. */
function drawTile(zoom: number, column: number, row: number): string {
  // The world doubles in width with each zoom level: 256 pixels at zoom 0, 1024 at zoom 2.
  const worldSize = tileSize * 2 ** zoom;
  // The translation moves the tile's top left corner to the origin. At zoom 1, column 1 and row 0
  // put the world's centre at (0, 256).
  const projection = geoMercator()
    .scale(worldSize / (2 * Math.PI))
    .translate([worldSize / 2 - column * tileSize, worldSize / 2 - row * tileSize])
    .clipExtent([
      [-bleed, -bleed],
      [tileSize + bleed, tileSize + bleed],
    ])
    .precision(0);
  const toPath = geoPath(projection).digits(1);
  // The path is null for a region wholly outside the clip extent, so that region is left out.
  const regions = land.features.flatMap((region) => toPath(region) ?? []);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${tileSize}" height="${tileSize}" viewBox="0 0 ${tileSize} ${tileSize}">
  <rect width="100%" height="100%" fill="#bcd9ea"/>
  <g fill="#f1efe2" stroke="#8fa3ad" stroke-linejoin="round">${regions.map((path) => `<path d="${path}"/>`).join('')}</g>
  <path stroke="#26374a" stroke-opacity=".07" d="M0 32h256M0 96h256M0 160h256M0 224h256M32 0v256M96 0v256M160 0v256M224 0v256"/>
</svg>`;
}

function readBelow(limit: number, text = ''): number {
  if (!/^\d+$/.test(text) || Number(text) >= limit) throw new Refusal(404, 'No such tile');
  return Number(text);
}

export default [
  {
    method: 'GET',
    path: '/tiles/:z/:x/:y',
    answer({ params: { z, x, y } }) {
      // The zoom is read first because it limits the other two: at zoom 3, column and row run from
      // 0 to 7.
      const zoom = readBelow(maxZoom + 1, z);
      const tile = drawTile(zoom, readBelow(2 ** zoom, x), readBelow(2 ** zoom, y));
      return bytes(tile, 'image/svg+xml', { 'cache-control': 'max-age=3600' });
    },
  },
] satisfies Route[];
