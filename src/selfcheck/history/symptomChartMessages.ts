/*
 * Defines the texts of the symptom charts and maps stored values to them. A severity level finds
 * its text by position in an array, a test result by its code in a map. Both lookups reuse the
 * descriptors defined here, so "None" is one text for a severity and for a test result.
 */
import { defineMessages, type IntlShape } from 'react-intl';

/**
 * Translations are found by `id`; `defaultMessage` is the fallback when a locale has none. Callers
 * have to pass a value for each placeholder, such as `date` and `description` for `dayLabel`.
 */
export const symptomChartMessages = defineMessages({
  legendNoData: { id: 'omv.containers.selfCheck.legend.noData', defaultMessage: 'No Data' },
  legendNone: { id: 'omv.containers.selfCheck.legend.none', defaultMessage: 'None' },
  legendMild: { id: 'omv.containers.selfCheck.legend.mild', defaultMessage: 'Mild' },
  legendModerate: { id: 'omv.containers.selfCheck.legend.moderate', defaultMessage: 'Moderate' },
  legendSevere: { id: 'omv.containers.selfCheck.legend.severe', defaultMessage: 'Severe' },
  legendHaveThisSymptom: {
    id: 'omv.containers.selfCheck.legend.haveThisSymptom',
    defaultMessage: 'Have this symptom',
  },
  symptomChartSeePreviousDay: {
    id: 'omv.containers.selfCheck.symptomChart.seePreviousDay',
    defaultMessage: 'Go to the previous day and show recorded symptoms',
  },
  symptomChartSeeNextDay: {
    id: 'omv.containers.selfCheck.symptomChart.seeNextDay',
    defaultMessage: 'Go to the next day and show recorded symptoms',
  },
  primarySymptoms: {
    id: 'omv.containers.selfCheck.symptomChart.primarySymptoms',
    defaultMessage: 'Primary symptoms',
  },
  lastEntryMessage: {
    id: 'omv.containers.selfCheck.symptomChart.lastEntryMessage',
    defaultMessage: 'Your last entry',
  },
  noSymptomsReported: {
    id: 'omv.containers.selfCheck.symptomChart.noSymptomsReported',
    defaultMessage: 'You reported not having any symptoms',
  },
  dayLabel: {
    id: 'omv.containers.selfCheck.symptomChart.dayLabel',
    defaultMessage: '{date}: {description}',
  },
  noSymptomLabel: { id: 'omv.containers.selfCheck.booleanChart.noSymptoms', defaultMessage: 'No' },
  testDate: { id: 'omv.containers.selfCheck.booleanChart.testDate', defaultMessage: 'Test date' },
  result: { id: 'omv.containers.selfCheck.booleanChart.result', defaultMessage: 'Result' },
  positive: {
    id: 'omv.containers.selfCheck.positiveNegativeIndeterminateChart.positive',
    defaultMessage: 'Positive',
  },
  negative: {
    id: 'omv.containers.selfCheck.positiveNegativeIndeterminateChart.negative',
    defaultMessage: 'Negative',
  },
  indeterminate: {
    id: 'omv.containers.selfCheck.positiveNegativeIndeterminateChart.indeterminate',
    defaultMessage: 'Indeterminate',
  },
  temperature: {
    id: 'omv.containers.selfCheck.disjointLineChart.temperature',
    defaultMessage: '{measurement} degrees {unit}',
  },
});

/**
 * The array below relies on the order none, mild, moderate, severe, which matches the numbers in
 * `SeverityLevel`: index 2 gives "Moderate".
 */
const { legendNone, legendMild, legendModerate, legendSevere } = symptomChartMessages;
const { positive, negative, indeterminate } = symptomChartMessages;

/** The index is the severity level. */
export const severityMessages = [legendNone, legendMild, legendModerate, legendSevere];

/**
 * The property names become the lookup keys, so they must equal the codes in `ReportedTestResult`.
 * Unlike a plain object, a map has no inherited keys that an unexpected code could hit.
 */
const resultMessages = new Map(
  Object.entries({ positive, negative, indeterminate, none: legendNone }),
);

/** Returns an unknown code unchanged. */
export function testResultText({ formatMessage }: IntlShape, code: string): string {
  // The match is exact, including case: "positive" gives the translated text, whereas "POSITIVE"
  // comes back as it is.
  const message = resultMessages.get(code);
  return message ? formatMessage(message) : code;
}
