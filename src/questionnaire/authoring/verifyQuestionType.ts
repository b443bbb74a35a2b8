/*
 * Checks that a question's type, input control and settings fit together. The inner generators
 * yield plain problem texts, and `verifyQuestionType` turns them into errors about the question.
 * `typeProblems` looks at the type and the options first, and goes on to the control and its
 * settings only if there is a control. Side-by-side groups are handled apart from this and give
 * warnings about their children.
 */
import { HEIGHT_QUESTION_LINK_ID, WEIGHT_QUESTION_LINK_ID } from '@/fhir';
import { QUESTIONNAIRE_IMAGE_BUCKET } from '@/vocabulary';
import { ItemControlTypes, type QuestionItem } from '../model';
import { isItemControl } from '../model/itemControls';
import { checkEach, errorAbout, type Finding, type Questions, warningAbout } from './finding';

function* sliderProblems({
  numericSliderMin: min,
  numericSliderMax: max,
  numericSliderStep: step,
}: QuestionItem): Generator<string> {
  // Testing the type and not the truth of the value lets a minimum of 0 through. The arithmetic
  // below needs all three numbers, so the check ends here if one is missing.
  if (typeof min !== 'number' || typeof max !== 'number' || typeof step !== 'number') {
    yield 'needs min/max/step to be configured';
    return;
  }
  // The maximum must lie a whole number of steps above the minimum. From 0 to 10, a step of 5
  // leaves 0 and passes, while a step of 4 leaves 2 and is a problem.
  if ((max - min) % step !== 0)
    yield 'Select a max value that is possible given your min & step values';
  // Needed besides the step check, which equal limits pass: their difference of 0 leaves no
  // remainder.
  if (max <= min) yield 'max must be > min';
}

/** Yields a problem for each setting that the input control needs and the question lacks. */
function* settingProblems(
  question: QuestionItem,
  control: string,
  questions: Questions,
): Generator<string> {
  // A control without a case here has no settings to check and yields nothing.
  switch (control) {
    case 'checkbox':
    case 'open-checkbox':
      if (!question.repeats) yield `is of type ${control} and must be repeating`;
      break;
    case 'unit':
      if (!question.unit) yield 's of type unit and unit must not be empty';
      break;
    case 'BMI':
      // The two questions are found by fixed link ids, so they must carry exactly these ids. Each
      // one that is missing gives its own problem.
      for (const [name, linkId] of Object.entries({
        height: HEIGHT_QUESTION_LINK_ID,
        weight: WEIGHT_QUESTION_LINK_ID,
      })) {
        if (!questions.has(linkId)) yield `can't find referenced ${name} question ${linkId}`;
      }
      break;
    case 'numericSlider':
      yield* sliderProblems(question);
      break;
    case 'diagram':
      if (!question.image) yield 'does not have image url';
      else if (!question.image.includes(QUESTIONNAIRE_IMAGE_BUCKET))
        yield `needs an image url served from an s3 bucket with CORS headers (${QUESTIONNAIRE_IMAGE_BUCKET})`;
  }
}

function* typeProblems(question: QuestionItem, questions: Questions): Generator<string> {
  const { type = '', inputType, inputControl } = question;
  // `dateTime` is the one type that may contain a capital letter.
  if (type !== type.toLowerCase() && type !== 'dateTime') yield `type is not lowercased: ${type}`;

  // Choices with the input type `painScale` or `language` are exempt from having options.
  const needsOptions =
    ['choice', 'open-choice'].includes(type) && !['painScale', 'language'].includes(inputType);
  // An empty option list counts as none, but predefined options are enough.
  if (needsOptions && !question.options?.length && !question.predefinedOptions)
    yield 'needs options specified';
  if (!inputControl) return;

  // `ItemControlTypes` gives one expected type per control, so a checkbox on an `open-choice`
  // question is looked up under a name of its own.
  const control =
    type === 'open-choice' && inputControl === 'checkbox' ? 'open-checkbox' : inputControl;
  // This test has to come before the lookup, because reading `fhir` of a control that is not in
  // the table would throw.
  if (!isItemControl(control)) yield `has invalid input control ${control}`;
  else if (ItemControlTypes[control].fhir !== type)
    yield `s of type ${type} but input control ${control} expects ${ItemControlTypes[control].fhir}`;
  if ((type === 'display' || type === 'group') && question.required) yield 'cannot be required';
  yield* settingProblems(question, control, questions);
}

function sideBySideWarnings({
  inputControl,
  inputType,
  config,
  item = [],
}: QuestionItem): Finding[] {
  // Only a group without an input control and with the side-by-side setting switched on is of
  // interest.
  if (inputControl || inputType !== 'group' || !config?.['side-by-side-view']) return [];
  // Plain children pass. Those that can bring further questions along get the warning themselves,
  // so the author sees which child to look at.
  return item
    .filter(
      (child) =>
        child.type === 'question' || child.type === 'group' || child.inputType === 'linked',
    )
    .map((child) =>
      warningAbout(
        child,
        'is nested in a group question with side-by-side config and may render its own child/linked questions. Verify the layout is correct before saving this questionnaire.',
      ),
    );
}

export function verifyQuestionType(questions: Questions): Finding[] {
  return checkEach(questions, function* (question) {
    for (const problem of typeProblems(question, questions)) yield errorAbout(question, problem);
    yield* sideBySideWarnings(question);
  });
}
