/*
 * Holds the texts of the app shell's notices as react-intl descriptors, grouped by the page or
 * alert that shows them. The `id` finds the translation for the current locale, and
 * `defaultMessage` is the fallback when there is none. A changed `id` therefore loses its existing
 * translations, while a changed `defaultMessage` leaves them with the old meaning.
 */
import { defineMessages } from 'react-intl';

export const unsupportedVersionMessages = defineMessages({
  newVersionAvailable: {
    id: 'omv.components.unsupportedVersion.newVersionAvailable',
    defaultMessage:
      'A new version of this app is now available. We are releasing frequent updates to add features required for the response to COVID-19 in our community.',
  },
  updateInstruction: {
    id: 'omv.components.unsupportedVersion.updateInstruction',
    defaultMessage: 'Follow the update steps here',
  },
  updateLater: {
    id: 'omv.components.unsupportedVersion.updateLater',
    defaultMessage: 'Update later',
  },
});

export const unsupportedBrowserMessages = defineMessages({
  title: {
    id: 'omv.components.unsupportedBrowser.title',
    defaultMessage:
      "We notice that you are using an older browser version. This version doesn't support many features that are required for this app.",
  },
  description: {
    id: 'omv.components.unsupportedBrowser.description',
    defaultMessage: 'Please update your browser version.',
  },
  thankYou: { id: 'omv.components.unsupportedBrowser.thankYou', defaultMessage: 'Thank you!' },
});

/**
 * `SignedOutPage` hands these descriptors over whole and passes no values with them, so a
 * placeholder such as `{name}` in either text would have nothing to fill it.
 */
export const signedOutMessages = defineMessages({
  title: {
    id: 'omv.components.signedOut.title',
    defaultMessage: 'You are logged out on this device',
  },
  description: {
    id: 'omv.components.signedOut.description',
    defaultMessage: 'Keep this page open: the app will start again as soon as you are back online.',
  },
});

/**
 * The ids carry the name of the alert, not of this constant, so renaming the constant does not
 * affect the translations.
 */
export const appUpdateMessages = defineMessages({
  appUpdateAvailable: {
    id: 'omv.components.appUpdateAlert.appUpdateAvailable',
    defaultMessage: 'A new version of the app is available!',
  },
  dismiss: { id: 'omv.components.appUpdateAlert.dismiss', defaultMessage: 'Dismiss' },
  downloadOnAppStore: {
    id: 'omv.components.appUpdateAlert.downloadOnAppStore',
    defaultMessage: 'Download on the app store',
  },
  updateNow: { id: 'omv.components.appUpdateAlert.updateNow', defaultMessage: 'Update now' },
});
