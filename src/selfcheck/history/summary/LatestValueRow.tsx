/*
 * Renders one symptom as a table row, with the value of its newest day in the second cell. The
 * row's chart type decides the form of that value: temperatures become a formatted number, and the
 * other types a legend mark followed by the display text.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { Table } from '@/ui';
import { BooleanLegendMark, LabelledMark, SeverityLegendMark } from '../rows/legends';
import type { DayValue, SymptomRow } from '../symptomRow';
import { temperatureUnitLabel } from '../temperatureUnitLabel';

const RuledRow = styled(Table.Row)(({ theme }) => ({
  [theme.breakpoints.up('md')]: { borderBottom: `1px solid ${theme.palette.gray.light}` },
}));

/**
 * Sorts the keys as text and takes the last one, so day keys must sort as text in the order of the
 * days. `Object.keys` returns a new array, which leaves the row's data unsorted.
 */
export function latestValue({ data }: SymptomRow): DayValue {
  return data[Object.keys(data).sort().at(-1) ?? ''];
}

function Temperature({ degrees, unit }: { degrees: number; unit?: string }) {
  const { formatNumber } = useIntl();
  const label = temperatureUnitLabel(unit);
  if (!label) return formatNumber(degrees);
  // The long form is for screen readers: in English, 37.5 with "°C" is read as "37.5 degrees
  // Celsius", while the screen shows "37.5 °C".
  const spoken = formatNumber(degrees, {
    style: 'unit',
    unit: label === '°C' ? 'celsius' : 'fahrenheit',
    unitDisplay: 'long',
  });
  return <span role="img" aria-label={spoken}>{`${formatNumber(degrees)} ${label}`}</span>;
}

function LatestValue({ row }: { row: SymptomRow }) {
  const value = latestValue(row);
  if (row.chartType === 'disjointLine')
    return <Temperature degrees={Number(value)} unit={row.unit} />;
  return (
    <LabelledMark>
      {row.chartType === 'booleanOptions' ? (
        <BooleanLegendMark value="true" showCheckMark symptom={row.text} />
      ) : (
        <SeverityLegendMark value={String(value)} />
      )}
      {row.display}
    </LabelledMark>
  );
}

/** Table row with the name of a symptom and its latest value. */
export function LatestValueRow({ row }: { row: SymptomRow }) {
  // Both candidates are defined at module level. A styled component created here would be a new
  // type on each render, and React would remount the row.
  const Row = runtimeConfig.isEVApp ? RuledRow : Table.Row;
  return (
    <Row>
      <Table.Cell text={row.text} />
      <Table.Cell text={<LatestValue row={row} />} />
    </Row>
  );
}
