/*
 * Renders the statistics as three tables: the reported measures of one area, one measure across
 * regions, and one measure day by day. The first and the last query an area themselves and use the
 * first result of the reply, while the location table gets its results from its parent. Without
 * figures, a table that renders keeps its header over an empty body. Body cells name their column
 * through `headers`, so an id in `columns` and the cells that refer to it must change together.
 */
import { styled } from '@mui/material/styles';
import type { MessageDescriptor } from 'react-intl';
import { Table } from '@/ui';
import { formatAreaName, repatriated } from '../figures/areas';
import type { AreaResult } from '../figures/detailedStatsResource';
import { StatsMeasure, StatsMeasureColour } from '../figures/measures';
import { StatNumber } from '../figures/StatNumber';
import { dailyChange, flooredValue, reportedMeasures, trendRows } from '../figures/statNumbers';
import { statsMessages } from '../figures/statsMessages';
import { useDetailedStatsQuery } from '../figures/useDetailedStatsQuery';
import { useSituationLabel } from '../figures/useSituationLabel';

/**
 * The selector `tr > * + *` matches every cell except the first of its row, so names stay at the
 * start and numbers line up at the end, helped by digits of equal width. Likewise, `tr + tr` draws
 * a line between body rows but none above the first.
 */
const NumberTable = styled(Table)(({ theme }) => ({
  fontVariantNumeric: 'tabular-nums',
  '& tr > * + *': { textAlign: 'end' },
  '& th': { verticalAlign: 'bottom' },
  '& td + td': { whiteSpace: 'nowrap' },
  '& tbody tr + tr': { borderTop: `1px solid ${theme.palette.grey[200]}` },
  [theme.breakpoints.down('sm')]: {
    fontSize: '0.875rem',
    '& th, & td': { paddingInline: '0 0.75rem' },
    '& th:first-of-type, & td:first-of-type': { paddingInlineStart: '0.75rem' },
  },
}));

/** The keys of `columns` are the header cells' ids, to which the `headers` of other cells refer. */
const Head = ({ columns }: { columns: Record<string, MessageDescriptor> }) => (
  <Table.Head>
    <Table.Row>
      {Object.entries(columns).map(([id, text]) => (
        <Table.HeadCell key={id} id={id} scope="col" text={text} />
      ))}
    </Table.Row>
  </Table.Head>
);

/**
 * A missing or negative total shows as 0. A change of 30 shows as +30 in English, and an unknown
 * change of active cases leaves the cell empty, since `StatNumber` then falls back to its empty
 * `naDisplay`.
 */
function MeasureRow({ area, measure }: { area: AreaResult; measure: StatsMeasure }) {
  const style = { color: StatsMeasureColour[measure] };
  const total = <StatNumber value={flooredValue(area.statistics, measure)} allowNegative={false} />;
  const change = <StatNumber value={dailyChange(area, measure)} signDisplay="always" />;
  return (
    <Table.Row>
      <Table.Cell headers="sinCaseType" text={statsMessages[measure]} />
      <Table.Cell headers="sinTotalCases" text={<b style={style}>{total}</b>} />
      <Table.Cell headers="sinDailyChange" text={<span style={style}>{change}</span>} />
    </Table.Row>
  );
}

type AreaProps = { province: string | null; healthRegion?: string | null };

export function SituationInNumbersTable({ province, healthRegion }: AreaProps) {
  const label = useSituationLabel(province);
  const { data, loading } = useDetailedStatsQuery(province, healthRegion);
  // Only the first load hides the table; a reload that still has `data` keeps the old rows in
  // view. This return must stay below both hooks, because React needs the same hooks to run on
  // every render.
  if (loading && !data) return null;

  // An empty `results` list makes `area` undefined, and then no rows are drawn.
  const area = data?.results[0];
  return (
    <NumberTable fullWidth aria-label={label}>
      <Head
        columns={{
          sinCaseType: statsMessages.measureType,
          sinTotalCases: statsMessages.totalTitle,
          sinDailyChange: statsMessages.change24H,
        }}
      />
      <Table.Body>
        {area &&
          reportedMeasures(StatsMeasure, area).map((measure) => (
            <MeasureRow key={measure} area={area} measure={measure} />
          ))}
      </Table.Body>
    </NumberTable>
  );
}

type LocationProps = { stat: StatsMeasure; allProvincesData: readonly AreaResult[] | undefined };

export function LocationTable({ stat, allProvincesData = [] }: LocationProps) {
  // Returned travellers belong to no region, so their entry gets no row. The other entries keep
  // the order of the reply, and their `regionId` serves as the React key, so it must be unique.
  const regions = allProvincesData.filter(({ regionId }) => regionId !== repatriated);
  return (
    <NumberTable fullWidth>
      <Head columns={{ rcbpLocation: statsMessages.location, rcbpCases: statsMessages[stat] }} />
      <Table.Body>
        {regions.map(({ regionId, statistics }) => (
          <Table.Row key={regionId}>
            <Table.Cell headers="rcbpLocation" text={formatAreaName(regionId)} />
            <Table.Cell headers="rcbpCases" text={String(statistics[stat] ?? 0)} />
          </Table.Row>
        ))}
      </Table.Body>
    </NumberTable>
  );
}

/**
 * Rows follow the order of `timeSeries`, oldest first, and a day without a number gets no row. The
 * UTC date is both the text and the React key, so two entries on one date would clash.
 */
export function TrendTable({ province, stat }: { province: string | null; stat: StatsMeasure }) {
  // Reads the cache only, since the chart above the table fetches the same query.
  const area = useDetailedStatsQuery(province, null, 'cache-only').data?.results[0];
  return (
    <NumberTable fullWidth>
      <Head
        columns={{
          rcotReportedDate: statsMessages.reportedDate,
          rcotCaseType: statsMessages[stat],
        }}
      />
      <Table.Body>
        {area &&
          trendRows(area, stat).map(({ day, value }) => (
            <Table.Row key={day}>
              <Table.Cell headers="rcotReportedDate" text={day} />
              <Table.Cell headers="rcotCaseType" text={String(value)} />
            </Table.Row>
          ))}
      </Table.Body>
    </NumberTable>
  );
}
