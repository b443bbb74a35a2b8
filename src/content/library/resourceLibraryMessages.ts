/*
 * Defines the translatable texts of the library's pages and cards, with a type that ties each
 * message to the values it needs when formatted.
 */
import { defineMessages, type NoMessageValues } from 'react-intl';

type Values = Record<
  'resourceLibraryTitle' | 'tableOfContentsTitle' | 'lastUpdated' | 'updated' | 'invalidLayout',
  NoMessageValues
> & {
  /**
   * Has to match the argument name in the plural message below: 1 gives "1 resource in this
   * collection", 4 gives "4 resources in this collection".
   */
  defaultDescription: { grandchildren: number };
};

export const resourceLibraryMessages = defineMessages<Values>({
  defaultDescription: {
    id: 'app.containers.patientHome.resourceLibrary.defaultDescription',
    defaultMessage:
      '{grandchildren, plural, one {# resource} other {# resources}} in this collection',
  },
  resourceLibraryTitle: {
    id: 'app.containers.patientHome.resourceLibrary.resourceLibraryTitle',
    defaultMessage: 'Resource Library',
  },
  tableOfContentsTitle: {
    id: 'app.containers.patientHome.resourceLibrary.tableOfContentsTitle',
    defaultMessage: 'Table of Contents',
  },
  lastUpdated: {
    id: 'app.containers.patientHome.resourceLibrary.lastUpdated',
    defaultMessage: 'Last Updated:',
  },
  updated: {
    id: 'app.containers.patientHome.resourceLibrary.updated',
    defaultMessage: 'Updated since you last read it',
  },
  invalidLayout: {
    id: 'app.containers.patientHome.resourceLibrary.invalidLayout',
    defaultMessage: 'Invalid layout',
  },
});
