/*
 * Searches the regional and the national library separately for the same text and shows the hits
 * as cards that link to their pages. The two hit lists are first weighed against each other, then
 * rendered as one group each. The total count and the shared loading state go to `SearchOutcome`,
 * which decides on the heading and the messages.
 */
import { createPath, type Location } from 'history';
import { useAppSelector } from '@/core/store';
import { Composition, type RawComposition } from '@/fhir';
import { RegionName } from '@/shell/branding';
import { selectAppUpgrade } from '@/state';
import { Heading3 } from '@/ui';
import { useItemsInTime } from '../feedWidgets';
import { buildCompositionUrl, CardLink, TableOfContentsCard, useLibraries } from '../library';
import {
  HighlightedText,
  matchPositions,
  type SearchHit,
  sentenceWindow,
} from '../searchHighlights';
import { SearchOutcome } from './SearchOutcome';
import { searchableText } from './searchIndex';
import { useLibraryHits } from './useSearchHits';

type Hit = SearchHit<RawComposition>;
type LinkProps = { location: Location; trackClick: (reference: string) => void };

function CompositionSearchResult({
  hit,
  index,
  location,
  trackClick,
}: LinkProps & { hit: Hit; index: number }) {
  const isUpgraded = useAppSelector(selectAppUpgrade);
  const { ref: id, resource: page } = hit;
  // The positions are offsets into the indexed text, so the snippet must be cut from
  // `searchableText` too. Any other form of the page text would shift the highlights.
  const snippet = sentenceWindow(searchableText(page), matchPositions(hit, 'text'));
  // The current path travels along as `from`. It is encoded because an `&` of its own would
  // otherwise begin a new parameter: `/search?type=resources` becomes
  // `%2Fsearch%3Ftype%3Dresources`.
  return (
    <CardLink
      to={`${buildCompositionUrl(id)}?from=${encodeURIComponent(createPath(location))}`}
      onClick={() => trackClick(`Composition/${id}`)}
    >
      <TableOfContentsCard
        bannerImage={new Composition(page).bannerImage}
        title={
          <HighlightedText content={page.title ?? ''} positions={matchPositions(hit, 'title')} />
        }
        text={snippet && <HighlightedText content={snippet.text} positions={snippet.highlights} />}
        index={index}
        deprecatedToc={!isUpgraded}
        layout="minimal"
      />
    </CardLink>
  );
}

/**
 * `index` starts at 0 again in each group. The hook inside the markup runs on every render, even
 * for an empty list, as hooks must.
 */
function HitGroup({
  hits,
  regionCode,
  ...link
}: LinkProps & { hits: Hit[]; regionCode?: string | null }) {
  return (
    <>
      {regionCode && <Heading3 text={<RegionName code={regionCode} />} />}
      {useItemsInTime(hits).map((hit, index) => (
        <CompositionSearchResult key={hit.ref} hit={hit} index={index} {...link} />
      ))}
    </>
  );
}

/** Drops a library's partial matches if another library has a page with all the searched words. */
const dropWeakerHits = (hits: Hit[], others: Hit[]) =>
  others.some(({ isPartial }) => !isPartial) ? hits.filter(({ isPartial }) => !isPartial) : hits;

export function ResourceSearchResults({
  searchText,
  ...link
}: LinkProps & { searchText?: string }) {
  const { province, region, country, hasTwoLibraries, hasAll, loading, error, refetch } =
    useLibraries();
  const inRegion = useLibraryHits(region, searchText);
  // The hook has to run in either case, so without a second library it gets undefined instead of
  // being skipped.
  const inCountry = useLibraryHits(hasTwoLibraries ? country : undefined, searchText);
  // Both calls compare the unfiltered lists. With three partial regional hits and one full
  // national hit, the regional list becomes empty and the national one keeps its hit. If both
  // lists are partial, both stay.
  const regionHits = dropWeakerHits(inRegion, inCountry);
  const countryHits = dropWeakerHits(inCountry, inRegion);
  // Region headings only tell two groups apart, so a single remaining group gets none.
  const hasBoth = regionHits.length > 0 && countryHits.length > 0;

  return (
    <SearchOutcome
      count={regionHits.length + countryHits.length}
      query={{ data: hasAll, loading, error, refetch }}
    >
      <HitGroup hits={regionHits} regionCode={hasBoth ? province : undefined} {...link} />
      <HitGroup hits={countryHits} regionCode={hasBoth ? 'VMCode' : undefined} {...link} />
    </SearchOutcome>
  );
}
