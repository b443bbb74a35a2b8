/*
 * Draws one row's chart, or the date axis, at a size taken from the box around it. The measured
 * width decides how many days fit, and that count sets where the window starts, while
 * `currentDate` fixes where it ends. The chart type picks the component and its height. Values by
 * day pass through as they are, unless the query asks for the samples.
 */
import { useEffect, useRef, useState } from 'react';
import { parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import type { SymptomChartType, ValuesByDay } from '../symptomRow';
import type { TemperatureUnitLabel } from '../temperatureUnitLabel';
import { DateAxis } from './DateAxis';
import { windowStart } from './daySeries';
import { BooleanChart, SeverityChart, TestResultChart } from './dotCharts';
import { TemperatureChart } from './TemperatureChart';

export const widestChart = 960;
const pixelsPerDay = 65;
const pixelsPerUnit = 1.4;

const charts = {
  dateAxis: { Chart: DateAxis, height: 30 },
  symptomSeverity: { Chart: SeverityChart, height: 60 },
  booleanOptions: { Chart: BooleanChart, height: 60 },
  positiveNegativeIndeterminate: { Chart: TestResultChart, height: 60 },
  disjointLine: { Chart: TemperatureChart, height: 128 },
};

/** Sample values for testers. The parameter "?_tqa=1" adds them to every chart. */
const sampleValues: ValuesByDay = {
  '2020-04-26': 31,
  '2020-04-24': 36,
  '2020-04-23': 35,
  '2020-04-22': 33,
  '2020-04-18': 32,
  '2020-04-15': 21,
};

function useBoxWidth() {
  const box = useRef<HTMLDivElement>(null);
  // Until the observer reports, the window's width, capped at `widestChart`, stands in for the
  // box's.
  const [width, setWidth] = useState(() => Math.min(window.innerWidth, widestChart));
  useEffect(() => {
    const observer = new ResizeObserver(([entry]) => {
      // A width of 0, as of a box that is not displayed, is ignored, so the last day count stays.
      if (entry?.contentRect.width) setWidth(entry.contentRect.width);
    });
    if (box.current) observer.observe(box.current);
    return () => observer.disconnect();
  }, []);
  return { box, width };
}

export type SymptomChartProps = {
  chartType: SymptomChartType;
  /** The last day shown. */
  currentDate: Date;
  setCurrentDate?: (date: Date) => void;
  massagedResponses?: ValuesByDay;
  chartLabel?: string;
  unit?: TemperatureUnitLabel;
};

/** The chart of one row, or the date axis, with as many days as fit into the available width. */
export function SymptomChart(props: SymptomChartProps) {
  const { chartType, currentDate, massagedResponses: values, ...chart } = props;
  const { box, width } = useBoxWidth();
  const showsSamples = parseQuery(useRouter().location.search)._tqa === '1';
  // A width of 960 gives 960 / 65 = 14.8, so 15 days, and 375 gives 6. A very narrow box still
  // shows one day.
  const daysShown = Math.max(1, Math.round(width / pixelsPerDay));
  const { Chart, height } = charts[chartType];
  return (
    <div ref={box}>
      <Chart
        {...chart}
        massagedResponses={showsSamples ? { ...values, ...sampleValues } : values}
        startDate={windowStart(currentDate, daysShown)}
        endDate={currentDate}
        displayLimit={daysShown}
        vbWidth={Math.round(width / pixelsPerUnit)}
        vbHeight={height}
      />
    </div>
  );
}
