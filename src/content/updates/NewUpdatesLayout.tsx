/*
 * Lays out the new updates page: a banner with the latest dates, tabs for the categories, and the
 * selected tab's items split into today's and previous ones. The selection and the queries come
 * from the same hook as in the legacy layout. Clicks on items are logged here, with the current
 * page as their origin.
 */
import { createPath } from 'history';
import { Fragment } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { useRouter } from '@/core/routing';
import type { FeedItem } from '@/feed';
import { AppBar } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { navigationMessages } from '@/shell/navigationMessages';
import { Container, Heading1, Heading2, PageBanner, SmallText, TabProvider } from '@/ui';
import { LastUpdated, LimitedList, RowDivider } from '../feedWidgets';
import { UpdateFeedItemCard } from './UpdateFeedItemCard';
import { UpdatesStatus } from './UpdatesStatus';
import { updatesMessages } from './updatesMessages';
import { useUpdateTabs } from './useUpdateTabs';

function UpdatesSection({ title, items }: { title: MessageDescriptor; items: FeedItem[] }) {
  const logEvent = useLogEvent();
  // Joins the path, query and hash of the current location into one string for the log.
  const from = createPath(useRouter().location);
  // The check has to follow the hooks, because React needs the same hooks in each render, even
  // when a section becomes empty.
  if (items.length === 0) return null;

  const logClick = ({ link }: FeedItem) =>
    logEvent(AnalyticsEventName.updateFeedItemClicked, { from, to: link });
  return (
    <section>
      <Heading2 text={title} />
      <RowDivider />
      <LimitedList items={items} showMoreMessage={updatesMessages.showMore}>
        {(item, _index, isFirstNew) => (
          <Fragment key={item.id}>
            <UpdateFeedItemCard item={item} focus={isFirstNew} hideMenuButton onClick={logClick} />
            <RowDivider />
          </Fragment>
        )}
      </LimitedList>
    </section>
  );
}

/**
 * The panel's key is the selected tab's id, so changing tabs mounts a new panel and discards the
 * state of the lists in the old one.
 */
export function NewUpdatesLayout() {
  const { formatMessage } = useIntl();
  // What remains in `queries` is passed on whole to the status part, so a new field in the hook's
  // result reaches it too.
  const { tabs, selected, selectedIndex, select, ...queries } = useUpdateTabs();
  return (
    <>
      <AppBar searchType="updates" />
      <PullToRefresh onRefresh={queries.updates.refetch}>
        <main>
          <PageBanner>
            <Heading1 text={navigationMessages.updates} />
            <SmallText text={updatesMessages.headerDescription} />
            <LastUpdated dates={selected?.allItems.map(({ pubDate }) => pubDate) ?? []} />
          </PageBanner>
          <Container.Wide>
            {selected && (
              <TabProvider selectedTab={selectedIndex}>
                <TabProvider.List
                  aria-label={formatMessage(updatesMessages.updatesFeedDescription)}
                >
                  {tabs.map(({ id, name }) => (
                    <TabProvider.Tab key={id ?? 'all'} text={name} onClick={() => select(id)} />
                  ))}
                </TabProvider.List>
                <TabProvider.Panel key={selected.id ?? 'all'} index={selectedIndex}>
                  <UpdatesSection title={updatesMessages.todayUpdates} items={selected.today} />
                  <UpdatesSection title={updatesMessages.previousUpdates} items={selected.others} />
                </TabProvider.Panel>
              </TabProvider>
            )}
            <UpdatesStatus {...queries} />
          </Container.Wide>
        </main>
      </PullToRefresh>
    </>
  );
}
