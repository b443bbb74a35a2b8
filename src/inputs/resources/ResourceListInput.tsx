/*
 * Shows the chosen resources in a table, with a button that opens a dialog to change the choice.
 * `useResourceList` supplies the subject's resources, the dialog returns the ticked references,
 * and `confirm` turns these into answers and writes them to the field. The table is drawn from the
 * field's value, so it changes only when that does.
 */
import { OrderedMap } from 'immutable';
import { use, useId, useState } from 'react';
import { useField } from '@/core/forms';
import type { RawResource } from '@/fhir';
import { liveEntries } from '@/questionnaire/answers';
import { BsStyleButton, MessageOrText } from '@/ui';
import { formInputErrorMessages } from '../basics/formInputErrorMessages';
import { InputParts } from '../basics/InputParts';
import { nextInputId } from '../basics/nextInputId';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { AnswerTable } from './AnswerTable';
import { ResourceSelectionModal } from './ResourceSelectionModal';
import type { ResourceAnswer, ResourceKind } from './resourceKind';
import { ResponseContext } from './responseContext';
import { useResourceList } from './useResourceList';

type Props<Resource extends RawResource, Value> = InputProps & {
  kind: ResourceKind<Resource, Value>;
};

/**
 * Builds the stored form of a repeating answer: an ordered map from entry id to `{ id, value }`.
 * No id is carried over from earlier entries, so don't rely on an entry's id after the user has
 * confirmed again.
 */
function toEntries(answers: readonly ResourceAnswer[]) {
  return OrderedMap(
    answers.map((value) => {
      // The same id must be the key of the entry and its `id` property.
      const id = nextInputId();
      return [id, OrderedMap({ id, value })];
    }),
  );
}

/** Lets the user answer a question with resources of the subject, such as their medications. */
export function ResourceListInput<Resource extends RawResource, Value>({
  kind,
  ...props
}: Props<Resource, Value>) {
  const { model, validators, onChange, disabled, showValidation } = props;
  const { subject } = use(ResponseContext);
  const field = useField<unknown>(model, { validators, onChange });
  // No subject is passed if the input is disabled or the response has none, so the hook must
  // accept undefined.
  const list = useResourceList<Resource>(kind, disabled ? undefined : subject?.reference);
  const [isOpen, setIsOpen] = useState(false);
  const errorsId = useId();
  // The entries keep their ids for the table's row keys, while the dialog and `confirm` need only
  // the values.
  const entries = liveEntries<ResourceAnswer>(field.value);
  const answers = entries.map(({ value }) => value);

  // Replaces the whole answer. Say the list has A and B, the answers are B and C, and only A is
  // ticked. If the list is complete, the result is A. If it is incomplete, C is kept because it is
  // not listed, and the result is A, C. B goes in both cases, since the user could see and untick
  // it.
  const confirm = (ticked: readonly unknown[]) => {
    // Answers are made anew from the listed resources, so a resource that was edited in the
    // meantime is stored with its current content and not with the earlier copy.
    const listed = list.options.map(kind.fhirToAnswer);
    // If the list is incomplete, keep the answers that it lacks, since the user could not untick
    // them.
    const unlisted = list.isComplete
      ? []
      : answers.filter((answer) => !listed.some(({ reference }) => reference === answer.reference));
    // Follows the order of the list, not the order of ticking. A ticked reference that is not in
    // the list adds nothing here.
    const chosen = listed.filter(({ reference }) => ticked.includes(reference));
    field.change(toEntries([...chosen, ...unlisted]));
  };

  // The dialog depends on `disabled` as well as `isOpen`, so it can't stay open over an input that
  // becomes disabled.
  return (
    <>
      <ResourceSelectionModal
        open={isOpen && !disabled}
        kind={kind}
        list={list}
        answers={answers}
        questionText={props.questionText}
        onSubmit={confirm}
        onClose={() => {
          setIsOpen(false);
          props.handleAutoSave?.();
        }}
      />
      <InputParts {...props} errorsId={showValidation ? errorsId : undefined}>
        <AnswerTable answers={entries} columns={kind.columns} />
        <BsStyleButton disabled={disabled} aria-haspopup="dialog" onClick={() => setIsOpen(true)}>
          <MessageOrText>{kind.messagesOverride?.addSelectFromList}</MessageOrText>
        </BsStyleButton>
        <ValidationErrors
          id={errorsId}
          model={model}
          showValidation={showValidation}
          messages={{ required: formInputErrorMessages.required }}
        />
      </InputParts>
    </>
  );
}
