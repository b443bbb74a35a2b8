import type { ResourceClient } from '@/core/query';
import {
  Extension,
  OPTION_EXCLUSIVE_EXT_URL,
  Questionnaire,
  type RawAnswer,
  type RawCoding,
  type RawQuestionnaire,
  type RawQuestionnaireResponse,
  Reference,
  type SummaryConfiguration,
} from '@/fhir';
import { codeOfOption, QuestionItem } from '@/questionnaire/model';
import type { ResponseIndexEntry } from '@/state';
import { appLogger, selfCheckConstants } from '@/vocabulary';
import { dayKey } from './dayKey';
import { type AnswersByLinkId, readAnswers } from './readAnswers';
import { SymptomChartType, type SymptomRow, type SymptomRowMap } from './symptomRow';
import {
  chartTypeForQuestion,
  isChartedQuestion,
  type SymptomAnswer,
  symptomValue,
} from './symptomValue';

/** `completedOn` is a local day, like a `dayKey`. */
export type TestResult = { completedOn?: string; result: string };

export type SymptomHistory = {
  summaryConfig?: SummaryConfiguration;
  symptomRows: SymptomRowMap;
  /** In the order of the check-ins, newest first. */
  testResults: TestResult[];
  missingQuestionnaireResponseIds: string[];
  /** Whether the newest check-in, or its questionnaire, is not in the cache. */
  isNewestMissing: boolean;
  isQuestionnaireMissing?: true;
};

type Cache = Pick<ResourceClient, 'readResource'>;

/** A question that is charted as one row, or one option of a checkbox question. */
type Symptom = {
  question: QuestionItem;
  /** Identifies the symptom across the versions of a questionnaire. */
  syncKeys: string[];
  option?: RawCoding;
};

type Tracker = { questionnaire: Questionnaire; symptoms: Symptom[] };

/**
 * Builds a row for each symptom, with one value for each day. `entries` are sorted newest first.
 * The newest response that is in the cache alone decides which rows exist. A day's values come from
 * its newest response.
 */
export function buildSymptomHistory(
  cache: Cache,
  entries: readonly ResponseIndexEntry[],
): SymptomHistory {
  const readTracker = createTrackerReader(cache);
  const rowsBySyncKey = new Map<string, SymptomRow>();
  const symptomRows = new Map<string, SymptomRow>();
  const history: SymptomHistory = {
    symptomRows,
    testResults: [],
    missingQuestionnaireResponseIds: [],
    isNewestMissing: false,
  };
  let previousDay: string | undefined;
  let areRowsBuilt = false;

  for (const [index, { responseReference, date }] of entries.entries()) {
    // A missing response leaves its day empty. An older one of the same day must not replace it.
    const day = dayKey(new Date(date));
    const isNewestOfDay = day !== previousDay;
    previousDay = day;

    const response = cache.readResource<RawQuestionnaireResponse>(responseReference);
    if (!response) {
      appLogger.error(`${responseReference} is not in the query cache and will be fetched again`);
      const id = Reference.getReferenceId(responseReference);
      if (id) history.missingQuestionnaireResponseIds.push(id);
      continue;
    }
    const tracker = readTracker(response.questionnaire?.reference ?? '');
    if (!tracker) {
      history.isQuestionnaireMissing = true;
      continue;
    }
    const answers = readAnswers(response.item);

    if (!areRowsBuilt) {
      areRowsBuilt = true;
      history.isNewestMissing = index > 0;
      [history.summaryConfig] = tracker.questionnaire.summaryConfigurations;
      for (const symptom of tracker.symptoms) {
        const row = buildRow(symptom, history.summaryConfig);
        if (!row) continue;
        symptomRows.set(row.rowId, row);
        for (const key of symptom.syncKeys) rowsBySyncKey.set(key, row);
      }
    }
    if (isNewestOfDay) {
      for (const symptom of tracker.symptoms) {
        const rows = symptom.syncKeys.flatMap((key) => rowsBySyncKey.get(key) ?? []);
        for (const row of rows) record(row, day, symptom, answers.get(symptom.question.linkId));
      }
    }
    history.testResults.push(...readTestResults(answers));
  }
  return history;
}

