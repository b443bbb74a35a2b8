/*
 * Provides the three sections of the statistics page, each with its own selection in local state,
 * so a choice in one leaves the others alone. A `choose` function reports the old and the new
 * selection to the log and then sets the state, from which the titles, tables and charts follow. A
 * region of null stands for the whole country, whose titles are found under `country.nameKey`. The
 * tables below the map and the trend chart are rendered only on demand.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { Accordion, Container, Heading2, Panel } from '@/ui';
import type { RegionCode } from '@/vocabulary';
import { country } from '../figures/areas';
import type { AreaResult } from '../figures/detailedStatsResource';
import type { StatsMeasure } from '../figures/measures';
import { StatsFailure } from '../figures/StatsFailure';
import { statsMessages } from '../figures/statsMessages';
import { BY_REGION_TITLES, DAILY_CHANGE_TITLES, SUMMARY_TITLES } from '../figures/statsTitles';
import type { LogStatsChange } from '../figures/useLogStatsChange';
import { RegionMap } from '../regionMap/RegionMap';
import { TrendAreaChart } from '../trendChart/TrendAreaChart';
import { LocationTable, SituationInNumbersTable, TrendTable } from './situationTables';
import { LocationSelect, MeasureSelect } from './statsSelects';

const SelectRow = styled('div')({ display: 'flex', flexWrap: 'wrap', columnGap: '5%' });

/**
 * The automatic inline margins centre the column once the wide container exceeds 600 pixels.
 */
const SummaryColumn = styled('div')({ maxWidth: 600, marginInline: 'auto' });

const TableBlock = styled('div')(({ theme }) => ({ marginTop: theme.spacing(1.5) }));

type TitledProps = { title: MessageDescriptor; children: ReactNode };

const TitledPanel = ({ title, children }: TitledProps) => (
  <Panel>
    <Panel.Title text={title} />
    <Panel.Content>{children}</Panel.Content>
  </Panel>
);

/** Renders its children only once it has been opened, since a table can have hundreds of rows. */
function TableAccordion({ title, children }: TitledProps) {
  const { formatMessage } = useIntl();
  // Does not go back to false: closing the accordion keeps its children, and reopening it does not
  // have to build the rows again. Later clicks set the same value and change nothing.
  const [wasOpened, setWasOpened] = useState(false);
  return (
    <TableBlock>
      <Accordion
        title={formatMessage(statsMessages.table) + formatMessage(title)}
        onClick={() => setWasOpened(true)}
      >
        {wasOpened && children}
      </Accordion>
    </TableBlock>
  );
}

type SectionProps = { logAnalyticsData: LogStatsChange };

export function NumbersByLocationSection({ logAnalyticsData }: SectionProps) {
  const [province, setProvince] = useState<RegionCode | null>(null);
  // `province` is the value of the current render, so `from` holds the choice that is being
  // replaced.
  const choose = (chosen: RegionCode | null) => {
    logAnalyticsData({
      triggeredFrom: 'caseNumbersByLocation',
      from: { province },
      to: { province: chosen },
    });
    setProvince(chosen);
  };
  // The panel's key makes React build the table anew for each region, so no state from the
  // previous one is left in it. The failure message appears here only for a chosen region, because
  // `DetailedStatsLayout` already renders one that covers all regions.
  return (
    <section>
      <Container.Basic>
        <Heading2 text={statsMessages.numbersByLocation} />
        <LocationSelect value={province} onChange={choose} width="40%" />
        {province && <StatsFailure province={province} />}
      </Container.Basic>
      <Container.Wide>
        <SummaryColumn>
          <TitledPanel key={province} title={SUMMARY_TITLES[province ?? country.nameKey]}>
            <SituationInNumbersTable province={province} />
          </TitledPanel>
        </SummaryColumn>
      </Container.Wide>
    </section>
  );
}

/**
 * The figures are undefined as long as the page has none. Both the map and the table receive them
 * in that state too.
 */
type SituationProps = SectionProps & { allProvincesData: readonly AreaResult[] | undefined };

/**
 * Choosing another measure starts no query here: map and table get the same array again with a
 * different `stat`.
 */
export function CurrentSituationSection({ allProvincesData, logAnalyticsData }: SituationProps) {
  const [stat, setStat] = useState<StatsMeasure>('cases');
  const choose = (chosen: StatsMeasure) => {
    logAnalyticsData({
      triggeredFrom: 'currentSituationAcrossVelmora',
      from: { stat },
      to: { stat: chosen },
    });
    setStat(chosen);
  };
  // Unlike in the other two sections, the panel has no key, so the map stays mounted when the
  // measure changes.
  return (
    <section>
      <Container.Basic>
        <Heading2 text={statsMessages.currentSituationAcrossVelmora} />
        <MeasureSelect value={stat} onChange={choose} />
      </Container.Basic>
      <Container.Wide>
        <TitledPanel title={BY_REGION_TITLES[stat]}>
          <RegionMap stat={stat} provinceData={allProvincesData} />
        </TitledPanel>
        <TableAccordion title={BY_REGION_TITLES[stat]}>
          <LocationTable stat={stat} allProvincesData={allProvincesData} />
        </TableAccordion>
      </Container.Wide>
    </section>
  );
}

/**
 * Region and measure share one state object, so each log entry shows the full selection before and
 * after a change, even though a select changes only one of them.
 */
type Trend = { province: RegionCode | null; stat: StatsMeasure };

export function TrendOverTimeSection({ logAnalyticsData }: SectionProps) {
  const [trend, setTrend] = useState<Trend>({ province: null, stat: 'cases' });
  // Fields missing from `change` keep their value: from `{ province: null, stat: 'cases' }`,
  // `choose({ province: 'VM-EV' })` leads to `{ province: 'VM-EV', stat: 'cases' }`. A null that
  // is passed explicitly does overwrite, which is how the select returns to the whole country.
  const choose = (change: Partial<Trend>) => {
    const to = { ...trend, ...change };
    logAnalyticsData({ triggeredFrom: 'caseTrendsOverTime', from: trend, to });
    setTrend(to);
  };
  // The id of this title is also the key of the chart's panel, so the chart is built anew when the
  // title changes. The accordion has no key and therefore keeps its opened table across
  // selections.
  const title = DAILY_CHANGE_TITLES[trend.stat][trend.province ?? country.nameKey];
  return (
    <section>
      <Container.Basic>
        <Heading2 text={statsMessages.trendOverTime} />
        <SelectRow>
          <LocationSelect value={trend.province} onChange={(province) => choose({ province })} />
          <MeasureSelect value={trend.stat} onChange={(stat) => choose({ stat })} />
        </SelectRow>
        {trend.province && <StatsFailure province={trend.province} />}
      </Container.Basic>
      <Container.Wide>
        <TitledPanel key={title.id} title={title}>
          <TrendAreaChart {...trend} />
        </TitledPanel>
        <TableAccordion title={title}>
          <TrendTable {...trend} />
        </TableAccordion>
      </Container.Wide>
    </section>
  );
}
