/*
 * Runs the checks of this folder over one questionnaire and joins their findings into a single
 * array. Building the engine's `Questionnaire` gives the `groups` for the link id check and the
 * `questions` that the other checks go through and look links up in. The two checks defined here
 * see one question at a time, so `checkEach` runs them. Findings come out check by check, in the
 * order of the returned list, and not question by question.
 */
import type { RawQuestionnaire } from '@/fhir';
import { Questionnaire } from '../engine';
import type { QuestionItem } from '../model';
import { checkEach, errorAbout, type Finding } from './finding';
import { verifyDurationCountdown } from './verifyDurationCountdown';
import { verifyCodings, verifyExtensions, verifyLinkIds, verifySyncIds } from './verifyIdentity';
import { verifyQuestionType } from './verifyQuestionType';
import { verifyEnableWhen, verifyLinkedQuestions, verifySummaries } from './verifyReferences';

/**
 * Controls that let an item of type `question` do without child items. Together with children even
 * these are an error.
 */
const compositeControls = [
  'medication',
  'medicationSuggest',
  'medicationList',
  'immunizationList',
  'procedure',
  'evchProcedure',
  'specialist',
  'specialistWithType',
  'name',
  'telecom',
  'address',
  'contact',
  'phn',
];

function* verifyComposite(question: QuestionItem): Generator<Finding> {
  const { type, item, inputControl = '' } = question;
  if (type !== 'question') return;
  // An empty `item` array counts as no children.
  if (item?.length) {
    if (inputControl)
      yield errorAbout(question, 'should not have both child items and a input control');
  } else if (!compositeControls.includes(inputControl)) {
    yield errorAbout(question, `does not have children or a valid input control ${inputControl}`);
  }
}

function* verifyOptions(question: QuestionItem): Generator<Finding> {
  // One option that lacks its coding, code or display is enough, and the error comes once per
  // question. A question without options passes.
  const hasEmpty = question.resource.option?.some(
    ({ valueCoding }) => !valueCoding?.code || !valueCoding.display,
  );
  if (hasEmpty) yield errorAbout(question, 'has empty option');
}

/** Finds mistakes of the author in a questionnaire, which is first migrated in place. */
export function getVerificationErrors(questionnaire: RawQuestionnaire): Finding[] {
  // A lookup by link id finds a single question per id, so duplicate ids are searched for in
  // `groups` instead.
  const { groups, questions } = new Questionnaire(questionnaire);
  return [
    ...verifyLinkIds(groups),
    ...verifyExtensions(questions),
    ...verifyCodings(questions),
    ...verifySyncIds(questions),
    ...verifyEnableWhen(questions),
    ...verifyLinkedQuestions(questions),
    ...verifySummaries(questions),
    ...checkEach(questions, verifyComposite),
    ...verifyQuestionType(questions),
    ...checkEach(questions, verifyOptions),
    ...verifyDurationCountdown(questions),
  ];
}
