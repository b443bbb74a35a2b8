import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store';
import { AppBar, PageHeaderBar, SearchButton } from '@/shell/appBar';
import { navigationMessages } from '@/shell/navigationMessages';
import { resourceSharingMessages } from '@/shell/sharing';
import { selectAppUpgrade } from '@/state';
import { Heading1, PageBanner, SmallText } from '@/ui';

/** The top bar of the library's collections. */
export function LibraryHeader() {
  return useAppSelector(selectAppUpgrade) ? (
    <AppBar searchType="resources" />
  ) : (
    <PageHeaderBar message={navigationMessages.resources}>
      <SearchButton type="resources" />
    </PageHeaderBar>
  );
}

/** Banner of the library in the new layout, for pages without a picture of their own. */
export function LibraryBanner({ children }: { children?: ReactNode }) {
  if (!useAppSelector(selectAppUpgrade)) return null;
  return (
    <PageBanner>
      <Heading1 text={resourceSharingMessages.libraryTitle} />
      <SmallText text={resourceSharingMessages.libraryDescription} />
      {children}
    </PageBanner>
  );
}
