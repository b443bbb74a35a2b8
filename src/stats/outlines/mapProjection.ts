import { geoAzimuthalEqualArea } from 'd3-geo';

/** The size of the SVG view box of `RegionMap` and `LegacyRegionMap`. */
export const mapSize = { width: 730, height: 650 };

export const mapProjection = () =>
  geoAzimuthalEqualArea()
    .rotate([100, -45])
    .center([5, 20])
    .scale(800)
    .translate([mapSize.width / 2, mapSize.height / 2]);
