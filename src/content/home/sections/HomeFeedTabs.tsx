import { styled } from '@mui/material/styles';
import { useCallback, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { type FeedItem, matchesAudience } from '@/feed';
import { selectAudience, selectFeedItemMeta } from '@/state';
import { Container, TabProvider } from '@/ui';
import { homeMessages } from '../homeMessages';
import { AwaitedCards } from './AwaitedCards';
import { HomeFeedSections } from './HomeFeedSections';
import { useAssignedTimes } from './useAssignedTimes';

const Column = styled(Container.Basic)(({ theme }) => ({
  paddingBlock: theme.spacing(2, 4),
  // Cards slide out of it.
  overflowX: 'clip',
}));

type Props = {
  /** Absent until there is an answer or a cached one. */
  data: FeedItem[] | undefined;
  isLoading: boolean;
};

function Tabs({ data, isLoading, focus }: Props & { focus?: string | null }) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  const audience = useAppSelector(selectAudience);
  const marks = useAppSelector(selectFeedItemMeta);
  const isArchived = (guid: string) => marks[guid]?.archived === true;

  const [startsInArchive] = useState(() => isArchived(focus ?? ''));
  const [hasOpenedArchive, setHasOpenedArchive] = useState(startsInArchive);
  const openArchive = useCallback(() => {
    setHasOpenedArchive(true);
    logEvent(AnalyticsEventName.archiveTabClicked);
  }, [logEvent]);
  useEffect(() => {
    if (startsInArchive) openArchive();
  }, [startsInArchive, openArchive]);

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
        {isLoading && <AwaitedCards />}
      </TabProvider.Panel>
      <TabProvider.Panel index={1}>
        {archivedItems && hasOpenedArchive && (
          <HomeFeedSections status="archive" items={archivedItems} linkedGuid={focus} />
        )}
      </TabProvider.Panel>
    </TabProvider>
  );
}

/** The items for this device: those at hand, and those that the person has put away. */
export function HomeFeedTabs(props: Props) {
  useAssignedTimes(props.data);
  const { focus } = parseQuery(useRouter().location.search);
  return (
    <Column>
      {/* A link to another item opens the tabs anew, at that item. */}
      <Tabs key={focus} focus={focus} {...props} />
    </Column>
  );
}
