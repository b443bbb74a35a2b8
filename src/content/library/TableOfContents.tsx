/*
 * Builds the list of cards that link to a page's children. `TableOfContents` reads the references
 * in order, `TableOfContentsChild` finds the page behind each one in the library or requests it,
 * and `TableOfContentsEntry` turns the result into title, text and update mark. The settings for
 * the look pass through all three down to `TableOfContentsCard`.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { compositionResource, useResourceQuery } from '@/core/query';
import { useAppSelector } from '@/core/store';
import { type Library, useContentQueryParams } from '@/feed';
import { Composition, type RawComposition, type RawReference } from '@/fhir';
import { selectContentStatus } from '@/state';
import { childIdsOf, findComposition, referencedId } from './compositionTree';
import { resourceLibraryMessages } from './resourceLibraryMessages';
import { CardLink, type CardLook, TableOfContentsCard } from './TableOfContentsCard';

const List = styled('ul')({ margin: 0, padding: 0, listStyle: 'none' });

/**
 * Placed against the corner of `CardLink`, which sets `position: relative` for this. The negative
 * offsets let the dot stand out over the card's edge.
 */
const Dot = styled('span')(({ theme }) => ({
  position: 'absolute',
  top: -3,
  insetInlineEnd: -1,
  width: 14,
  height: 14,
  border: `2px solid ${theme.palette.background.paper}`,
  borderRadius: '50%',
  backgroundColor: theme.palette.error.main,
}));

type Shared = CardLook & { buildCompositionUrl: (id: string) => string };
type Place = { reference: RawReference; index: number };

type EntryProps = Shared & Place & { child: RawComposition | undefined; updated: boolean };

function TableOfContentsEntry({
  child,
  reference,
  buildCompositionUrl,
  updated,
  ...card
}: EntryProps) {
  const { formatMessage } = useIntl();
  const page = child && new Composition(child);
  // While the child is being fetched, or after an error other than a 404, the card makes do with
  // the text stored in the reference.
  const title = child?.title ?? reference.display;
  const description = page?.description ?? child?.description;
  const grandchildren = child ? childIdsOf(child).length : 0;
  // The number of the child's own children appears in one place only. With 4 of them, a child
  // titled "Care" becomes "Care (4)" in the deprecated look; otherwise the title stays and "4
  // resources in this collection" replaces the description.
  const countsInTitle = grandchildren > 0 && card.deprecatedToc;
  const countsInText = grandchildren > 0 && !card.deprecatedToc;

  return (
    <CardLink to={buildCompositionUrl(referencedId(reference) ?? '')}>
      <TableOfContentsCard
        {...card}
        bannerImage={page?.bannerImage}
        title={countsInTitle ? `${title} (${grandchildren})` : title}
        text={
          countsInText
            ? formatMessage(resourceLibraryMessages.defaultDescription, { grandchildren })
            : description
        }
      />
      {updated && <Dot role="img" aria-label={formatMessage(resourceLibraryMessages.updated)} />}
    </CardLink>
  );
}

type ChildProps = Shared & Place & { library?: Library; updatedChildIds: readonly string[] };

/** Shows the card of a child page. Fetches the page only if `library` does not contain it. */
function TableOfContentsChild({ library, updatedChildIds, ...entry }: ChildProps) {
  const id = referencedId(entry.reference);
  const known = findComposition(library, id);
  // Hooks cannot be called conditionally, so a known page or a missing id is handled by `skip` and
  // not by an earlier return.
  const { data, error } = useResourceQuery(compositionResource, {
    variables: { id, qs: useContentQueryParams(undefined, useAppSelector(selectContentStatus)) },
    fetchPolicy: 'cache-and-network',
    skip: !id || known !== undefined,
  });
  // Past this line `id` is set, so the entry has a target for its link. Other errors keep the
  // card, since the page may still open later.
  if (!id || (!known && error?.status === 404)) return null;
  return (
    <li>
      <TableOfContentsEntry
        {...entry}
        child={known ?? data}
        updated={updatedChildIds.includes(id)}
      />
    </li>
  );
}

export type TableOfContentsProps = Omit<ChildProps, keyof Place> & { composition: RawComposition };

/** One card for each child of a page. */
export function TableOfContents({ composition, ...shared }: TableOfContentsProps) {
  const references = new Composition(composition).relatesToReferences;
  // Avoids an empty `ul` for a page without children.
  if (references.length === 0) return null;
  return (
    <List>
      {references.map((reference, index) => (
        <TableOfContentsChild
          key={reference.reference}
          {...shared}
          reference={reference}
          index={index}
        />
      ))}
    </List>
  );
}
