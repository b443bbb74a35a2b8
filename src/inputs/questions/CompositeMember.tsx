import { useId } from 'react';
import type { FieldPath } from '@/core/forms';
import { ValidationErrors } from '../ValidationErrors';
import { type LabelledInputProps, LabelledMemberInput } from './LabelledMemberInput';

type Props = LabelledInputProps & {
  /** The absolute path of the whole answer. */
  resolvedModel: FieldPath;
};

/**
 * A labelled member of a composite input. Below the member it shows those errors of the whole
 * answer that have an entry in `messages`.
 */
export function CompositeMember({ resolvedModel, messages, showValidation, ...input }: Props) {
  const errorsId = useId();
  return (
    <LabelledMemberInput
      compact
      vertical
      {...input}
      errorsId={showValidation ? errorsId : undefined}
    >
      <ValidationErrors
        id={errorsId}
        model={resolvedModel}
        messages={messages}
        showValidation={showValidation}
        noDefaultMessage
        hideSiblingErrors
      />
    </LabelledMemberInput>
  );
}
