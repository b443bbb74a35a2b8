import { pointer, select } from 'd3-selection';
// Adds the method `transition` to d3 selections.
import 'd3-transition';
import { type D3ZoomEvent, zoom, zoomIdentity, zoomTransform } from 'd3-zoom';
import { type MouseEvent, useEffect, useRef, useState } from 'react';
import { mapSize } from '../outlines/mapProjection';
import type { Point, RegionOutline } from '../outlines/regionOutlines';

const { width, height } = mapSize;
const centre: Point = [width / 2, height / 2];

/** Returns the transform that centres the bounds and fits them into nine tenths of the view box. */
function fitTransform([[x0, y0], [x1, y1]]: RegionOutline['bounds']) {
  return zoomIdentity
    .translate(...centre)
    .scale(0.9 / Math.max((x1 - x0) / width, (y1 - y0) / height))
    .translate(-(x0 + x1) / 2, -(y0 + y1) / 2);
}

/**
 * Handles zoom gestures on the element with `ref`, and returns animated zooms for click handlers.
 */
export function useMapZoom() {
  const ref = useRef<SVGSVGElement>(null);
  const [transform, setTransform] = useState(zoomIdentity);
  const [behaviour] = useState(() =>
    zoom<SVGSVGElement, unknown>()
      .extent([
        [0, 0],
        [width, height],
      ])
      .scaleExtent([1, 8])
      .on('zoom', (event: D3ZoomEvent<SVGSVGElement, unknown>) => setTransform(event.transform)),
  );

  useEffect(() => {
    if (!ref.current) return undefined;
    const drawing = select(ref.current).call(behaviour);
    // A double click or double tap on a control must not zoom the map at that point.
    drawing
      .selectAll('.control')
      .on('dblclick.zoom touchstart.zoom', (event: Event) => event.stopPropagation(), {
        passive: true,
      });
    return () => void drawing.interrupt().on('.zoom', null);
  }, [behaviour]);

  function animate(drawing: SVGSVGElement) {
    const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
    return select(drawing)
      .transition()
      .duration(isStill ? 0 : 750);
  }

  return {
    ref,
    transform: transform.toString(),
    reset({ currentTarget }: MouseEvent<SVGSVGElement>) {
      behaviour.transform(
        animate(currentTarget),
        zoomIdentity,
        zoomTransform(currentTarget).invert(centre),
      );
    },
    zoomTo(event: MouseEvent, bounds: RegionOutline['bounds']) {
      event.stopPropagation();
      if (!ref.current) return;
      behaviour.transform(
        animate(ref.current),
        fitTransform(bounds),
        pointer(event.nativeEvent, ref.current),
      );
    },
    scaleBy(event: MouseEvent, factor: number) {
      event.stopPropagation();
      if (ref.current) behaviour.scaleBy(animate(ref.current), factor, centre);
    },
  };
}
