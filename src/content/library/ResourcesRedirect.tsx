import { Navigate } from 'react-router';
import { useLoadedComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { useCompositions } from '@/feed';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { selectContentStatus, selectProvince } from '@/state';
import { Container } from '@/ui';
import { QueryStatus } from '../feedWidgets';
import { buildCompositionUrl } from './compositionTree';
import { LibraryBanner, LibraryHeader } from './LibraryHeader';

const loadDetailScreen = () => import('./ResourceDetailScreen');

/** Opens the root of the region's library as soon as it is known, from the cache or the server. */
export function ResourcesRedirect() {
  const library = useCompositions(
    useAppSelector(selectProvince),
    useAppSelector(selectContentStatus),
  );
  const rootId = library.data?.results[0]?.id;
  // Wait for the code of the next screen, which would be blank until it is loaded.
  const isTargetLoaded = useLoadedComponent(loadDetailScreen) !== undefined;
  if (rootId && isTargetLoaded) {
    return <Navigate to={buildCompositionUrl(rootId)} state={{ isLibraryRoot: true }} replace />;
  }
  return (
    <Screen title={navigationMessages.resources} tab={BottomTab.Resources}>
      <LibraryHeader />
      <main>
        <LibraryBanner />
        <Container.Basic>
          <QueryStatus name="library" {...library} />
        </Container.Basic>
      </main>
    </Screen>
  );
}

export default ResourcesRedirect;
