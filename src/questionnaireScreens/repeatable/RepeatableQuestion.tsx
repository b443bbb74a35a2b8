import { type ComponentType, type ReactNode, useState } from 'react';
import { FormInput, type FormInputProps, ValidationErrorText } from '@/inputs';
import { subvalidators } from '@/questionnaire/validators';
import { appCommonMessages, Button, ButtonGroup, glyphs, MessageOrText } from '@/ui';
import { AnswerConfirmation } from '../question/AnswerConfirmation';
import { AnswerFieldset } from './AnswerFieldset';
import { RemoveRepeatQuestionModal } from './RemoveRepeatQuestionModal';
import { repeatableMessages } from './repeatableMessages';
import { SelectFromMyList } from './SelectFromMyList';
import {
  type AnswerEntry,
  type AnswerListOptions,
  isNewEntry,
  useAnswerList,
} from './useAnswerList';
import { useEntryReview } from './useEntryReview';

type Props = FormInputProps &
  AnswerListOptions & {
    /** The question's input control. */
    inputType?: string;
    /** The answers come from an earlier report and wait to be confirmed. */
    confirmationRequired?: boolean;
    /** The earlier answers are too old to be taken over. */
    expired?: boolean;
    /** Component that renders the input of one answer. */
    Input?: ComponentType<FormInputProps>;
    inputProps?: object;
    inputPropsIndex?: (place: number) => object;
    /** Returns the errors to render below the input of the answer with this index. */
    errors?: (place: number) => ReactNode;
    /** The question is in a list of linked questions, where answers cannot be added or removed. */
    linked?: boolean;
    showControls?: boolean;
    /** True for the id of each answer that cannot be removed. */
    hideRemoveOptions?: Readonly<Record<string, boolean>>;
    /** Replaces the button that adds an answer. */
    renderAddChild?: (add: () => void) => ReactNode;
    plain?: boolean;
    addButtonText?: string;
  };

/** A question that takes a list of answers, with an input for each. */
export function RepeatableQuestion({
  buildEmptyAnswer,
  skipBuildIfEmpty,
  reallySkipBuildIfEmpty,
  inputType = '',
  confirmationRequired = false,
  expired = false,
  Input = FormInput,
  inputProps,
  inputPropsIndex,
  errors,
  linked = false,
  showControls = true,
  hideRemoveOptions = {},
  renderAddChild,
  plain,
  addButtonText,
  labelId,
  ...input
}: Props) {
  const { model, form = '', linkId = '', question, validators, onChange } = input;
  const { entries, addEmpty, addAnswers, remove } = useAnswerList(model, {
    buildEmptyAnswer,
    skipBuildIfEmpty,
    reallySkipBuildIfEmpty,
  });
  const review = useEntryReview(form, linkId, confirmationRequired || expired);
  const [focus, setFocus] = useState<{ place: number }>();
  const [entryToRemove, askToRemove] = useState<AnswerEntry>();

  const isMedication = inputType === 'medication';
  const hasControls = showControls && !linked;
  const earlierCount = entries.filter((entry) => !isNewEntry(entry)).length;
  const canAdd =
    hasControls && !(confirmationRequired && expired && earlierCount === entries.length);

  const add = () => {
    addEmpty();
    setFocus({ place: entries.length });
  };
  const removeEntry = (entry: AnswerEntry) => {
    remove(entry);
    review.settle(entry, entries);
    const place = entries.findIndex(({ id }) => id === entry.id);
    setFocus({ place: Math.max(0, place - 1) });
  };

  const answers = entries.map((entry, place) => {
    const isWaiting = review.isWaiting(entry);
    const mustAsk = confirmationRequired && !isNewEntry(entry);
    return (
      <AnswerFieldset
        key={entry.id}
        name={question?.shortText?.trim()}
        place={place}
        count={entries.length}
        focusRequest={focus?.place === place ? focus : undefined}
        plain={plain}
        onRemove={
          hasControls && !hideRemoveOptions[entry.id]
            ? () => (mustAsk ? askToRemove(entry) : removeEntry(entry))
            : undefined
        }
      >
        <AnswerConfirmation
          linkId={linkId}
          form={form}
          confirmationRequired={isMedication && isWaiting && confirmationRequired}
          expired={isWaiting && expired}
          repeats
          hideConfirmButton={!isMedication}
          confirmAnswer={() => review.settle(entry, entries)}
        >
          <Input
            {...input}
            {...inputProps}
            {...inputPropsIndex?.(place)}
            // The link id becomes an element id, which must be unique, so only the first input gets
            // it.
            linkId={place === 0 ? linkId : undefined}
            model={`${model}.${entry.id}.value`}
            validators={subvalidators(validators, 'unwrap_repeating_only') ?? undefined}
            onChange={(value) => {
              onChange?.(value);
              if (expired) review.settle(entry, entries);
            }}
          />
        </AnswerConfirmation>
        {errors?.(place)}
      </AnswerFieldset>
    );
  });

  return (
    <>
      {answers.slice(0, earlierCount)}
      {confirmationRequired && !isMedication && (
        <ValidationErrorText>
          <MessageOrText>{repeatableMessages.updateThenConfirm}</MessageOrText>
        </ValidationErrorText>
      )}
      {answers.slice(earlierCount)}
      <ButtonGroup className="buttonGroup" justifyContent="start">
        {canAdd && !renderAddChild && (
          <Button.Secondary
            className="repeatable-add"
            startIcon={<Button.Icon icon={glyphs.plus} />}
            text={addButtonText ?? repeatableMessages.addAnother}
            onClick={add}
          />
        )}
        {confirmationRequired && !isMedication && (
          <Button.Primary text={appCommonMessages.confirm} onClick={review.confirmAll} />
        )}
        {canAdd && !renderAddChild && question && (
          <SelectFromMyList
            question={question}
            form={form}
            inputType={inputType}
            addAnswers={addAnswers}
          />
        )}
      </ButtonGroup>
      {hasControls && renderAddChild?.(add)}
      {entryToRemove && (
        <RemoveRepeatQuestionModal
          handleHide={() => askToRemove(undefined)}
          confirmRemove={() => removeEntry(entryToRemove)}
        />
      )}
    </>
  );
}
