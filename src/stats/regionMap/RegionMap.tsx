/*
 * Draws the map as one SVG, from the region shapes at the bottom to the legend and zoom buttons on
 * top. Colours and value labels come from the rows passed in, while the country's value comes from
 * a query of the component's own. The three region groups share the transform of useMapZoom, so
 * shapes and labels move together while the rest stays in place. A click on a region zooms to its
 * bounds; a click that bubbles up to the SVG resets the zoom.
 */
import { styled } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import { useIntl } from 'react-intl';
import type { AreaResult } from '../figures/detailedStatsResource';
import { formatMeasureLabel, type StatsMeasure } from '../figures/measures';
import { statsMessages } from '../figures/statsMessages';
import { useDetailedStatsQuery } from '../figures/useDetailedStatsQuery';
import { findLegendBin, MAP_LEGEND_BINS } from '../legends/legendBins';
import { mapSize } from '../outlines/mapProjection';
import { type Point, REGION_PATHS } from '../outlines/regionOutlines';
import { labelOffsets, phoneLabelScale } from './labelOffsets';
import { MapLegend, ZoomButton } from './MapControls';
import { useMapZoom } from './useMapZoom';

/**
 * MapControls relies on the classes box, icon, control and swatchColour defined here. Painting the
 * stroke first puts the white outline of a label behind its letters. Region paths return to the
 * normal order so that the fill does not cover the inner half of their border, and their stroke
 * keeps its width while the map is zoomed.
 */
const Drawing = styled('svg')(({ theme }) => {
  const ink = theme.palette.secondary.contrastText;
  return {
    display: 'block',
    width: '100%',
    fontFamily: theme.typography.fontFamily,
    fontSize: 16,
    paintOrder: 'stroke',
    userSelect: 'none',
    WebkitTapHighlightColor: 'transparent',
    '& #provinceGroup path': {
      cursor: 'pointer',
      paintOrder: 'normal',
      vectorEffect: 'non-scaling-stroke',
    },
    '& text': { fill: ink },
    '& .location': { fontWeight: 700, stroke: 'white', strokeWidth: 4, strokeLinejoin: 'round' },
    '& .box': { fill: 'white' },
    '& .box, & .swatchColour': { stroke: ink, strokeWidth: 2 },
    '& .icon': { fill: 'none', stroke: ink, strokeLinecap: 'round', strokeLinejoin: 'round' },
    '& .control': { cursor: 'pointer' },
  };
});

/**
 * The box width is estimated from the number of characters, not measured: "1234" gets 2.8em, or
 * 44.8 units at font size 16, and the text starts 0.28em inside. An empty text draws no box.
 */
function ValueLabel({ id, text, x, y }: { id?: string; text: string; x: number; y: number }) {
  return (
    <>
      {text && (
        <rect className="box" x={x} y={y} width={`${0.7 * text.length}em`} height="1.25em" rx={3} />
      )}
      <text id={id} x={x} y={y} dx={`${0.07 * text.length}em`} dy="1em">
        {text}
      </text>
    </>
  );
}

const noFigureId = 'noFigure';

/** Hatches a region without a figure, because every plain colour could be taken for a value. */
const NoFigurePattern = () => (
  <pattern
    id={noFigureId}
    width={10}
    height={10}
    patternUnits="userSpaceOnUse"
    patternTransform="rotate(45)"
  >
    <rect width={10} height={10} fill="white" />
    <rect width={2} height={10} fill="#9a9a9a" />
  </pattern>
);

type Props = { stat: StatsMeasure; provinceData: readonly AreaResult[] | undefined };

/**
 * A map of the regions, coloured by a measure. It is hidden from screen readers, which find the
 * same values in the table below it.
 */
