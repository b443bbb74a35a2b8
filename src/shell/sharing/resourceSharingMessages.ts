/*
 * Defines the translatable texts for sharing links and for a library of resources.
 */
import { defineMessages } from 'react-intl';

/**
 * A translation is looked up by `id`, and react-intl shows `defaultMessage` when the locale has
 * none. The sharing tests run without translations and compare these defaults, so rewording
 * `linkCopied`, `sharedFrom` or the start of `noCopySupport` makes them fail.
 */
export const resourceSharingMessages = defineMessages({
  sharedFrom: {
    id: 'omv.containers.resources.sharedFrom',
    defaultMessage: 'shared from the {appName}',
  },
  linkCopied: {
    id: 'omv.containers.resources.copied',
    defaultMessage: 'Link copied to clipboard!',
  },
  noCopySupport: {
    id: 'omv.containers.resources.noCopySupport',
    defaultMessage:
      'Your browser does not support copying the link to clipboard. Please copy the URL from the address bar to share.',
  },
  copyLink: {
    id: 'omv.containers.resources.copyLink',
    defaultMessage: 'Copy Link to Clipboard',
  },
  readThisResource: {
    id: 'omv.containers.resources.readThis',
    defaultMessage: 'Read this COVID-19 resource',
  },
  breadcrumb: { id: 'omv.containers.resources.breadcrumb', defaultMessage: 'Breadcrumb' },
  resourcesFeedDescription: {
    id: 'omv.containers.resources.resourcesFeedDescription',
    defaultMessage: 'Resources feed',
  },
  libraryDescription: {
    id: 'omv.containers.resources.libraryDescription',
    defaultMessage:
      'Read up to date information about COVID-19, access resources, and learn more about how to stay safe.',
  },
  libraryTitle: { id: 'omv.containers.resources.libraryTitle', defaultMessage: 'Resources' },
});
