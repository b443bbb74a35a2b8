/*
 * Holds the texts for choosing how often to test. The `day` message needs both `hours` and `day`
 * when it is formatted: 48 and 2 give "48 hrs (2 days)", and 24 and 1 give "24 hrs (1 day)",
 * whereas `day1` is fixed text.
 */
import { defineMessages } from 'react-intl';

export const testingFrequencyMessages = defineMessages({
  testingFrequency: {
    id: 'app.components.forms.fields.testingFrequency.testingFrequency',
    defaultMessage: 'Testing frequency',
  },
  noFrequency: {
    id: 'app.components.forms.fields.testingFrequency.noFrequency',
    defaultMessage: 'Use organization default',
  },
  nonRepeating: {
    id: 'app.components.forms.fields.testingFrequency.nonRepeating',
    defaultMessage: 'One-time (non-repeating)',
  },
  day1: {
    id: 'app.components.forms.fields.testingFrequency.day1',
    defaultMessage: '24 hrs (Daily)',
  },
  day: {
    id: 'app.components.forms.fields.testingFrequency.day',
    defaultMessage: '{hours, number} hrs ({day, number} {day, plural, one {day} other {days}})',
  },
});
