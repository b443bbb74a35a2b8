/*
 * Lays out the page of detailed statistics and connects its sections to shared data and handlers.
 * The figures of all regions are queried here and handed to the map section, while the other two
 * sections keep a region choice of their own. All three report changes through the same log
 * function, and the app bar gets the refresh handler. Feature flags decide whether the map section
 * and the trends tool appear.
 */
import { styled } from '@mui/material/styles';
import { LastUpdated } from '@/content/feedWidgets';
import { TrendsToolCard } from '@/content/trendsTool';
import { useAppSelector } from '@/core/store';
import { AppBar } from '@/shell/appBar';
import { makeSelectFeatureFlag } from '@/state';
import { Container, Divider, Heading1, PageBanner, SmallText } from '@/ui';
import { AppConfigOMVFeature } from '@/vocabulary';
import { StatsFailure } from '../figures/StatsFailure';
import { useRefreshStats } from '../figures/StatsRefresher';
import { statsMessages } from '../figures/statsMessages';
import { allRegions, useDetailedStatsQuery } from '../figures/useDetailedStatsQuery';
import { useLastUpdated } from '../figures/useLastUpdated';
import { useLogStatsChange } from '../figures/useLogStatsChange';
import {
  CurrentSituationSection,
  NumbersByLocationSection,
  TrendOverTimeSection,
} from './sections';

/**
 * Created outside the component, so each render passes the same selector functions to
 * `useAppSelector`.
 */
const selectHasMap = makeSelectFeatureFlag(AppConfigOMVFeature.statsMap);
const selectHasTrendsTool = makeSelectFeatureFlag(AppConfigOMVFeature.pulseBoard);

/**
 * `anywhere` lets long unbroken text, such as a web address in a citation, wrap instead of
 * widening the page on a narrow screen.
 */
const Notes = styled(Container.Basic)(({ theme }) => ({
  paddingBlock: theme.spacing(2),
  overflowWrap: 'anywhere',
}));

const Separator = () => (
  <Container.Wide>
    <Divider />
  </Container.Wide>
);

const StatsHeader = ({ lastTimeseriesDate }: { lastTimeseriesDate: string | undefined }) => (
  <PageBanner>
    <Heading1 text={statsMessages.rudir19Statistics} />
    <SmallText text={statsMessages.rudir19StatHeaderDescription} />
    <LastUpdated dates={[lastTimeseriesDate]} />
  </PageBanner>
);

export function DetailedStatsLayout() {
  const hasMap = useAppSelector(selectHasMap);
  const hasTrendsTool = useAppSelector(selectHasTrendsTool);
  // Called even if the map is switched off, because hooks may not depend on a condition. The
  // result is undefined as long as there is no data, which the map section accepts.
  const regions = useDetailedStatsQuery(allRegions).data?.results;
  const refresh = useRefreshStats();
  const logChange = useLogStatsChange();
  // The optional sections bring their separators along inside their own condition, so that no two
  // lines meet when a flag is off.
  return (
    <>
      <AppBar searchType="stats" refreshHandler={refresh} />
      <main>
        <StatsHeader lastTimeseriesDate={useLastUpdated()} />
        <Container.Basic>
          <StatsFailure withAllRegions />
        </Container.Basic>
        <NumbersByLocationSection logAnalyticsData={logChange} />
        <Separator />
        {hasMap && (
          <>
            <CurrentSituationSection allProvincesData={regions} logAnalyticsData={logChange} />
            <Separator />
          </>
        )}
        <TrendOverTimeSection logAnalyticsData={logChange} />
        {hasTrendsTool && (
          <>
            <Separator />
            <TrendsToolCard />
            <Separator />
          </>
        )}
        <Notes>
          <SmallText light text={statsMessages.dataCitation} />
          <SmallText light text={statsMessages.dataCitation2} />
          <SmallText light text={statsMessages.disclaimer1} />
          <SmallText light text={statsMessages.disclaimer2} />
        </Notes>
      </main>
    </>
  );
}

export default DetailedStatsLayout;
