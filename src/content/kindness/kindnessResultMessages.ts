/*
 * Holds the fixed texts of the result screen, whose heading and message come from the feed.
 */
import { defineMessages } from 'react-intl';

/**
 * `continueToWOK` and `goBack` label two buttons with the same action; `goBack` is only an
 * accessible name.
 */
export const kindnessResultMessages = defineMessages({
  shareMessage: {
    id: 'omv.containers.kindness.addResult.shareMessage',
    defaultMessage: 'Encourage your family and friends to get involved too.',
  },
  continueToWOK: {
    id: 'omv.containers.kindness.addResult.continueToWOK',
    defaultMessage: 'Continue to Wall of Kindness',
  },
  goBack: {
    id: 'omv.containers.kindness.addResult.goBack',
    defaultMessage: 'Back to Wall of kindness',
  },
});
