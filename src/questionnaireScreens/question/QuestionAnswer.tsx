import { escapeKey, type FieldPath, joinPath } from '@/core/forms';
import { useAppDispatch } from '@/core/store';
import { FormInput, type FormInputProps, questionInputProps } from '@/inputs';
import { buildSingleEmptyAnswer } from '@/questionnaire/answers';
import type { QuestionItem } from '@/questionnaire/model';
import { RepeatableQuestion } from '../repeatable/RepeatableQuestion';
import { touchAnswer } from '../slice/qnrActions';
import { AnswerConfirmation } from './AnswerConfirmation';
import { AnswerSuggestions, findAnswerKey } from './AnswerSuggestions';

// The inputs of these types mark an unconfirmed answer themselves. Selecting it again confirms it.
const selfConfirmingTypes: readonly string[] = ['boolean', 'slider', 'radio'];

/** Whether an answer from an earlier response must be confirmed or has expired. */
export type AnswerAge = { confirmationRequired: boolean; expired: boolean };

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
  onChange?: (question: QuestionItem, answer: unknown) => void;
  linked?: boolean;
  /** Undefined for questions whose answers never need to be confirmed and never expire. */
  age?: AnswerAge;
};

/** Renders the input of a question. A repeating question has one input for each answer. */
export function QuestionAnswer(props: Props) {
  const { question, form, linked = false, age } = props;
  const { linkId, inputType, linkedDurationQuestion, linkedElapsedTimeQuestion } = question;
  const dispatch = useAppDispatch();
  const isList = question.repeats && !question.isCustomRepeating;
  const isOld = age?.confirmationRequired || age?.expired;
  const pathOf = (other: string | undefined) => other && joinPath(form, other);

  const input = {
    ...questionInputProps(question),
    debounce: props.debounce,
    disabled: props.disabled,
    errorComponent: props.errorComponent,
    handleAutoSave: props.handleAutoSave,
    showOptionalLabel: props.showOptionalLabel,
    showValidation: props.showValidation,
    form,
    model: `.${escapeKey(linkId)}`,
    labelId: `${linkId}-text`,
    linkId,
    durationResolvedModel: pathOf(linkedDurationQuestion),
    elapsedTimeResolvedModel: pathOf(linkedElapsedTimeQuestion),
    onChange: (answer: unknown) => {
      // `touchAnswer` confirms all answers to a question at once. If a repeating question has old
      // answers, `RepeatableQuestion` calls it when the person has reviewed each of them.
      if (!isList || !isOld) dispatch(touchAnswer(form, linkId));
      props.onChange?.(question, answer);
    },
  };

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
  if (!age) return <FormInput {...input} />;
  const isSelfConfirming = selfConfirmingTypes.includes(inputType);
  return (
    <AnswerConfirmation {...age} linkId={linkId} form={form} hideConfirmButton={isSelfConfirming}>
      <FormInput {...input} confirmationRequired={isSelfConfirming && age.confirmationRequired} />
    </AnswerConfirmation>
  );
}
