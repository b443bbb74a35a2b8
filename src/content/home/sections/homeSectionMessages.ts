import type { MessageDescriptor } from 'react-intl';
import type { FeedStatus } from '../../feedCards';
import { homeMessages } from '../homeMessages';

export type HomeFeedSectionKind = 'item' | 'resource';

export type SectionMessages = {
  title: MessageDescriptor;
  /** Takes the number of entries. */
  count: MessageDescriptor;
  empty: MessageDescriptor;
  showAll?: MessageDescriptor;
  /** After an entry has gone to the other tab; takes its title. */
  moved: MessageDescriptor;
  /** When a hidden entry has come up in its place. */
  added?: MessageDescriptor;
};

/** The texts of a section, by its tab and by what it holds. */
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
