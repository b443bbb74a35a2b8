import { FormInput } from './FormInput';
import { DispatcherContext } from './MemberFormInput';
import { type LabelledInputProps, LabelledMemberInput } from './questions/LabelledMemberInput';

/**
 * A labelled input for the app's own forms. It gets the validators that a questionnaire's question
 * of the same type has.
 */
export function LabelledQuestionInput(props: LabelledInputProps) {
  return (
    <DispatcherContext value={FormInput}>
      <LabelledMemberInput {...props} />
    </DispatcherContext>
  );
}
