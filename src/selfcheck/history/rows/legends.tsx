/*
 * Provides the legends that explain the dots of the charts, and the single marks they are made of.
 * Each mark component picks its default colours and ring colour and leaves the drawing to
 * `LegendDot`. `createLegend` combines a mark component with a list of values and labels into a
 * legend. The colours come from the same functions that the charts use, so a legend matches its
 * chart as long as both get the same `colorMap`, or none.
 */
import { styled, useTheme } from '@mui/material/styles';
import type { ComponentType } from 'react';
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import {
  booleanColours,
  type ColourMap,
  severityColours,
  testResultColours,
} from '../chartColours';
import { MarkSign } from '../MarkSign';
import { symptomChartMessages as messages, severityMessages } from '../symptomChartMessages';

/** Without a `value` the mark is an empty ring, like that of a day without an entry. */
type MarkProps = { value?: string; showCheckMark?: boolean; colorMap?: ColourMap };

type DotProps = MarkProps & { colorMap: ColourMap; ringColour?: string; label?: string };

/**
 * Without a label the mark is hidden from assistive technology, so text must stand beside it.
 */
function LegendDot({ value = '', showCheckMark, colorMap, ringColour, label }: DotProps) {
  // A value that the map lacks leaves the circle unfilled, with only the ring colour as its
  // outline.
  const colour = colorMap[value];
  return (
    <svg
      width={18}
      height={18}
      viewBox="-9 -9 18 18"
      role="img"
      aria-label={label}
      aria-hidden={!label}
    >
      <circle r={8} strokeWidth={2} stroke={colour ?? ringColour} fill={colour ?? 'none'} />
      {showCheckMark && <MarkSign value={value} size={8} />}
    </svg>
  );
}

export function SeverityLegendMark({ colorMap, ...mark }: MarkProps) {
  const theme = useTheme();
  const colours = colorMap ?? severityColours(theme);
  // The ring has the colour of level 0, as on a day without an entry in the severity chart.
  return <LegendDot {...mark} colorMap={colours} ringColour={colours[0]} />;
}

/** With a `symptom` the mark has an accessible name. In a legend, the text beside it is enough. */
export function BooleanLegendMark({
  colorMap,
  symptom,
  ...mark
}: MarkProps & { symptom?: string }) {
  const { formatMessage } = useIntl();
  const theme = useTheme();
  const colours = colorMap ?? booleanColours(theme);
  // The symptom only decides whether there is a name. Its text does not become part of it.
  const label = symptom && formatMessage(messages.legendHaveThisSymptom);
  return <LegendDot {...mark} colorMap={colours} ringColour={colours.false} label={label} />;
}

export function TestResultLegendMark({ colorMap, ...mark }: MarkProps) {
  const theme = useTheme();
  const colours = colorMap ?? testResultColours(theme);
  return <LegendDot {...mark} colorMap={colours} ringColour={colours.none} />;
}

/** A mark and the words that explain it. */
export const LabelledMark = styled('span')(({ theme }) => ({
  display: 'inline-flex',
  alignItems: 'center',
  gap: theme.spacing(0.75),
  fontFamily: theme.typography.fontFamily,
  fontSize: '0.875rem',
  verticalAlign: 'middle',
  '& svg': { flexShrink: 0 },
}));

/**
 * Items carry no colours of their own, because one map applies to the whole legend.
 */
type LegendItem = Omit<MarkProps, 'colorMap'> & { label: MessageDescriptor };
type LegendProps = { items?: readonly LegendItem[]; colorMap?: ColourMap };

/**
 * Passes `colorMap` on even when it is undefined, so `Mark` must have default colours.
 */
function createLegend(Mark: ComponentType<MarkProps>, valueItems: LegendItem[]) {
  const defaultItems = [{ label: messages.legendNoData }, ...valueItems];
  // Passed `items` replace the default list, including its entry for missing data. Message ids
  // serve as keys, so labels within a legend must differ.
  return ({ items = defaultItems, colorMap }: LegendProps) =>
    items.map(({ label, ...mark }) => (
      <LabelledMark key={label.id}>
        <Mark {...mark} colorMap={colorMap} />
        <FormattedMessage {...label} />
      </LabelledMark>
    ));
}

/**
 * The position in `severityMessages` is the level: the second message gets the value "1" and
 * thereby the colour of level 1.
 */
export const SeverityLegend = createLegend(
  SeverityLegendMark,
  severityMessages.map((label, level) => ({ label, value: String(level) })),
);

/**
 * The first of these has no check mark, so only its colour tells it from a present symptom.
 */
export const BooleanLegend = createLegend(BooleanLegendMark, [
  { label: messages.legendNone, value: 'false' },
  { label: messages.legendHaveThisSymptom, value: 'true', showCheckMark: true },
]);

export const TestResultLegend = createLegend(TestResultLegendMark, [
  { label: messages.positive, value: 'positive', showCheckMark: true },
  { label: messages.negative, value: 'negative', showCheckMark: true },
  { label: messages.indeterminate, value: 'indeterminate', showCheckMark: true },
]);
