/*
 * Chooses how a question is answered: a list question gets a repeatable input, with suggestions
 * where an answer key is found, and any other gets one input inside `AnswerConfirmation`. Both
 * branches share the same input settings and the same facts about whether the answer has expired
 * or needs confirmation. A change first marks the answer as touched, where that is allowed, and
 * then reaches the caller's `onChange`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { escapeKey, type FieldPath, joinPath } from '../../../core/forms';
import type { RootState } from '../../../core/store';
import { FormInput, type FormInputProps, questionInputProps } from '../../../inputs';
import { buildSingleEmptyAnswer } from '../../answers';
import type { QuestionItem } from '../../model';
import { RepeatableQuestion } from '../repeatable/RepeatableQuestion';
import { touchAnswer } from '../state/qnrActions';
import { AnswerConfirmation } from './AnswerConfirmation';
import { AnswerSuggestions, findAnswerKey } from './AnswerSuggestions';
import { questionSelectors } from './questionSelectors';

// These show themselves that their answer waits, and are confirmed when it is chosen again.
const selfConfirmingTypes: readonly string[] = ['boolean', 'slider', 'radio'];

type Props = Pick<
  FormInputProps,
  | 'debounce'
  | 'disabled'
  | 'errorComponent'
  | 'handleAutoSave'
  | 'showOptionalLabel'
  | 'showValidation'
> & {
  question: QuestionItem;
  form: FieldPath;
  /**
   * Called on each change, also when the touch is held back for a list.
   */
  onChange?: (question: QuestionItem, answer: unknown) => void;
  /**
   * Keeps suggestions away from a list; it has no effect on a question with a single input.
   */
  linked?: boolean;
  confirmationRequired: boolean;
};

/** The input for a question, or one for each of its answers. */
export function QuestionAnswer({
  question,
  form,
  onChange,
  linked = false,
  confirmationRequired,
  ...settings
}: Props) {
  const { linkId, inputType, linkedDurationQuestion, linkedElapsedTimeQuestion } = question;
  const dispatch = useDispatch();
  const expired = useSelector((root: RootState) =>
    questionSelectors.makeExpiredSelector(question)(root, { form }),
  );
  // A question with custom repeating counts as a single input here, although `repeats` is set.
  const isList = question.repeats && !question.isCustomRepeating;
  // Without a linked question the path stays undefined, rather than pointing at the form itself.
  const pathOf = (other: string | undefined) => other && joinPath(form, other);

  const input = {
    ...settings,
    ...questionInputProps(question),
    form,
    model: `.${escapeKey(linkId)}`,
    labelId: `${linkId}-text`,
    linkId,
    durationResolvedModel: pathOf(linkedDurationQuestion),
    elapsedTimeResolvedModel: pathOf(linkedElapsedTimeQuestion),
    // A single input is touched at each change. A list is touched only if it is neither expired
    // nor waiting for confirmation: with `expired` true, editing one of three entries leaves the
    // list untouched, since the other two may still be old.
    onChange: (answer: unknown) => {
      // An old list is confirmed as a whole, once each of its entries is.
      if (!isList || !(confirmationRequired || expired)) dispatch(touchAnswer(form, linkId));
      onChange?.(question, answer);
    },
  };
  const age = { linkId, form, confirmationRequired, expired };

  if (isList) {
    const answerKey = linked ? null : findAnswerKey(question);
    return (
      <>
        {answerKey && (
          <AnswerSuggestions question={question} model={input.model} answerKey={answerKey} />
        )}
        <RepeatableQuestion
          {...input}
          {...age}
          Input={FormInput}
          inputType={question.inputControl}
          linked={linked}
          buildEmptyAnswer={() => buildSingleEmptyAnswer(question)}
          addButtonText={question.repeatableButtonText}
        />
      </>
    );
  }
  // A radio question that waits for confirmation gets no confirm button, and its input is told to
  // show the waiting state. Types outside the list keep the button, and their input gets
  // `confirmationRequired` as false.
  const isSelfConfirming = selfConfirmingTypes.includes(inputType);
  return (
    <AnswerConfirmation {...age} hideConfirmButton={isSelfConfirming}>
      <FormInput {...input} confirmationRequired={isSelfConfirming && confirmationRequired} />
    </AnswerConfirmation>
  );
}
