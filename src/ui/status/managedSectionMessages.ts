/*
 * Declares the texts for a section that has failed or is loading for too long, shared by buttons,
 * an error header and the advice to wait or refresh. Translations are looked up by `id`, and an id
 * without a translation shows its English default.
 */
import { defineMessages } from 'react-intl';

export const managedSectionMessages = defineMessages({
  refresh: {
    id: 'app.components.managedSection.refreshButton',
    defaultMessage: 'Click here to Refresh page',
  },
  dismiss: { id: 'app.components.managedSection.dismissButton', defaultMessage: 'Dismiss' },
  error: {
    id: 'app.components.managedSection.errorHeader',
    defaultMessage: 'Error',
    description: 'Followed by the status of the failed request, such as “404 Not Found”',
  },
  takesLong: {
    id: 'app.components.managedSection.timeoutErrorExplanation',
    defaultMessage: 'The request appears to be taking a long time to complete',
  },
  tryRefreshing: {
    id: 'app.components.managedSection.timeoutErrorSuggestion',
    defaultMessage: 'If the problem persists, try refreshing the page',
  },
});
