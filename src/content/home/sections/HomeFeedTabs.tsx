/*
 * Splits the region's feed into active and archived items and shows each group in its own tab.
 * HomeFeedTabs reads the guid of a linked item from the query and hands it down with the feed.
 * Tabs first filters by audience and then by the archived mark in the store, so a changed mark
 * moves an item to the other tab at the next render.
 */
import { styled } from '@mui/material/styles';
import { useCallback, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { matchesAudience, type useRegionFeed } from '@/feed';
import { selectAudience, selectFeedItemMeta } from '@/state';
import { Container, TabProvider } from '@/ui';
import { QueryStatus } from '../../feedWidgets';
import { homeMessages } from '../homeMessages';
import { AwaitedCards } from './AwaitedCards';
import { HomeFeedSections } from './HomeFeedSections';
import { useAssignedTimes } from './useAssignedTimes';

const Column = styled(Container.Basic)(({ theme }) => ({
  paddingBlock: theme.spacing(2, 4),
  // Hides cards while they slide out, without a horizontal scrollbar.
  overflowX: 'clip',
}));

type Props = { feed: ReturnType<typeof useRegionFeed> };

function Tabs({ feed: { data, loading }, focus }: Props & { focus?: string | null }) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  const audience = useAppSelector(selectAudience);
  const marks = useAppSelector(selectFeedItemMeta);
  const isArchived = (guid: string) => marks[guid]?.archived === true;

  // Computed once per mount, so that archiving or restoring the linked item later does not change
  // the starting tab.
  const [startsInArchive] = useState(() => isArchived(focus ?? ''));
  // Delays rendering the archive's cards until that tab is first opened. It is not set back, so
  // later tab changes keep the list.
  const [hasOpenedArchive, setHasOpenedArchive] = useState(startsInArchive);
  const openArchive = useCallback(() => {
    setHasOpenedArchive(true);
    logEvent(AnalyticsEventName.archiveTabClicked);
  }, [logEvent]);
  // A link to an archived item opens the archive without a press on its tab, so the effect logs
  // the opening that the click handler would have logged.
  useEffect(() => {
    if (startsInArchive) openArchive();
  }, [startsInArchive, openArchive]);

  // Until data arrives, all three lists stay undefined and no section is rendered. An empty array
  // is different: it renders the sections with their texts for an empty list.
  const items = data?.filter((item) => matchesAudience(item, audience));
  const activeItems = items?.filter(({ guid }) => !isArchived(guid));
  const archivedItems = items?.filter(({ guid }) => isArchived(guid));
  return (
    <TabProvider selectedTab={startsInArchive ? 1 : 0}>
      <TabProvider.List aria-label={formatMessage(homeMessages.homeFeedDescription)}>
        <TabProvider.Tab text={homeMessages.tabLabelActive} />
        <TabProvider.Tab text={homeMessages.tabLabelArchive} onClick={openArchive} />
      </TabProvider.List>
      <TabProvider.Panel index={0}>
        {activeItems && <HomeFeedSections status="active" items={activeItems} linkedGuid={focus} />}
        {loading && !data && <AwaitedCards />}
      </TabProvider.Panel>
      <TabProvider.Panel index={1}>
        {archivedItems && hasOpenedArchive && (
          <HomeFeedSections status="archive" items={archivedItems} linkedGuid={focus} />
        )}
      </TabProvider.Panel>
    </TabProvider>
  );
}

/** The items for this device's audience, in one tab for active and one for archived items. */
export function HomeFeedTabs({ feed }: Props) {
  useAssignedTimes(feed.data);
  const { focus } = parseQuery(useRouter().location.search);
  return (
    <Column>
      {/* The key remounts the tabs for a link to another item, so that they open at that item. */}
      <Tabs key={focus} focus={focus} feed={feed} />
      <QueryStatus name="home" {...feed} />
    </Column>
  );
}
