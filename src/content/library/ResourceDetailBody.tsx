/*
 * Lays out the screen for one library page from query results that the caller passes in.
 * `ResourceDetailBody` looks the page up by id, works out its trail and picks the header, the tab
 * bar and the notice for a missing page. Once the page is found, `LibraryPage` draws banner,
 * breadcrumb, text and cards, and records the visit. That record goes to local storage, the same
 * place from which the update marks of the children are worked out, so the marks have to be
 * computed first.
 */
import visuallyHidden from '@mui/utils/visuallyHidden';
import { type ReactNode, useEffect, useEffectEvent, useMemo } from 'react';
import { FormattedMessage } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { documentReferenceResource, type QueryError, useResourceQuery } from '@/core/query';
import { useAppSelector } from '@/core/store';
import type { Library } from '@/feed';
import { Composition, CompositionType, type RawAttachment, type RawComposition } from '@/fhir';
import { AlertBanner } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { BottomTab, NotFoundNotice, Screen } from '@/shell/frame';
import { resourceSharingMessages } from '@/shell/sharing';
import { selectAppUpgrade } from '@/state';
import { Container, Heading2 } from '@/ui';
import { LastUpdated, QueryStatus, ScreenBanner } from '../feedWidgets';
import {
  buildCompositionTree,
  buildCompositionUrl,
  childIdsOf,
  findComposition,
  referencedId,
  typeCodeOf,
} from './compositionTree';
import { LibraryBanner, LibraryHeader } from './LibraryHeader';
import { ResourceBreadcrumb } from './ResourceBreadcrumb';
import { ResourceContent } from './ResourceContent';
import { ResourceContentHeader } from './ResourceContentHeader';
import { collectUpdatedChildIds, storeSeenVersion } from './seenVersions';

function StoredBanner({ id }: { id: string }) {
  const { data } = useResourceQuery(documentReferenceResource, { variables: { id } });
  // The cast checks nothing at run time, so each step down to the first attachment is optional.
  // Until a URL is there, `ScreenBanner` gets `undefined`.
  const picture = data as { content?: { attachment?: RawAttachment }[] } | undefined;
  return <ScreenBanner src={picture?.content?.[0]?.attachment?.url} />;
}

/** Stores the version of the page as seen and logs the visit, on mount and when `page` changes. */
function useRecordedVisit(page: RawComposition): void {
  const logEvent = useLogEvent();
  const logVisit = useEffectEvent(({ id, title }: RawComposition) =>
    logEvent(AnalyticsEventName.resourceViewed, {
      compositionReference: `Composition/${id}`,
      title,
    }),
  );
  // `logVisit` is an effect event: it calls the latest `logEvent` without being a dependency, so a
  // new logger alone does not log the same visit twice.
  useEffect(() => {
    storeSeenVersion(page);
    logVisit(page);
  }, [page]);
}

type PageProps = {
  library: Library;
  page: RawComposition;
  trail: RawComposition[];
  tabs: ReactNode;
};

function LibraryPage({ library, page, trail, tabs }: PageProps) {
  const isUpgraded = useAppSelector(selectAppUpgrade);
  // Memoised, so that the children stay marked as updated after `useRecordedVisit` has stored the
  // page as seen.
  const updatedChildIds = useMemo(() => collectUpdatedChildIds(library, page), [library, page]);
  // The effect runs after the render, so the marks above still compare with the versions stored
  // before this visit. On a first visit no version of the page is stored, and no child is marked.
  useRecordedVisit(page);

  const isCollection = typeCodeOf(page) === CompositionType.resourceLibrary;
  const bannerId = referencedId(new Composition(page).bannerImage);
  // A child that this library does not hold stays in the list as `undefined`, which is why the
  // dates below are read with optional chaining.
  const children = childIdsOf(page).map((id) => findComposition(library, id));
  // Used in one of two places: inside `LibraryBanner` when the page has no banner image, or below
  // the breadcrumb when it has one and also has an ancestor. A root page with its own banner image
  // shows no date.
  const lastUpdated = (
    <LastUpdated dates={[page, ...children].map((one) => one?.meta?.lastUpdated)} />
  );

  return (
    <>
      {bannerId ? <StoredBanner id={bannerId} /> : <LibraryBanner>{lastUpdated}</LibraryBanner>}
      {bannerId && isCollection && isUpgraded && (
        <h1 style={visuallyHidden}>
          <FormattedMessage {...resourceSharingMessages.libraryTitle} />
        </h1>
      )}
      <Container.Wide>
        {isCollection && tabs}
        {isCollection && <Heading2 text={page.title} />}
        <ResourceBreadcrumb compositionTree={trail} buildCompositionUrl={buildCompositionUrl} />
        {bannerId && trail.length > 1 && lastUpdated}
        <ResourceContent
          composition={page}
          library={library}
          buildCompositionUrl={buildCompositionUrl}
          updatedChildIds={updatedChildIds}
          deprecatedToc={!isUpgraded}
        />
      </Container.Wide>
    </>
  );
}

type Props = {
  id: string;
  compositions: Library | undefined;
  loading: boolean;
  error: QueryError | undefined;
  refetch: () => unknown;
  /** Rendered above the title of a collection. */
  TabNavigation?: ReactNode;
};

export function ResourceDetailBody({
  id,
  compositions,
  loading,
  error,
  refetch,
  TabNavigation,
}: Props) {
  // Undefined while the library is loading, after a failure and for an id that the library does
  // not hold. The checks below tell these cases apart.
  const page = findComposition(compositions, id);
  const trail = compositions && page ? buildCompositionTree(compositions, page) : [];
  const typeCode = typeCodeOf(page);
  // A missing type code counts as a collection, so the tab bar stays in place while the page is
  // loading or when it cannot be loaded.
  const hasTabBar = !typeCode || typeCode === CompositionType.resourceLibrary;
  // A 404 is treated as a missing page and not as a failure: it leads to `NotFoundNotice` once
  // loading ends. Another error, such as a 500, shows the plain banner and is passed on to
  // `QueryStatus` with `refetch`.
  const failure = error?.status === 404 ? undefined : error;

  return (
    <Screen
      documentTitle={trail.length > 1 ? `${page?.title} - ${trail[0]?.title}` : page?.title}
      tab={hasTabBar ? BottomTab.Resources : undefined}
    >
      <AlertBanner />
      {typeCode === CompositionType.resourceContent ? (
        <ResourceContentHeader id={id} title={page?.title} />
      ) : (
        <LibraryHeader />
      )}
      <PullToRefresh onRefresh={refetch}>
        <main>
          {compositions && page && (
            <LibraryPage library={compositions} page={page} trail={trail} tabs={TabNavigation} />
          )}
          {!page && (failure ? <LibraryBanner /> : !loading && <NotFoundNotice />)}
          <Container.Wide>
            <QueryStatus
              name="library"
              data={page}
              loading={loading}
              error={failure}
              refetch={refetch}
            />
          </Container.Wide>
        </main>
      </PullToRefresh>
    </Screen>
  );
}
