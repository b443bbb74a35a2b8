/*
 * Holds the texts for the screen after a check-in, as descriptors that `react-intl` formats. The
 * keys are for the code, whereas each `id` is what a translation is looked up by.
 */
import { defineMessages } from 'react-intl';

/**
 * If an `id` changes here but not in the translations, `react-intl` falls back to the English
 * `defaultMessage`. `shareTitle` and `shareDescription` belong to the first check-in and
 * `shareDescriptionAlt` to later ones. `shareAppTitle` is not shown on the screen: it is formatted
 * to a string and handed to the share function with the link.
 */
export const trackerCompleteMessages = defineMessages({
  title: { id: 'omv.containers.tracker.complete.title', defaultMessage: 'Thank you.' },
  description: {
    id: 'omv.containers.tracker.complete.description',
    defaultMessage: 'This helps your community, province and government fight the virus together.',
  },
  shareTitle: {
    id: 'omv.containers.tracker.complete.shareTitle',
    defaultMessage: 'Let your family and friends know how they can make a difference too.',
  },
  shareDescription: {
    id: 'omv.containers.tracker.complete.shareDescription',
    defaultMessage: 'Share through social media, email and more.',
  },
  shareDescriptionAlt: {
    id: 'omv.containers.tracker.complete.shareDescriptionAlt',
    defaultMessage: 'Encourage your family and friends to get involved too.',
  },
  shareAppButton: {
    id: 'omv.containers.tracker.complete.shareAppButton',
    defaultMessage: 'Share the app',
  },
  shareAppTitle: {
    id: 'omv.containers.tracker.complete.shareAppTitle',
    defaultMessage:
      "I just helped with Velmora's COVID-19 response by checking in about my symptoms with the COVID-19 app. You can help too, even if you are healthy! #trackyoursymptoms. Data you provide will be used anonymously.",
  },
  goToSelfCheck: {
    id: 'omv.containers.tracker.complete.goToSelfCheck',
    defaultMessage: 'Go to Self-Check page',
  },
});
