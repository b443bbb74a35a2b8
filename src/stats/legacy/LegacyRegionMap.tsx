/*
 * Draws the regions as an SVG map whose shapes work like buttons. Each render looks up the figure
 * of every region for the chosen measure and turns it into a colour and a spoken label. A press
 * calls setProvince, and the new province comes back through the props, which moves the highlight
 * and changes the drawing order. The map keeps no state of its own. Its colours and its legend
 * read the same bins, so they agree.
 */
import { styled } from '@mui/material/styles';
import { Fragment } from 'react';
import { useIntl } from 'react-intl';
import type { QueryError } from '@/core/query';
import { formatRegionName } from '@/shell/branding';
import { inForcedColours, LoadingStatus } from '@/ui';
import type { DetailedStats } from '../figures/detailedStatsResource';
import { formatMeasureLabel, isLegacyMeasure, type LegacyStatsMeasure } from '../figures/measures';
import { statsMessages } from '../figures/statsMessages';
import { findLegendBin, LEGACY_MAP_BINS, translatedRangeText } from '../legends/legendBins';
import { mapSize } from '../outlines/mapProjection';
import { REGION_PATHS } from '../outlines/regionOutlines';
import { pressProps } from './pressProps';
import type { SetProvince } from './useStatsChoice';

/**
 * The callout's line and circle have fixed coordinates in the viewBox, so they fit only this
 * region's outline at the present map size.
 */
const calloutRegion = 'VM-MR';

const Frame = styled('div')({ margin: '0 auto' });

const Drawing = styled('svg')(({ theme }) => ({
  display: 'block',
  width: '100%',
  fill: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  WebkitTapHighlightColor: 'transparent',
  '& #callout': { cursor: 'pointer' },
  [inForcedColours]: { fill: 'CanvasText', '& #callout line': { stroke: 'CanvasText' } },
}));

/**
 * The browser's outline is switched off because the stroke shows both selection and focus. The two
 * rules have equal specificity, so the focus rule must stay last: a selected region that has the
 * focus then gets the dashed stroke and keeps its shadow.
 */
const Region = styled('g')(({ theme }) => ({
  stroke: '#333333',
  strokeLinejoin: 'round',
  outline: 0,
  cursor: 'pointer',
  '&[aria-current="true"]': {
    stroke: theme.palette.warning.main,
    strokeWidth: 4,
    filter: 'drop-shadow(0 0 2px black)',
  },
  '&:focus-visible': {
    stroke: 'black',
    strokeWidth: 4,
    strokeDasharray: '8 6',
    [inForcedColours]: { stroke: 'Highlight' },
  },
}));

/** A larger click target for the region that is too small for a finger. */
const Callout = ({ onClick }: { onClick: () => void }) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: the region itself can be focused.
  <g id="callout" onClick={onClick}>
    <line x1={631.17} y1={487.37} x2={664.17} y2={472.37} stroke="black" strokeWidth={2} />
    <circle cx={686.17} cy={472.37} r={25} fill="rgb(54, 54, 54)" />
    <text x={686.17} y={478.64} fill="white" fontSize={16} textAnchor="middle" aria-hidden>
      {formatRegionName(calloutRegion, true)}
    </text>
  </g>
);

/**
 * The bars shrink by 13 for each row: five bins give widths of 65, 52, 39, 26 and 13, in rows 28
 * apart. Screen readers skip the legend, since a region's label already contains its figure.
 */
function Legend({ stat }: { stat: LegacyStatsMeasure }) {
  const intl = useIntl();
  const bins = LEGACY_MAP_BINS[stat];
  return (
    <g id="legend" transform="translate(-55,80)" fontSize={22} textAnchor="end" aria-hidden>
      {bins.map((bin, index) => (
        <g key={bin.min} transform={`translate(0,${28 * index})`}>
          <rect
            x={690}
            y={14}
            width={13 * (bins.length - index)}
            height={18}
            fill={bin.colour}
            stroke="#828080"
          />
          <text x={680} y={23.5} dy="0.35em">
            {translatedRangeText(bin, intl)}
          </text>
        </g>
      ))}
      <text id="legendTitle1" x={756} y={5} fontWeight={600}>
        {intl.formatMessage(statsMessages[`${stat}LegendDisplay`])}
      </text>
    </g>
  );
}

type Props = {
  province: string | null;
  /** Anything but a legacy measure leaves the map white. */
  stat: string;
  /**
   * Undefined until the first figures arrive. Until then the regions are white and their labels
   * give just the name.
   */
  provinceData: DetailedStats | undefined;
  setProvince: SetProvince;
  isTablet: boolean;
  /**
   * Passed on only while there are no figures, so fetching again behind a coloured map shows no
   * loading status.
   */
  loading: boolean;
  error: QueryError | undefined;
};

/**
 * A map of the regions, coloured by a measure. A click on a region selects it for the whole screen.
 */
export function LegacyRegionMap(props: Props) {
  const { province, stat, provinceData, setProvince, isTablet, loading, error } = props;
  const { formatMessage } = useIntl();
  const measure = isLegacyMeasure(stat) ? stat : undefined;
  // Keyed by region id, so the order of the results does not matter. Without data the map is empty
  // and each lookup gives undefined.
  const figures = new Map(provinceData?.results.map((row) => [row.regionId, row.statistics]));
  // The selected region comes last, so that no neighbour covers its outline.
  const outlines = [...REGION_PATHS].sort(
    (one, other) => Number(one.id === province) - Number(other.id === province),
  );

  const regions = outlines.map(({ id, path }) => {
    // Undefined if the measure is unknown, the region has no row or the row lacks the figure. The
    // label therefore tests for a number rather than for truth, so that a figure of 0 is still
    // read out.
    const value = measure && figures.get(id)?.[measure];
    const region = formatRegionName(id);
    const label =
      typeof value === 'number'
        ? formatMessage(statsMessages.regionValue, {
            region,
            value: String(value),
            stats: formatMeasureLabel(stat),
          })
        : region;
    // With 1200 cases the bin from 1000 to 9999 matches and gives '#bdd7e7'. A value outside the
    // bins leaves the region white, as 0 does for tested, whose lowest bin starts at 1.
    const bin = measure && findLegendBin(LEGACY_MAP_BINS[measure], value);
    return {
      id,
      path,
      label,
      colour: bin?.colour ?? 'white',
      // The callout gets this same function, so a click on its circle selects the region just as a
      // click on the outline does.
      choose: () => setProvince(id, null, stat),
    };
  });

  return (
    <Frame tabIndex={0} style={{ width: isTablet ? '100%' : '60%' }}>
      <Drawing
        id="svg"
        role="group"
        aria-label={formatMessage(statsMessages.mapTitle)}
        viewBox={`0 0 ${mapSize.width} ${mapSize.height}`}
        preserveAspectRatio="xMinYMin meet"
      >
        <g id="mapGroup">
          {regions.map(({ id, path, label, colour, choose }) => (
            <Fragment key={id}>
              <Region
                id={id}
                role="img"
                aria-label={label}
                aria-current={id === province}
                {...pressProps(choose)}
              >
                <path id={`${id}_path`} d={path} fill={colour} />
              </Region>
              {id === calloutRegion && <Callout onClick={choose} />}
            </Fragment>
          ))}
        </g>
        {measure && <Legend stat={measure} />}
      </Drawing>
      <LoadingStatus name="regionMap" loading={loading && !provinceData} error={error} />
    </Frame>
  );
}
