/*
 * Renders a phone number and its type as one answer with the parts `value` and `use`. Both
 * controls report changes through the same `onChange` from `useCompositeField`. A single
 * `ValidationErrors` below them shows the errors of the whole answer, so its messages have to
 * cover both parts. `useDefaults` supplies the type and the rank.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { Control, Fieldset } from '@/core/forms';
import { CONTACT_RANK } from '@/fhir';
import type { PhoneAnswer } from '@/questionnaire/answers';
import { appCommonMessages, phoneFieldMessages } from '@/ui';
import { InputGroup } from '../basics/InputGroup';
import type { InputProps } from '../inputProps';
import { CodeAddonSelect } from '../quantities/CodeAddonSelect';
import { useCompositeField } from '../questions/useCompositeField';
import { useDefaults } from '../questions/useDefaults';
import { sanitizeCodeOptions } from '../sanitizeCodeOptions';
import { ValidationErrors } from '../ValidationErrors';
import { PhoneNumberField } from './PhoneNumberField';
import { phoneMessages, phoneTypeOptions } from './phoneMessages';

// With large text, the type moves below the number, which then has the whole line.
const NumberAndType = styled(InputGroup)({
  flexWrap: 'wrap',
  '& > :not(:last-child)': { flex: '1 1 8rem', width: 'auto' },
});

/**
 * Built once, so the select gets the same array on each render. `display` holds the message
 * descriptor, not yet a formatted text.
 */
const typeOptions = phoneTypeOptions.map(({ code, message }) => ({ code, display: message }));

/**
 * A phone number and its type. The select always offers all types; the question's options only set
 * the default type.
 */
export function PhoneInput(props: InputProps) {
  const { model, options, useOptions, rank, disabled, debounce, showValidation, messages } = props;
  const { formatMessage } = useIntl();
  const { value: phone, member } = useCompositeField<PhoneAnswer>(props);
  const { resolvedModel, onChange } = member;

  // A stored type wins, then the type in `defaultValue`, then the first of `useOptions`. The
  // question's own options count only if `useOptions` is null or undefined, so an empty
  // `useOptions` list gives no default type. A preferred rank is not passed on as a default.
  useDefaults(props, {
    use:
      !phone?.use &&
      ((props.defaultValue as PhoneAnswer | undefined)?.use ??
        (useOptions ?? sanitizeCodeOptions(phoneTypeOptions, options, model))[0]?.code),
    rank: rank !== CONTACT_RANK.preferred && rank,
  });

  // The `required` error can mean that either part is missing. Once a number is there, only the
  // type can be, so the message asks for the type, even if the question has its own `required`
  // message.
  const missing = phone?.value
    ? phoneMessages.specifyTypeOfPhoneNumber
    : (messages?.required ?? appCommonMessages.required);
  return (
    <Fieldset model={model}>
      <NumberAndType>
        <Control
          component={PhoneNumberField}
          model=".value"
          labelId={props.labelId}
          questionText={props.questionText}
          errorsId={props.errorsId}
          required={props.required}
          placeholder={props.placeholder}
          debounce={debounce}
          disabled={disabled}
          onChange={onChange}
        />
        <Control
          component={CodeAddonSelect}
          model=".use"
          options={typeOptions}
          aria-label={formatMessage(phoneFieldMessages.type)}
          disabled={disabled}
          onChange={onChange}
        />
      </NumberAndType>
      <ValidationErrors
        id={props.errorsId}
        model={resolvedModel}
        showValidation={showValidation}
        messages={{
          ...messages,
          value: messages?.value ?? phoneMessages.incompletePhoneNumber,
          required: missing,
        }}
        noDefaultMessage
        hideSiblingErrors
      />
    </Fieldset>
  );
}
