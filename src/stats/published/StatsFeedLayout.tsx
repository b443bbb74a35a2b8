/*
 * Lays out the published statistics: an app bar, optional area tabs, then a heading or a banner
 * above the feed items, inside a pull-to-refresh area. One call of useStatusLists supplies the
 * content: it decides whether there are tabs, which area is open and which items that area has,
 * and a click on a tab goes back to it through selectTab. Its loading state, error and refetch
 * also drive the status below the items and the pull gesture.
 */
import { styled } from '@mui/material/styles';
import Tabs from '@mui/material/Tabs';
import visuallyHidden from '@mui/utils/visuallyHidden';
import { FormattedMessage } from 'react-intl';
import { FeedTab, FeedTabsBar, newestDate, PublishedAt, QueryStatus } from '@/content/feedWidgets';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { AppBar, PageHeaderBar } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { navigationMessages } from '@/shell/navigationMessages';
import { selectAppUpgrade } from '@/state';
import { CaptionText, Container, Heading1, Heading2, PageBanner, SmallText } from '@/ui';
import { country, formatAreaName } from '../figures/areas';
import { statsMessages } from '../figures/statsMessages';
import { StatsFeedItems } from './StatsFeedItems';
import { useStatusLists } from './useStatusLists';

const AreaTabs = styled(Tabs)(({ theme }) => ({
  // The tab bar is as wide as the window, but its tabs are no wider than the feed items.
  width: '100%',
  maxWidth: 650,
  marginInline: 'auto',
  '& .MuiTabs-indicator': { height: 3, backgroundColor: theme.palette.warning.main },
}));

const List = styled(Container.Basic)({ paddingBlock: '1em 2em' });

/**
 * The country is passed to formatAreaName as null, not by its code. Other areas keep their code.
 */
const formatTab = (area: string) => formatAreaName(area === country.code ? null : area);

function ProvinceBanner({ items }: { items: readonly FeedItem[] }) {
  // The date covers just the items on show. If newestDate gives nothing, the caption is left out
  // instead of appearing without a time.
  const newest = newestDate(items.map(({ pubDate }) => pubDate));
  const time = newest && <PublishedAt date={newest} />;
  return (
    <PageBanner>
      <Heading1 text={statsMessages.rudir19Statistics} />
      <SmallText text={statsMessages.rudir19StatHeaderDescriptionOld} />
      {time && <CaptionText text={{ ...statsMessages.bannerLastUpdated, values: { time } }} />}
    </PageBanner>
  );
}

/**
 * If the feature `detailedStats` is off, shows the statistics that editors publish in the feed.
 */
export function StatsFeedLayout() {
  const isUpgraded = useAppSelector(selectAppUpgrade);
  // The rest object holds loading, error and refetch, which QueryStatus receives as props.
  const { tabs, tab, selectTab, items, ...query } = useStatusLists();
  // This decides where the page title comes from. With the banner, its Heading1 is the title. An
  // upgraded page without the banner gets a visually hidden h1, because its AppBar is given no
  // title. Without the upgrade, PageHeaderBar receives the title message.
  const hasBanner = isUpgraded && runtimeConfig.isEVApp;
  return (
    <>
      {isUpgraded ? (
        <AppBar searchType="stats" />
      ) : (
        <PageHeaderBar message={navigationMessages.stats} />
      )}
      <main>
        {isUpgraded && !hasBanner && (
          <h1 style={visuallyHidden}>
            <FormattedMessage {...navigationMessages.stats} />
          </h1>
        )}
        {tabs.length > 0 && (
          <FeedTabsBar position="static" elevation={0}>
            <AreaTabs
              variant="fullWidth"
              textColor="inherit"
              value={tab}
              onChange={(_event, area) => selectTab(area)}
            >
              {tabs.map((area) => (
                <FeedTab key={area} value={area} label={formatTab(area)} />
              ))}
            </AreaTabs>
          </FeedTabsBar>
        )}
        <PullToRefresh onRefresh={query.refetch}>
          {hasBanner ? (
            <ProvinceBanner items={items} />
          ) : (
            <Container.Basic>
              <Heading2 text={formatTab(tab)} />
            </Container.Basic>
          )}
          <List>
            <StatsFeedItems items={items} />
            <QueryStatus name="stats" data={items[0]} {...query} />
          </List>
        </PullToRefresh>
      </main>
    </>
  );
}

export default StatsFeedLayout;
