import { FormInput } from './FormInput';
import { DispatcherContext } from './MemberFormInput';
import { type LabelledInputProps, LabelledMemberInput } from './questions/LabelledMemberInput';

/** A question outside questionnaires, with the validators that those have for its type. */
export function LabelledQuestionInput(props: LabelledInputProps) {
  return (
    <DispatcherContext value={FormInput}>
      <LabelledMemberInput {...props} />
    </DispatcherContext>
  );
}
