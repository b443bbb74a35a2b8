/*
 * Lays out the legacy updates page: a header with a search button, a tab for each category, and
 * the selected tab's items split into today's and previous ones. The shared tabs hook supplies the
 * items and the selection, and the layout only displays them. Pulling down refetches the updates
 * but not the categories.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import Tabs from '@mui/material/Tabs';
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import type { FeedItem } from '@/feed';
import { PageHeaderBar, SearchButton } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { navigationMessages } from '@/shell/navigationMessages';
import { solvanePalette } from '@/ui';
import { FeedTab, FeedTabsBar, LimitedList } from '../feedWidgets';
import { LegacyUpdateFeedItemCard } from './LegacyUpdateFeedItemCard';
import { UpdatesStatus } from './UpdatesStatus';
import { updatesMessages } from './updatesMessages';
import { useUpdateTabs } from './useUpdateTabs';

const CategoryTabs = styled(Tabs)(() => ({
  // The line below the selected tab has the colour of the labels, so that it is visible
  // in the editions with a white tab bar.
  '& .MuiTabs-indicator': {
    height: 3,
    backgroundColor: runtimeConfig.isDoveruzUdu ? solvanePalette.accentBlue : 'currentColor',
  },
}));

/**
 * Only direct children get the line, so the heading and the cards, whose outermost element is an
 * article, must not be wrapped in another element.
 */
const Section = styled('section')(({ theme }) => ({
  '& > h2, & > article': { borderBottom: `1px solid ${theme.palette.gray.light}` },
}));

const Heading = styled('h2')(({ theme }) => ({
  margin: 0,
  padding: theme.spacing(1, 2),
  borderTop: `1px solid ${theme.palette.gray.light}`,
  backgroundColor: theme.palette.gray.lightest,
  fontSize: '0.75rem',
  letterSpacing: '0.2em',
}));

/**
 * Shows one titled group of cards, or nothing at all if the group is empty, so that no heading
 * stands alone.
 */
function LegacyUpdatesSection({
  title,
  items = [],
}: {
  title: MessageDescriptor;
  /**
   * Left undefined while no tab is selected, which counts as an empty list.
   */
  items?: FeedItem[];
}) {
  if (items.length === 0) return null;
  return (
    <Section>
      <Heading>
        <FormattedMessage {...title} />
      </Heading>
      <LimitedList items={items}>
        {(item, _index, isFirstNew) => (
          <LegacyUpdateFeedItemCard key={item.id} item={item} focus={isFirstNew} />
        )}
      </LimitedList>
    </Section>
  );
}

/**
 * Until a tab is selected, the tab bar is left out and both sections are empty, but the status
 * part is still rendered.
 */
export function LegacyUpdatesLayout() {
  const { formatMessage } = useIntl();
  // The tab bar works with places in `tabs`, whereas `select` takes a category id, so the change
  // handler translates one into the other. A tab without an id gets the key "all", and choosing it
  // calls `select` with undefined.
  const { tabs, selected, selectedIndex, select, updates, categories } = useUpdateTabs();
  return (
    <>
      <PageHeaderBar message={navigationMessages.updates}>
        <SearchButton type="updates" />
      </PageHeaderBar>
      <main>
        {selected && (
          <FeedTabsBar position="static" elevation={0}>
            <Container maxWidth="md" disableGutters>
              <CategoryTabs
                variant="scrollable"
                scrollButtons
                allowScrollButtonsMobile
                textColor="inherit"
                value={selectedIndex}
                onChange={(_event, index) => select(tabs[index]?.id)}
                aria-label={formatMessage(updatesMessages.updatesFeedDescription)}
              >
                {tabs.map(({ id, name }, index) => (
                  <FeedTab key={id ?? 'all'} label={name} value={index} />
                ))}
              </CategoryTabs>
            </Container>
          </FeedTabsBar>
        )}
        <PullToRefresh onRefresh={updates.refetch}>
          <Container maxWidth="md" disableGutters>
            <LegacyUpdatesSection title={updatesMessages.todayUpdates} items={selected?.today} />
            <LegacyUpdatesSection
              title={updatesMessages.previousUpdates}
              items={selected?.others}
            />
          </Container>
          <Container maxWidth="md">
            <UpdatesStatus updates={updates} categories={categories} />
          </Container>
        </PullToRefresh>
      </main>
    </>
  );
}

/**
 * The same component is available as a named and as a default export, so both kinds of import must
 * keep working.
 */
export default LegacyUpdatesLayout;
