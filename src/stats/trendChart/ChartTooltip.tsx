/*
 * Marks the picked point with a vertical line and a dot, and shows its date and value in a box.
 * SVG doesn't fit a rectangle to its text, so the text is rendered first, measured in a layout
 * effect, and its size put into state. The render that follows sizes and places the box before the
 * browser paints.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { formatMeasureLabel, type StatsMeasure, StatsMeasureColour } from '../figures/measures';
import type { ChartPoint } from '../figures/statNumbers';
import { statsMessages } from '../figures/statsMessages';
import { type ChartScales, placeTooltip, plot } from './chartGeometry';
import { tooltipDate } from './chartLocale';

const ink = '#333333';
const paper = '#fffcfc';

type Props = { point: ChartPoint; stat: StatsMeasure; scales: ChartScales };

export function ChartTooltip({ point, stat, scales }: Props) {
  const intl = useIntl();
  const text = useRef<SVGTextElement>(null);
  const [textWidth, setTextWidth] = useState(0);
  const [textHeight, setTextHeight] = useState(0);
  // Has no dependency list, because the text changes with the point, the measure and the language.
  // Setting an unchanged size causes no further update, which ends the cycle.
  useLayoutEffect(() => {
    const { width = 0, height = 0 } = text.current?.getBBox() ?? {};
    // Rounded, because moving the text can change its measured size slightly. Each such change
    // would cause another render, without end.
    setTextWidth(Math.round(width));
    setTextHeight(Math.round(height));
  });

  const [x, y] = [scales.x(point.time), scales.y(point.value)];
  // The extra 10 leaves 5 units on either side of the text, matching the `x={5}` of its lines: a
  // text 90 wide gets a box of 100.
  const box = { width: textWidth + 10, height: textHeight + 5 };
  const { left, top } = placeTooltip({ x, y }, box.width);
  const colour = StatsMeasureColour[stat];
  return (
    <g paintOrder="stroke">
      <line x1={x} x2={x} y1={plot.top} y2={plot.bottom} stroke="#b3b3b3" />
      <circle cx={x} cy={y} r={3} fill={colour} stroke={paper} strokeWidth={4} />
      <g transform={`translate(${left},${top})`}>
        <rect {...box} rx={3} fill={paper} stroke={ink} strokeWidth={2} />
        <text ref={text} y={textHeight / 2}>
          <tspan x={5} fill={ink}>
            {tooltipDate(point.time, intl)}
          </tspan>
          <tspan x={5} dy="1.1em" fill={colour} fontWeight={700}>
            {intl.formatMessage(statsMessages.tooltipValue, {
              stats: formatMeasureLabel(stat),
              value: String(point.value),
            })}
          </tspan>
        </text>
      </g>
    </g>
  );
}
