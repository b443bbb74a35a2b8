/*
 * Declares the translatable texts for notifications, for refreshing statistics and for the notice
 * about draft content. Each descriptor pairs an id, under which a translation is looked up, with
 * the English text that react-intl falls back to.
 */
import { defineMessages } from 'react-intl';

/**
 * A key can be renamed together with its uses in code, but changing an id detaches the text from
 * its translations.
 */
export const appBarMessages = defineMessages({
  goToNotifications: {
    id: 'omv.components.appBar.threeSection.goToNotifications',
    defaultMessage: 'Go to Notification Centre',
  },
  newNotifications: {
    id: 'omv.components.appBar.threeSection.newNotifications',
    defaultMessage: 'New notifications',
  },
  refresh: { id: 'omv.containers.stats.refresh', defaultMessage: 'Refresh statistics' },

  draft: { id: 'omv.containers.home.draft', defaultMessage: 'Draft' },
  draftDescription: {
    id: 'omv.containers.home.draftDescription',
    defaultMessage:
      'You are previewing unpublished draft content. Parts of the app or content may contain work that is in progress. Please report any issues to your contact at solvane health. You can disable previewing draft content on the settings page.',
  },
});