/**
 * Returns a function that reads a questionnaire with its symptoms. The function caches each
 * questionnaire, because the responses of a year answer only a few different ones.
 */
function createTrackerReader(cache: Cache): (reference: string) => Tracker | undefined {
  const trackers = new Map<string, Tracker>();
  return (reference) => {
    if (trackers.has(reference)) return trackers.get(reference);
    const raw = cache.readResource<RawQuestionnaire>(reference);
    if (!raw) {
      appLogger.error(`${reference} is not in the query cache`);
      return undefined;
    }
    const questionnaire = new Questionnaire(raw);
    const symptoms: Symptom[] = [];
    for (const page of raw.item ?? []) {
      QuestionItem.fromFhir(page).forEach((question) => {
        symptoms.push(...symptomsOf(question, questionnaire));
      });
    }
    trackers.set(reference, { questionnaire, symptoms });
    return trackers.get(reference);
  };
}

function symptomsOf(question: QuestionItem, questionnaire: Questionnaire): Symptom[] {
  const { type, inputType, syncIds, linkId, options = [] } = question;
  if (syncIds.length === 0) return [];
  if (isChartedQuestion(type, inputType)) {
    if (question.shortText) return [{ question, syncKeys: syncIds }];
    appLogger.debug(
      `Missing Summary Text for question with link id ${linkId} in questionnaire ${questionnaire.id}. Symptom tracking row was not shown.`,
    );
  }
  if (type !== 'choice' || inputType !== 'checkbox') return [];
  return options
    .filter((option) => !Extension.getExtensionValue(option, OPTION_EXCLUSIVE_EXT_URL))
    .map((option) => ({
      question,
      option,
      syncKeys: syncIds.map((id) => id + codeOfOption(option)),
    }));
}

/** Returns undefined for a checkbox option whose question belongs to no section. */
function buildRow({ question, option }: Symptom, config?: SummaryConfiguration) {
  const { linkId, type, shortText } = question;
  const section = config?.sections?.find(({ params }) => params?.questions?.includes(linkId));
  if (option && !section) return undefined;
  return {
    text: (option ? option.display : shortText) ?? '',
    data: {},
    chartType: option ? SymptomChartType.booleanOptions : chartTypeForQuestion(type),
    linkId,
    summarySectionId: section?.id,
    rowId: option ? `${linkId}/${codeOfOption(option)}` : linkId,
  } satisfies SymptomRow;
}

function record(row: SymptomRow, day: string, { question, option }: Symptom, given?: RawAnswer[]) {
  const answers: RawAnswer[] = given ?? [question.initial ?? {}];
  if (option) {
    row.data[day] = answers.some(
      ({ valueCoding }) => valueCoding && codeOfOption(valueCoding) === codeOfOption(option),
    );
    return;
  }
  const { valueCoding, valueQuantity } = answers[0] ?? {};
  const answer: SymptomAnswer = valueCoding ?? {
    value: valueQuantity?.value,
    code: valueQuantity?.unit,
  };
  row.data[day] = symptomValue(question.type, question.inputType, answer, row.unit);
  if (row.unit) return;
  row.unit = answer.code;
  row.display = answer.display;
}

function readTestResults(answers: AnswersByLinkId): TestResult[] {
  const [answer] = answers.get(selfCheckConstants.TEST_RESULT_QUESTION_LINK_ID) ?? [];
  const [date] = answers.get(selfCheckConstants.TEST_DATE_QUESTION_LINK_ID) ?? [];
  const result = answer?.valueCoding?.code ?? answer?.valueString;
  return result ? [{ completedOn: date?.valueDate, result }] : [];
}
