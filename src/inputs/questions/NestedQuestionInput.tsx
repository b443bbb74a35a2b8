import { escapeKey, Fieldset, useFieldValue, useFormScope, useResolvedModel } from '@/core/forms';
import type { QuestionItem } from '@/questionnaire/model';
import { subvalidators } from '@/questionnaire/validators';
import type { InputProps } from '../inputProps';
import { LabelledMemberInput } from './LabelledMemberInput';
import { questionInputProps } from './questionInputProps';

/** A question whose answer has several parts, each with its own label, input and errors. */
export function NestedQuestionInput(props: InputProps) {
  const { model, question, onChange, showValidation, disabled } = props;
  const { store } = useFormScope();
  const resolvedModel = useResolvedModel(model);
  return (
    <Fieldset model={model}>
      {question?.item?.map((member) => (
        <MemberInput
          key={member.linkId}
          member={member}
          showValidation={showValidation}
          disabled={disabled}
          onChange={() => onChange?.(store.valueAt(resolvedModel))}
        />
      ))}
    </Fieldset>
  );
}

type MemberProps = Pick<InputProps, 'showValidation' | 'disabled' | 'onChange'> & {
  member: QuestionItem;
};

function MemberInput({ member, ...props }: MemberProps) {
  const model = `.${escapeKey(member.linkId)}`;
  const answer = useFieldValue<object>(model);
  const { validators, ...input } = questionInputProps(member);
  const shared = { ...input, ...props, text: member.text, required: member.required };
  if (!member.repeats || member.isCustomRepeating) {
    return <LabelledMemberInput {...shared} model={model} validators={validators} />;
  }
  // The answers to a repeating question are stored as an object of entries. When the question is
  // part of another question, the user can fill in only one entry.
  const [entry = 'e0'] = Object.keys(answer ?? {});
  return (
    <LabelledMemberInput
      {...shared}
      model={`${model}.${entry}.value`}
      validators={subvalidators(validators, 'unwrap_repeating_only') ?? undefined}
    />
  );
}
