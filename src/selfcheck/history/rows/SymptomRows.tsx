/*
 * Turns the rows of the history into sections of charts, each under a header with the legends it
 * needs. `groupRows` decides which rows show and in what order, and all charts share one
 * `currentDate`, so their days line up.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import type { SummaryConfiguration } from '@/fhir';
import { SymptomChart, type SymptomChartProps } from '../charts/SymptomChart';
import { symptomChartMessages } from '../symptomChartMessages';
import type { SymptomRowMap } from '../symptomRow';
import { temperatureUnitLabel } from '../temperatureUnitLabel';
import { groupRows } from './groupRows';
import { SectionHeader } from './SectionHeader';

const Ruled = styled('div')(({ theme }) => ({
  borderBottom: `2px solid ${theme.palette.gray.light}`,
}));

/**
 * The row's text becomes the chart's label, from which the marks build their accessible names.
 */
const ChartRow = ({ text, ...chart }: SymptomChartProps & { text: string }) => (
  <Ruled>
    <SymptomChart {...chart} chartLabel={text} />
  </Ruled>
);

type Props = { symptomRows: SymptomRowMap; config?: SummaryConfiguration; currentDate: Date };

/** Renders a chart for each row, grouped by section. */
export function SymptomRows({ symptomRows, config, currentDate }: Props) {
  const primarySymptoms = useIntl().formatMessage(symptomChartMessages.primarySymptoms);
  // The default name serves the group of rows outside every section, and also a configured section
  // whose name is undefined.
  return groupRows(symptomRows, config).map(({ id = '', name = primarySymptoms, rows }) => (
    <section key={id}>
      <SectionHeader
        name={name}
        chartTypesInSection={[...new Set(rows.map(({ chartType }) => chartType))]}
      />
      {rows.map(({ rowId, text, chartType, data, unit }) => (
        <ChartRow
          key={rowId}
          text={text}
          chartType={chartType}
          massagedResponses={data}
          unit={temperatureUnitLabel(unit)}
          currentDate={currentDate}
        />
      ))}
    </section>
  ));
}
