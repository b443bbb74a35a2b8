/*
 * Lays out the statistics screen: the filter bar, the chosen area's table and chart, the table and
 * map of all regions, and further feed items at the end. The choice of area and measure lives in
 * the URL. useStatsChoice reads it, this layout passes it down, and a setter called from a select,
 * a table or the map pushes a new URL, which brings the new choice back here. The tables fetch
 * their own figures, while the map gets the results for all regions as props.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import { FormattedMessage } from 'react-intl';
import { LastUpdated } from '@/content/feedWidgets';
import { useAppSelector } from '@/core/store';
import { useFeedQuery } from '@/feed';
import { PageHeaderBar } from '@/shell/appBar';
import { navigationMessages } from '@/shell/navigationMessages';
import { type ContentStatus, selectContentStatus } from '@/state';
import { BodyText, CaptionText, Divider } from '@/ui';
import { formatAreaName } from '../figures/areas';
import { formatMeasureLabel, isMeasure } from '../figures/measures';
import { StatsFailure } from '../figures/StatsFailure';
import { statsMessages } from '../figures/statsMessages';
import { allRegions, useDetailedStatsQuery } from '../figures/useDetailedStatsQuery';
import { useLastUpdated } from '../figures/useLastUpdated';
import { byPriority, StatsFeedItems } from '../published/StatsFeedItems';
import { TrendAreaChart } from '../trendChart/TrendAreaChart';
import { LegacyFilterBar } from './LegacyFilterBar';
import { LegacyRegionMap } from './LegacyRegionMap';
import { LegacyRegionTable, LegacySituationTable } from './legacyTables';
import { useStatsChoice } from './useStatsChoice';

const Heading = styled('h1')(({ theme }) => ({
  margin: theme.spacing(1, 0),
  fontSize: '1.375rem',
  fontWeight: 'normal',
  lineHeight: 1.3,
  overflowWrap: 'anywhere',
}));

/**
 * Below the md breakpoint the children are stacked. The table must then give up its basis of 38%,
 * because in a column a flex basis applies to the height instead of the width.
 */
const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  columnGap: theme.spacing(3),
  '& > table': { flex: '0 0 38%' },
  [theme.breakpoints.down('md')]: { flexDirection: 'column', '& > table': { flex: 'none' } },
}));

const Caption = styled('div')(({ theme }) => ({ marginTop: theme.spacing(2) }));

type AreaProps = { province: string | null; healthRegion: string | null };

/**
 * A measure that isMeasure rejects, such as a misspelt one in the URL, gives false, which React
 * renders as nothing.
 */
const LegacyStatsChart = ({ stat, ...area }: AreaProps & { stat: string }) =>
  isMeasure(stat) && <TrendAreaChart {...area} stat={stat} />;

/**
 * Names the health region to which the figures belong, since the heading only names the province.
 */
function HealthRegionName({ province, healthRegion }: AreaProps) {
  // The query for a single area has its figures in the first result, so the name is missing until
  // that result arrives and nothing is shown before.
  const name = useDetailedStatsQuery(province, healthRegion).data?.results[0]?.regionName;
  return name && <BodyText text={{ ...statsMessages.healthRegion, values: { name } }} />;
}

type ListProps = { province: string | null; contentStatus: ContentStatus };

function AdditionalStatsList({ province, contentStatus }: ListProps) {
  // For the whole country the province is null, which becomes undefined, so the feed is asked
  // without a region.
  const { data } = useFeedQuery({ screen: 'stats', region: province ?? undefined, contentStatus });
  // Missing data and an empty list both drop the heading too, so that it does not stand above
  // nothing.
  if (!data?.length) return null;
  return (
    <>
      <Heading>
        <FormattedMessage {...statsMessages.additionalStats} />
      </Heading>
      <StatsFeedItems items={byPriority(data)} />
    </>
  );
}

export function LegacyStatsLayout() {
  const contentStatus = useAppSelector(selectContentStatus);
  const isTablet = useMediaQuery((theme) => theme.breakpoints.down('md'));
  // Both functions first take the place of the press and then return the setter, so that each
  // control logs its own origin: 'nav' for the selects, 'map' for the map and 'situationTable' for
  // both tables.
  const { province, healthRegion, stat, setStatFrom, setProvinceFrom } = useStatsChoice();
  // These results go to the map. LegacyRegionTable runs the same query itself, and Apollo merges
  // the equal requests.
  const { data, loading, error } = useDetailedStatsQuery(allRegions);

  // Spread into the components that take both ids. In LegacyRegionTable the health region does not
  // affect the rows; it only goes along to the setter.
  const area = { province, healthRegion };
  // Undefined until the figures have loaded. The caption becomes a tab stop only once there is a
  // date to read.
  const lastUpdated = useLastUpdated(province, healthRegion);
  // Used by both headings. Message values may be React elements, so the names can be bold without
  // markup in the translated texts.
  const names = {
    stats: <b>{formatMeasureLabel(stat)}</b>,
    region: <b>{formatAreaName(province)}</b>,
  };
  return (
    <>
      <PageHeaderBar message={navigationMessages.stats} />
      <main>
        <LegacyFilterBar
          title={statsMessages.situationInNumbers}
          description={statsMessages.pageFilterDescription}
          province={province}
          setProvince={setProvinceFrom('nav')}
          stat={stat}
          setStat={setStatFrom('nav')}
        />
        <Container maxWidth="md" sx={{ paddingBottom: 3 }}>
          <Caption tabIndex={lastUpdated ? 0 : undefined}>
            <LastUpdated dates={[lastUpdated]} />
          </Caption>
          <Heading>
            <FormattedMessage {...statsMessages.statsInRegion} values={names} />
          </Heading>
          {healthRegion && <HealthRegionName {...area} />}
          <StatsFailure {...area} withAllRegions />
          <Row>
            <LegacySituationTable
              {...area}
              selectedStat={stat}
              onStatClick={setStatFrom('situationTable')}
            />
            <LegacyStatsChart {...area} stat={stat} />
          </Row>
          <Divider />
          <Heading>
            <FormattedMessage {...statsMessages.statsByProvince} values={names} />
          </Heading>
          <Row>
            <LegacyRegionTable
              {...area}
              stat={stat}
              onProvinceClick={setProvinceFrom('situationTable')}
            />
            <LegacyRegionMap
              province={province}
              stat={stat}
              setProvince={setProvinceFrom('map')}
              provinceData={data}
              loading={loading}
              error={error}
              isTablet={isTablet}
            />
          </Row>
          <Caption tabIndex={0}>
            <CaptionText text={statsMessages.dataCitation} />
            <CaptionText text={statsMessages.disclaimer1} />
            <CaptionText text={statsMessages.disclaimer2} />
          </Caption>
          <Divider />
          <AdditionalStatsList province={province} contentStatus={contentStatus} />
        </Container>
      </main>
    </>
  );
}

export default LegacyStatsLayout;
