import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useRouter } from '@/core/routing';
import { RegionName } from '@/shell/branding';
import { resourceSharingMessages } from '@/shell/sharing';
import { TabProvider } from '@/ui';
import { buildCompositionUrl } from './compositionTree';

const listId = 'resourcesTabNavigation';

type Props = { tabs: { regionCode: string; rootId: string }[]; selected: number };

/** Switches between the region's library and the country's. */
export function LibraryTabs({ tabs, selected }: Props) {
  const { formatMessage } = useIntl();
  const { location, history } = useRouter();
  // Switching the library opens a new page with its own tabs, so the focus has to be set there
  // again.
  useEffect(() => {
    if (!location.search.includes('focusOnTabs')) return;
    document.querySelector<HTMLElement>(`#${listId} [tabindex="0"]`)?.focus();
  }, [location]);

  return (
    <TabProvider key={selected} selectedTab={selected}>
      <TabProvider.List
        id={listId}
        aria-label={formatMessage(resourceSharingMessages.resourcesFeedDescription)}
        reducedAnimation
      >
        {tabs.map(({ regionCode, rootId }) => (
          <TabProvider.Tab
            key={regionCode}
            text={<RegionName code={regionCode} />}
            onClick={() => history.replace(`${buildCompositionUrl(rootId)}?focusOnTabs`)}
          />
        ))}
      </TabProvider.List>
    </TabProvider>
  );
}
