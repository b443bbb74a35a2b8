import type { ElementType } from 'react';
import { type FieldPath, useFieldErrors } from '@/core/forms';
import { MessageOrText, type TextOrMessage } from '@/ui';
import { formInputErrorMessages } from './basics/formInputErrorMessages';
import { ValidationErrorText } from './basics/ValidationErrorText';
import type { ErrorMessages } from './inputProps';

type Props = {
  model: FieldPath;
  /** Whether to show errors. Screens usually set it after a failed attempt to continue. */
  showValidation?: boolean;
  messages?: ErrorMessages;
  /** Renders only the errors that have an entry in `messages`. */
  noDefaultMessage?: boolean;
  /** Shows the errors of the field at `model` itself, without those of the fields nested in it. */
  hideSiblingErrors?: boolean;
  /** Component that renders each error message. */
  component?: ElementType;
  /** Id of the element with the errors, for the `aria-describedby` of the field. */
  id?: string;
};

export function ValidationErrors({ showValidation, ...props }: Props) {
  return showValidation ? <FailingChecks {...props} /> : null;
}

function FailingChecks({
  model,
  messages = {},
  noDefaultMessage = false,
  hideSiblingErrors = false,
  component: ErrorText = ValidationErrorText,
  id,
}: Omit<Props, 'showValidation'>) {
  const failing = useFieldErrors(model, { withInner: !hideSiblingErrors });
  const texts = failing
    .flatMap((key) => {
      const text = messages[key] ?? (noDefaultMessage ? undefined : defaultMessage(key));
      return text ? [{ key, text }] : [];
    })
    // Several validators may share a message.
    .filter(({ text }, index, all) => all.findIndex((other) => other.text === text) === index);
  if (texts.length === 0) return null;
  return (
    <div id={id}>
      {texts.map(({ key, text }) => (
        <ErrorText key={key}>
          <MessageOrText>{text}</MessageOrText>
        </ErrorText>
      ))}
    </div>
  );
}

function defaultMessage(key: string): TextOrMessage {
  if (key.startsWith('required')) return formInputErrorMessages.requiredVerbose;
  const messages: ErrorMessages = formInputErrorMessages;
  return Object.hasOwn(messages, key) ? messages[key] : formInputErrorMessages.invalid;
}
