/*
 * Holds the texts of the error page as react-intl descriptors. Each entry pairs an id, under which
 * a translation is looked up, with the English text that react-intl falls back to when there is
 * none.
 */
import { defineMessages } from 'react-intl';

/**
 * Translations are tied to `id`, not to the property name, and the two can differ:
 * `somethingWentWrong` has an id that ends in `title`. Changing an `id` detaches its existing
 * translations.
 */
export const errorMessages = defineMessages({
  somethingWentWrong: {
    id: 'omv.components.errorPage.title',
    defaultMessage: 'Something went wrong.',
  },
  temporaryDifficulties: {
    id: 'omv.components.errorPage.temporaryDifficulties',
    defaultMessage: "Sorry, we're experiencing some temporary difficulties.",
  },
  weAreNotified: {
    id: 'omv.components.errorPage.weAreNotified',
    defaultMessage: "We've been notified of this problem and will be working to fix it soon.",
  },
  tryRefreshing: {
    id: 'omv.components.errorPage.tryRefreshing',
    defaultMessage: 'Please try refreshing the page in the mean time.',
  },
  offlineCopy: {
    id: 'omv.components.errorPage.offlineCopy',
    defaultMessage: 'You are viewing an offline version of this app from your device.',
  },
  returnToOfficialApp: {
    id: 'omv.components.errorPage.returnToOfficialApp',
    defaultMessage: 'Please click the link below to return to the official app.',
  },
  goToSolvane: {
    id: 'omv.components.errorPage.goToSolvane',
    defaultMessage: 'Go To Solvane Health',
  },
});
