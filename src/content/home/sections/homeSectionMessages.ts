import type { MessageDescriptor } from 'react-intl';
import type { FeedStatus } from '../../feedCards';
import { homeMessages } from '../homeMessages';

export type HomeFeedSectionKind = 'item' | 'resource';

export type SectionMessages = {
  title: MessageDescriptor;
  /** Has the placeholder `count` for the number of entries. */
  count: MessageDescriptor;
  empty: MessageDescriptor;
  showAll?: MessageDescriptor;
  /** Shown after an entry was moved to the other tab. Has the placeholder `title`. */
  moved: MessageDescriptor;
  /** Added to `moved` if a hidden entry has become visible in the place of the moved one. */
  added?: MessageDescriptor;
};

/** The texts of the home screen's sections, by the tab and by the kind of entries in a section. */
export const homeSectionMessages: Record<
  FeedStatus,
  Record<HomeFeedSectionKind, SectionMessages>
> = {
  active: {
    item: {
      title: homeMessages.yourItemsTitle,
      count: homeMessages.yourItemsAvailableCount,
      empty: homeMessages.yourItemsEmptyActiveText,
      showAll: homeMessages.yourItemsSeeAllActiveLabel,
      moved: homeMessages.archiveNotificationMessage,
      added: homeMessages.newItemAdded,
    },
    resource: {
      title: homeMessages.suggestedResourcesTitle,
      count: homeMessages.suggestedResourcesAvailableCount,
      empty: homeMessages.suggestedResourcesEmptyActiveText,
      showAll: homeMessages.suggestedResourcesSeeAllActiveLabel,
      moved: homeMessages.archiveNotificationMessage,
      added: homeMessages.newResourceAdded,
    },
  },
  archive: {
    item: {
      title: homeMessages.yourItemsTitle,
      count: homeMessages.yourItemsArchivedCount,
      empty: homeMessages.yourItemsEmptyArchiveText,
      moved: homeMessages.unarchiveNotificationMessage,
    },
    resource: {
      title: homeMessages.suggestedResourcesTitle,
      count: homeMessages.suggestedResourcesArchivedCount,
      empty: homeMessages.suggestedResourcesEmptyArchiveText,
      moved: homeMessages.unarchiveNotificationMessage,
    },
  },
};
