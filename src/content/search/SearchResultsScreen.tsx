/*
 * Runs the search for one kind of content and lists its hits. The URL parameter `type` selects one
 * of three components; each gets its own content and hits and hands the count and the query state
 * to `SearchOutcome`. Clicks on resources and updates come back through `trackClick`, which logs
 * them with the search text. `SearchResultsScreen` has no frame, so that it can sit below a search
 * field, and the default export adds one.
 */
import { styled } from '@mui/material/styles';
import type { Location } from 'history';
import { Fragment } from 'react';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { useRegionFeed } from '@/feed';
import { RowDivider, useItemsInTime } from '../feedWidgets';
import { isPublishedToday, UpdateFeedItemCard, useUpdates } from '../updates';
import { VaccineFaqItem } from '../vaccineFaq';
import { ResourceSearchResults } from './ResourceSearchResults';
import { readSearchType, SearchFrame } from './SearchFrame';
import { SearchOutcome } from './SearchOutcome';
import { useFeedHits } from './useSearchHits';

type ResultsProps = { searchText?: string; trackClick: (reference: string) => void };

function UpdateSearchResults({ searchText, trackClick }: ResultsProps) {
  const updates = useUpdates();
  const hits = useFeedHits(updates, searchText);
  const today = hits.filter(({ resource }) => isPublishedToday(resource));
  // `includes` compares by identity, which works because both lists hold the same hit objects.
  // Each filter keeps the order of the hits: for an old A, then B and C from today, the list
  // becomes B, C, A.
  const others = hits.filter((hit) => !today.includes(hit));
  // The count shown is that of `hits`, so it does not depend on how many items this hook returns.
  const shown = useItemsInTime([...today, ...others]);
  return (
    <SearchOutcome count={hits.length} query={updates}>
      <section>
        {shown.map((hit) => (
          <Fragment key={hit.ref}>
            <UpdateFeedItemCard
              item={hit.resource}
              searchText={searchText}
              searchResult={hit}
              onClick={({ id }) => trackClick(`FeedItem/${id}`)}
            />
            <RowDivider />
          </Fragment>
        ))}
      </section>
    </SearchOutcome>
  );
}

const Questions = styled('ul')(({ theme }) => ({
  margin: theme.spacing(2, 0, 0),
  padding: 0,
  listStyle: 'none',
}));

/**
 * Questions stay in the order of the hits, without the step that puts today's items first.
 */
function VaccineFaqSearchResults({ searchText }: Pick<ResultsProps, 'searchText'>) {
  const questions = useRegionFeed('vaccine:faq');
  const hits = useFeedHits(questions, searchText);
  return (
    <SearchOutcome count={hits.length} query={questions}>
      <Questions>
        {hits.map(({ ref, resource: { title, content } }) => (
          <li key={ref}>
            <VaccineFaqItem title={title} content={content} />
          </li>
        ))}
      </Questions>
    </SearchOutcome>
  );
}

/** Searches, on the device, the kind of content that the URL parameter `type` names. */
export function SearchResultsScreen({
  location,
  searchText,
}: {
  location: Location;
  searchText?: string;
}) {
  const logEvent = useLogEvent();
  const { type, from } = Object.fromEntries(new URLSearchParams(location.search));
  // The reference names the kind as well as the id, such as `FeedItem/2` or `Composition/` and the
  // page id, so one event serves both kinds.
  const trackClick = (reference: string) =>
    logEvent(AnalyticsEventName.searchResultClicked, { searchText, type, from, reference });

  // Each kind is a component of its own so that only its hooks run. Calling them here would
  // request the content of all three kinds for each search.
  switch (type) {
    case 'resources':
      return (
        <ResourceSearchResults
          searchText={searchText}
          location={location}
          trackClick={trackClick}
        />
      );
    case 'updates':
      return <UpdateSearchResults searchText={searchText} trackClick={trackClick} />;
    case 'vaccineFaq':
      return <VaccineFaqSearchResults searchText={searchText} />;
    // Covers a missing or unknown type. Both callers check the type with `readSearchType` before
    // they render this component.
    default:
      return null;
  }
}

/** The search results as a screen with its own URL and header. */
export default function SearchResultsPage({ location }: { location: Location }) {
  const type = readSearchType(location);
  if (!type) return null;
  return (
    <SearchFrame type={type}>
      <SearchResultsScreen location={location} />
    </SearchFrame>
  );
}
