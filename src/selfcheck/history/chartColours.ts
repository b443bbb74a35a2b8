import type { Theme } from '@mui/material/styles';

/** Maps the value of a day, converted to a string, to a colour. */
export type ColourMap = Partial<Record<string, string>>;

export function booleanColours({ palette: { chart } }: Theme): ColourMap {
  return { false: chart.none, true: chart.booleanTrue };
}

export function severityColours({ palette: { chart } }: Theme): ColourMap {
  return { 0: chart.none, 1: chart.mild, 2: chart.moderate, 3: chart.severe };
}

export function testResultColours({ palette: { chart } }: Theme): ColourMap {
  const { booleanTrue: reported, none } = chart;
  return { positive: reported, negative: reported, indeterminate: reported, none };
}
