/*
 * Defines the texts around the symptom summary: legend switch, column heads, and the notices for
 * an empty or partly loaded history.
 */
import { defineMessages } from 'react-intl';

/**
 * The placeholders of `lastEntry` receive a date and a time that are already formatted as text, so
 * a translation may reorder them but has to keep their names.
 */
export const symptomSummaryMessages = defineMessages({
  showLegend: { id: 'omv.containers.selfCheck.summary.showLegend', defaultMessage: 'Show legend' },
  hideLegend: { id: 'omv.containers.selfCheck.summary.hideLegend', defaultMessage: 'Hide legend' },
  for: { id: 'omv.containers.selfCheck.summary.for', defaultMessage: 'for' },
  lastEntry: {
    id: 'omv.containers.selfCheck.summary.lastEntry',
    defaultMessage: 'Last entry: {date} at {time}',
  },
  symptomType: {
    id: 'omv.containers.selfCheck.summary.symptomType',
    defaultMessage: 'Symptom type',
  },
  reportedResult: {
    id: 'omv.containers.selfCheck.summary.reportedResult',
    defaultMessage: 'Reported result',
  },
  noEntries: {
    id: 'omv.containers.selfCheck.summary.noEntries',
    defaultMessage: 'There are no entries to show.',
  },
  restoreFailed: {
    id: 'omv.containers.selfCheck.summary.restoreFailed',
    defaultMessage:
      'Some of your entries can’t be loaded right now. Check your network connection.',
  },
});
