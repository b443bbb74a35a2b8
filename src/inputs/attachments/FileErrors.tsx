/*
 * Shows the errors of a file input with wording that suits files, which the caller's `messages`
 * can override. The live region is present even without errors, so that screen readers announce
 * those added later.
 */
import { formInputErrorMessages as texts } from '../basics/formInputErrorMessages';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';

const fileErrorMessages = {
  required: texts.fileRequired,
  contentType: texts.fileType,
  serverError: texts.fileUploadServerError,
};

export const FileErrors = ({ model, showValidation, messages, errorsId }: InputProps) => (
  <div aria-live="polite">
    <ValidationErrors
      model={model}
      showValidation={showValidation}
      messages={{ ...fileErrorMessages, ...messages }}
      id={errorsId}
    />
  </div>
);
