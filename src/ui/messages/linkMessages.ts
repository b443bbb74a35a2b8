/*
 * Holds translatable texts for links: a note that one opens in a new tab, and a label for going
 * back.
 */
import { defineMessages } from 'react-intl';

export const linkMessages = defineMessages({
  opensInNewTab: {
    id: 'app.containers.Links.opensInNewTab',
    defaultMessage: '(Opens in a new tab)',
    description: 'Indicates that a link will open in a new tab',
  },
  backToPreviousPage: {
    id: 'omv.components.navigation.defaultAriaLabel',
    defaultMessage: 'Back to the previous page',
  },
});
