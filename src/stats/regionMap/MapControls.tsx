/*
 * Draws the controls that lie over the map: a legend that opens and closes, and the zoom buttons.
 * Positions are fixed numbers in the units of the surrounding SVG. The class control is more than
 * a style: useMapZoom looks it up once, when the map mounts, to keep double clicks and touches
 * from zooming there.
 */
import { type MouseEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { statsMessages } from '../figures/statsMessages';
import { type LegendBin, plainRangeText } from '../legends/legendBins';

/**
 * The legend's icons contain their position, centred near 691,38 in its top right corner. Plus and
 * minus are centred on 25,25, the middle of the button's box of 50 by 50.
 */
const icons = {
  expand: 'M682 48l18-19m-8 0h8v8m-18 3v8h8',
  close: 'M683 30l16 16m0-16l-16 16',
  plus: 'M11 25h28M25 11v28',
  minus: 'M11 25h28',
};

/** A legend that opens on a click. On a phone, `transform` enlarges it. */
export function MapLegend({ bins, transform }: { bins: readonly LegendBin[]; transform?: string }) {
  const { formatMessage } = useIntl();
  const [legendOpen, setLegendOpen] = useState(false);
  // The open box ends at y 230. The row at index 6 spans 199 to 219 and still fits, but index 7
  // would end at 243, so more than seven bins need a higher box.
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: keyboard users have a table instead.
    <g
      id="legendGroup"
      className="control"
      transform={transform}
      onClick={() => setLegendOpen(!legendOpen)}
    >
      <rect className="box" x={520} y={20} width={190} height={legendOpen ? 210 : 35} rx={3} />
      <path className="icon" d={legendOpen ? icons.close : icons.expand} strokeWidth={2} />
      <text x={527} y={43}>
        {formatMessage(statsMessages.toggleLegend)}
      </text>
      {legendOpen &&
        bins.map((bin, index) => (
          <g key={bin.min}>
            <rect
              className="swatchColour"
              x={530}
              y={55 + 24 * index}
              width={15}
              height={20}
              rx={3}
              fill={bin.colour}
            />
            <text className="swatchText" x={550} y={70 + 24 * index}>
              {plainRangeText(bin, index, bins)}
            </text>
          </g>
        ))}
    </g>
  );
}

type ZoomButtonProps = {
  id: string;
  x: number;
  icon: 'plus' | 'minus';
  /**
   * The handler gets the event so that it can stop it from reaching the SVG, where a click resets
   * the zoom.
   */
  onClick: (event: MouseEvent) => void;
};

/**
 * The touch area runs from x - 10 to x + 60. Buttons at 590 and 660 therefore meet at 650 without
 * overlapping; placed closer, one would take the other's clicks.
 */
export const ZoomButton = ({ id, x, icon, onClick }: ZoomButtonProps) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: keyboard users have a table instead.
  <g id={id} className="control" transform={`translate(${x},580)`} onClick={onClick}>
    {/* An invisible margin makes the button easier to hit with a finger. */}
    <rect x={-10} y={-4} width={70} height={74} fill="transparent" />
    <rect className="box" width={50} height={50} rx={3} />
    <path className="icon" d={icons[icon]} strokeWidth={4} />
  </g>
);