export function RegionMap({ stat, provinceData }: Props) {
  const { formatMessage } = useIntl();
  // The ref must sit on the SVG with the view box of mapSize, because the zoom extent and the
  // pointer positions are in those units.
  const { ref, transform, reset, zoomTo, scaleBy } = useMapZoom();
  // The first result can be null or absent, as it is while loading. The country's label is then
  // empty.
  const countryValue = useDetailedStatsQuery().data?.results[0]?.statistics[stat];

  // On a phone the SVG shrinks to half its size, so its labels are enlarged.
  const isPhone = useMediaQuery((theme) => theme.breakpoints.down('sm'));
  // Scales a label about the given point, which itself stays where it is. At 1.4, a label 38 units
  // above the centroid moves to 53.2 above it. On wider screens there is no transform.
  const enlarged = ([x, y]: Point, scale = phoneLabelScale) =>
    isPhone ? `translate(${x},${y}) scale(${scale}) translate(${-x},${-y})` : undefined;

  const bins = MAP_LEGEND_BINS[stat];
  // Without data the map of values is empty, so the regions are still drawn, but without value
  // labels.
  const values = new Map(provinceData?.map((row) => [row.regionId, row.statistics[stat]]));
  const regions = REGION_PATHS.map((outline) => {
    const value = values.get(outline.id);
    // A figure of 0 is kept as the label "0", since only null and undefined become an empty text.
    const text = String(value ?? '');
    // The hatch also covers a value that no bin takes, such as -1200. A path without a fill would
    // be black.
    const colour = findLegendBin(bins, value)?.colour ?? `url(#${noFigureId})`;
    // The default offset centres the value's box: four characters give -22, about half of its 44.8
    // units.
    return { ...outline, ...labelOffsets(outline.id, text.length), text, colour };
  });

  const statistic = formatMeasureLabel(stat).toLowerCase();
  // Labels have groups of their own after all the shapes, because SVG paints in document order.
  // With one group per region, a neighbour's shape could cover a label.
  return (
    <Drawing
      ref={ref}
      aria-hidden
      viewBox={`0 0 ${mapSize.width} ${mapSize.height}`}
      onClick={reset}
    >
      <title>{formatMessage(statsMessages.mapAltText, { statistic })}</title>
      <NoFigurePattern />
      <g
        id="provinceGroup"
        transform={transform}
        stroke="#333333"
        strokeWidth={isPhone ? 0.5 : 0.75}
        strokeLinejoin="round"
      >
        {regions.map(({ id, path, colour, bounds }) => (
          // biome-ignore lint/a11y/noStaticElementInteractions: a table shows the map's values too.
          <path
            key={id}
            data-region={id}
            d={path}
            fill={colour}
            onClick={(event) => zoomTo(event, bounds)}
          />
        ))}
      </g>
      <g id="locationLabelGroup" transform={transform} textAnchor="middle">
        {regions.map(({ id, centroid: [x, y], locationLabelDy, phoneScale }) => (
          <text
            key={id}
            className="location"
            x={x}
            y={y + locationLabelDy}
            transform={enlarged([x, y], phoneScale)}
          >
            {id.slice('VM-'.length)}
          </text>
        ))}
      </g>
      <g id="valueLabelGroup" transform={transform}>
        {regions.map(({ id, centroid: [x, y], text, valueLabelDx, valueLabelDy, phoneScale }) => (
          <g key={id} transform={enlarged([x, y], phoneScale)}>
            <ValueLabel text={text} x={x + valueLabelDx} y={y + valueLabelDy} />
          </g>
        ))}
      </g>
      <g id="velmoraLabelGroup" transform={enlarged([5, -10])}>
        <text className="location" x={15} y={25}>
          {formatMessage(statsMessages.velmora)}
        </text>
        <ValueLabel id="velmoraValueLabel" text={String(countryValue ?? '')} x={15} y={35} />
      </g>
      <MapLegend bins={bins} transform={enlarged([710, 20], 1.25)} />
      <ZoomButton id="zoomInGroup" x={590} icon="plus" onClick={(event) => scaleBy(event, 1.5)} />
      <ZoomButton id="zoomOutGroup" x={660} icon="minus" onClick={(event) => scaleBy(event, 0.5)} />
    </Drawing>
  );
}
