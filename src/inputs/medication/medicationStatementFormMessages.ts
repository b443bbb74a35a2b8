/*
 * Holds the texts of the medication statement form and of its dosing frequencies as react-intl
 * descriptors. The first group covers labels, questions and error texts, and the second names the
 * frequencies, including one pattern that builds a phrase from numbers and a unit. Some texts
 * equal those in medicationMessages.ts, such as "How Often", but they have their own ids and are
 * translated separately.
 */
import { defineMessages } from 'react-intl';

/**
 * Some texts depend on the form around them. `medicationDatabaseError` sends the user to "the
 * notes section below" and still asks for how often, so the notes must stay beneath it and the
 * frequency must remain available. `endBeforeStart` belongs at the end date, since it says "this
 * date".
 */
export const medicationStatementFormMessages = defineMessages({
  medicationName: {
    id: 'webapp.components.forms.resources.medicationStatement.medicationName',
    defaultMessage: 'Medication Name',
  },
  noOptionsMessage: {
    id: 'webapp.components.forms.resources.medicationStatement.noOptionsMessage',
    defaultMessage: 'Type to search medication...',
  },
  startedMedication: {
    id: 'webapp.components.forms.resources.medicationStatement.startedMedication',
    defaultMessage: 'When did you start taking it?',
  },
  endedMedication: {
    id: 'webapp.components.forms.resources.medicationStatement.endedMedication',
    defaultMessage: 'When did you stop taking it?',
  },
  endBeforeStart: {
    id: 'webapp.components.forms.resources.medicationStatement.endBeforeStart',
    defaultMessage: 'This date cannot be before the date you started.',
  },
  currentlyTakingMedication: {
    id: 'webapp.components.forms.resources.medicationStatement.currentlyTakingMedication',
    defaultMessage: 'Are you still taking it?',
  },
  howDoYouTakeMedication: {
    id: 'webapp.components.forms.resources.medicationStatement.howDoYouTakeMedication',
    defaultMessage: 'How do you take it?',
  },
  medicationStrength: {
    id: 'webapp.components.forms.resources.medicationStatement.medicationStrength',
    defaultMessage: 'Strength',
  },
  medicationDose: {
    id: 'webapp.components.forms.resources.medicationStatement.medicationDose',
    defaultMessage: 'Dose',
  },
  medicationDatabaseError: {
    id: 'webapp.components.forms.resources.medicationStatement.medicationDatabaseError',
    defaultMessage:
      'We were unable to find that medication in our database. In addition to how often, please use the notes section below to provide more details on how much you typically take (e.g. 1 pill of 200 mg).',
  },
  medicationFrequency: {
    id: 'webapp.components.forms.resources.medicationStatement.medicationFrequency',
    defaultMessage: 'How Often',
  },
  additionalDetails: {
    id: 'webapp.components.forms.resources.medicationStatement.additionalDetails',
    defaultMessage: 'Additional details (Optional)',
  },
  notes: {
    id: 'webapp.components.forms.resources.medicationStatement.notes',
    defaultMessage: 'Notes',
  },
});

/**
 * `repeat` needs `frequency`, `period` and `unit`. It joins two parts: 2, 1 and "d" give "Twice a
 * day", while 3, 8 and "h" give "3 times every 8 hours". The `=1` and `=2` cases match exact
 * numbers, and `#` prints the number of the innermost plural. Units other than min, h, d, wk and
 * mo fall into `other` and read as years, so a new unit needs its own branch. `timesDaily` and
 * `hours` contain no placeholder, so their number is added outside the message.
 */
export const frequencyMessages = defineMessages({
  qd: { id: 'webapp.components.forms.resources.medicationFrequency.qd', defaultMessage: 'Daily' },
  bid: {
    id: 'webapp.components.forms.resources.medicationFrequency.bid',
    defaultMessage: 'Twice daily',
  },
  q6h: {
    id: 'webapp.components.forms.resources.medicationFrequency.q6h',
    defaultMessage: 'Every 6 Hours',
  },
  nTimesDaily: {
    id: 'webapp.components.forms.resources.medicationFrequency.nTimesDaily',
    defaultMessage: 'Number of times daily',
  },
  oncePerNHours: {
    id: 'webapp.components.forms.resources.medicationFrequency.oncePerNHours',
    defaultMessage: 'Once every number of hours',
  },
  asNeeded: {
    id: 'webapp.components.forms.resources.medicationFrequency.asNeeded',
    defaultMessage: 'As needed',
  },
  timesDaily: {
    id: 'webapp.components.forms.resources.medicationFrequency.timesDaily',
    defaultMessage: 'times daily',
  },
  hours: {
    id: 'webapp.components.forms.resources.medicationFrequency.hours',
    defaultMessage: 'hours',
  },
  asRecorded: {
    id: 'webapp.components.forms.resources.medicationFrequency.asRecorded',
    defaultMessage: 'As recorded',
  },
  repeat: {
    id: 'webapp.components.forms.resources.medicationFrequency.repeat',
    defaultMessage:
      '{frequency, plural, =1 {Once} =2 {Twice} other {# times}} {unit, select, min {{period, plural, =1 {a minute} other {every # minutes}}} h {{period, plural, =1 {an hour} other {every # hours}}} d {{period, plural, =1 {a day} other {every # days}}} wk {{period, plural, =1 {a week} other {every # weeks}}} mo {{period, plural, =1 {a month} other {every # months}}} other {{period, plural, =1 {a year} other {every # years}}}}',
  },
});
