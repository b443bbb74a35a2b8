/*
 * Renders two tables whose rows work like buttons: one lists the measures of the chosen area, the
 * other lists the regions and the whole country for the chosen measure. Both take their rows from
 * query results and share the same header and row components, with a total and a daily change in
 * each row. A press calls the setter from the props with all three parts of the choice. The tables
 * keep no selection themselves but mark the row that matches the props.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { Table } from '@/ui';
import { country, formatAreaName, LEGACY_REGION_ORDER } from '../figures/areas';
import type { AreaResult } from '../figures/detailedStatsResource';
import {
  formatMeasureLabel,
  isMeasure,
  LegacyStatsMeasure,
  LegacyStatsMeasureColour,
} from '../figures/measures';
import { StatNumber } from '../figures/StatNumber';
import { flooredValue, legacyDailyChange, reportedMeasures } from '../figures/statNumbers';
import { statsMessages } from '../figures/statsMessages';
import { allRegions, useDetailedStatsQuery } from '../figures/useDetailedStatsQuery';
import { useSituationLabel } from '../figures/useSituationLabel';
import { pressProps } from './pressProps';
import type { SetProvince, SetStat } from './useStatsChoice';

/**
 * The selected row is styled through aria-current, so what is seen and what a screen reader
 * announces cannot differ. Its coloured bar is an inset shadow, which takes up no width, so the
 * texts do not shift when the selection moves.
 */
const Frame = styled(Table)(({ theme }) => ({
  width: '100%',
  maxWidth: 450,
  margin: '16px auto',
  fontVariantNumeric: 'tabular-nums',
  '& th, & td': { ...theme.typography.body2, padding: theme.spacing(1.25, 1) },
  '& td, & thead th + th': { textAlign: 'end' },
  '& td': { whiteSpace: 'nowrap' },
  '& thead th': {
    borderColor: theme.palette.grey[300],
    fontWeight: 'bold',
    lineHeight: 1.3,
    verticalAlign: 'bottom',
  },
  '& tbody tr': { backgroundColor: theme.palette.gray.lightest, cursor: 'pointer' },
  '& tbody tr[aria-current="true"]': {
    backgroundColor: theme.palette.common.white,
    '&, & th': { boxShadow: `inset 3px 0 ${theme.palette.primary.main}` },
    '& th': { fontWeight: 'bold' },
  },
  '& tr:focus-visible': {
    outline: `2px solid ${theme['button-boolean-focus']}`,
    outlineOffset: -2,
  },
  '& .raw': { fontWeight: 'bold' },
  '& .footer': { borderTop: `1px solid ${theme.palette.divider}` },
}));

const MeasureName = styled('span')({ display: 'flex', alignItems: 'baseline' });

const Dot = styled('span')({
  flexShrink: 0,
  width: '0.625rem',
  height: '0.625rem',
  marginInlineEnd: 3,
  borderRadius: '50%',
});

/**
 * ChoiceTable puts the title of the first column, which differs by table, in front of these two.
 * The cells in ChoiceRow must keep the same order: name, total, change.
 */
const numberColumns: MessageDescriptor[] = [statsMessages.total, statsMessages.change24H];

type TableProps = { label: string; subject: MessageDescriptor; children: ReactNode };

const ChoiceTable = ({ label, subject, children }: TableProps) => (
  <Frame aria-label={label} tabIndex={0}>
    <Table.Head>
      <Table.Row tabIndex={0}>
        {[subject, ...numberColumns].map((title) => (
          <Table.HeadCell key={title.id} scope="col" text={title} />
        ))}
      </Table.Row>
    </Table.Head>
    <Table.Body>{children}</Table.Body>
  </Frame>
);

type RowProps = {
  /**
   * Both numbers may be missing, for example when the measure in the URL is unknown; the row is
   * still drawn and can be pressed.
   */
  total?: number | null;
  change?: number;
  isSelected: boolean;
  isFooter?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/**
 * Only the total rules out negative numbers, since a daily change can go down as well as up. The
 * change is always signed, so that a rise gets a plus.
 */
const ChoiceRow = ({ total, change, isSelected, isFooter, onPress, children }: RowProps) => (
  <Table.Row
    aria-current={isSelected}
    className={isFooter ? 'footer' : undefined}
    {...pressProps(onPress)}
  >
    <Table.Cell scope="row" text={children} />
    <Table.Cell className="raw" text={<StatNumber value={total} allowNegative={false} />} />
    <Table.Cell className="delta" text={<StatNumber value={change} signDisplay="always" />} />
  </Table.Row>
);

type Area = { province: string | null; healthRegion: string | null };

export function LegacySituationTable(props: Area & { selectedStat: string; onStatClick: SetStat }) {
  const { province, healthRegion, selectedStat, onStatClick } = props;
  // Undefined until the area's figures arrive; the table then consists of its header alone.
  const area = useDetailedStatsQuery(province, healthRegion).data?.results[0];
  return (
    <ChoiceTable label={useSituationLabel(province)} subject={statsMessages.category}>
      {area &&
        reportedMeasures(LegacyStatsMeasure, area).map((measure) => (
          <ChoiceRow
            key={measure}
            total={flooredValue(area.statistics, measure)}
            change={legacyDailyChange(area, measure)}
            isSelected={measure === selectedStat}
            onPress={() => onStatClick(measure, province, healthRegion)}
          >
            <MeasureName>
              <Dot style={{ backgroundColor: LegacyStatsMeasureColour[measure] }} />
              <FormattedMessage {...statsMessages[measure]} />
            </MeasureName>
          </ChoiceRow>
        ))}
    </ChoiceTable>
  );
}

/**
 * A region that is not in the list gets -1 and so comes before the listed ones. With the order A,
 * B, the results B, X, A are sorted into X, A, B.
 */
const place = ({ regionId }: AreaResult) => LEGACY_REGION_ORDER.indexOf(regionId);

export function LegacyRegionTable(props: Area & { stat: string; onProvinceClick: SetProvince }) {
  const { province, healthRegion, stat, onProvinceClick } = props;
  const { formatMessage } = useIntl();
  // The two queries are independent, so either may arrive first. The empty lists let the table
  // show the rows it already has.
  const regions = useDetailedStatsQuery(allRegions).data?.results ?? [];
  // Without arguments the hook asks for the country.
  const wholeCountry = useDetailedStatsQuery().data?.results ?? [];
  // The regions are copied first, because sort works in place and the array belongs to the query.
  // The country is added after sorting, so it stays at the bottom whatever its place in the order.
  const rows = [...[...regions].sort((one, other) => place(one) - place(other)), ...wholeCountry];
  const label = formatMessage(statsMessages.statsByProvince, {
    stats: formatMeasureLabel(stat),
    region: formatAreaName(province),
  });
  // For an unknown measure the rows keep their names but get no numbers. A press on the footer
  // passes the country's regionId, which the setter from useStatsChoice treats as no province, and
  // a null province in turn marks the footer as selected.
  return (
    <ChoiceTable label={label} subject={statsMessages.province}>
      {rows.map((area) => (
        <ChoiceRow
          key={area.regionId}
          {...(isMeasure(stat) && {
            total: area.statistics[stat],
            change: legacyDailyChange(area, stat),
          })}
          isSelected={area.regionId === (province ?? country.regionId)}
          isFooter={area.regionId === country.regionId}
          onPress={() => onProvinceClick(area.regionId, healthRegion, stat)}
        >
          {formatAreaName(area.regionId)}
        </ChoiceRow>
      ))}
    </ChoiceTable>
  );
}
