import { useEffect } from 'react';
import { Navigate } from 'react-router';
import { type ScreenProps, useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { useCompositions } from '@/feed';
import { CompositionType } from '@/fhir';
import { selectContentStatus, selectProvince } from '@/state';
import { preloadMarkdownParser } from '@/ui';
import { findComposition, typeCodeOf } from './compositionTree';
import { LibraryTabs } from './LibraryTabs';
import { ResourceDetailBody } from './ResourceDetailBody';
import { useLibraries } from './useLibraries';

/**
 * Loads a page that is in neither of the user's libraries. The root page of another region's
 * library redirects to the user's own library.
 */
function ResourceByIdFallback({ id }: { id: string }) {
  const province = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const { data, loading, error, refetch } = useCompositions(province, contentStatus, undefined, id);
  if (typeCodeOf(data?.results[0]) === CompositionType.resourceLibrary) {
    return <Navigate to="/resources" replace />;
  }
  const compositions = error?.status === 404 ? undefined : data;
  return (
    <ResourceDetailBody
      id={id}
      compositions={compositions}
      loading={loading}
      error={error}
      refetch={refetch}
    />
  );
}

/** One page or collection of the resource library. */
export function ResourceDetailScreen({ match }: ScreenProps<{ id: string }>) {
  const { id } = match.params;
  const { isLibraryRoot } = (useRouter().location.state ?? {}) as { isLibraryRoot?: boolean };
  const { province, region, country, hasTwoLibraries, loading, error, refetch } = useLibraries();
  // A collection does not need the parser, but its pages may be opened when the device is offline.
  useEffect(() => void preloadMarkdownParser().catch(() => undefined), []);

  const isInCountry = Boolean(findComposition(country, id));
  const compositions = isInCountry ? country : region;
  if (compositions && !loading && !findComposition(compositions, id)) {
    // `ResourcesRedirect` opened the cached root page, which the server has replaced since.
    if (isLibraryRoot) return <Navigate to="/resources" replace />;
    return <ResourceByIdFallback key={id} id={id} />;
  }

  const tabs = [
    { regionCode: province ?? '', rootId: region?.results[0]?.id ?? '' },
    { regionCode: 'VMCode', rootId: country?.results[0]?.id ?? '' },
  ];
  return (
    <ResourceDetailBody
      key={id}
      id={id}
      compositions={compositions}
      loading={loading}
      error={error}
      refetch={refetch}
      TabNavigation={hasTwoLibraries && <LibraryTabs tabs={tabs} selected={isInCountry ? 1 : 0} />}
    />
  );
}

export default ResourceDetailScreen;
