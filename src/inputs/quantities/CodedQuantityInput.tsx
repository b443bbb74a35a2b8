/*
 * Combines a number and a code into one answer with the parts `.value` and `.code`. Each part is a
 * Control with its own validators and its own "required" error, while the validators of the
 * question are also registered for the answer as a whole. A change in either part is reported to
 * the parent as the complete answer, read back from the store.
 */
import { type ComponentProps, useMemo } from 'react';
import { useIntl } from 'react-intl';
import { Control, Fieldset, useField, useFormScope, useResolvedModel } from '@/core/forms';
import { numberValidators, subvalidators } from '@/questionnaire/validators';
import { formatMessageOrString, type Message } from '@/ui';
import { InputGroup } from '../basics/InputGroup';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { CodeAddonSelect } from './CodeAddonSelect';
import { NumericUnitInput } from './NumericUnitInput';
import { quantityMessages } from './quantityMessages';

type Props = InputProps & {
  codeOptions: ComponentProps<typeof CodeAddonSelect>['options'];
  /**
   * Text that names the number field: as its placeholder, as its accessible name and in its
   * "required" error.
   */
  valuePlaceholder?: string | Message;
  /**
   * Text that names the select for the code: as its accessible name and in its "required" error.
   */
  codePlaceholder?: string | Message;
};

/** A number field with a select for a code such as "per day". */
export function CodedQuantityInput(props: Props) {
  const { model, placeholder, validators, showValidation, disabled, onChange } = props;
  const { codeOptions, valuePlaceholder, codePlaceholder } = props;
  const intl = useIntl();
  const { store } = useFormScope();
  // The store needs the full path, because the model given in the props may be relative to an
  // enclosing fieldset.
  const resolvedModel = useResolvedModel(model);

  useField(model, { validators });
  // The decimal rules come last, so they win over a rule of the same name from the question. The
  // memo keeps the object the same until the question's validators change.
  const valueValidators = useMemo(
    () => ({ ...subvalidators(validators, 'value'), ...numberValidators.decimal }),
    [validators],
  );

  const valueName = formatMessageOrString(intl, valuePlaceholder ?? quantityMessages.value);
  const codeName = formatMessageOrString(intl, codePlaceholder ?? quantityMessages.codedUnit);
  // Puts the name of the part into the error text, so that the user can tell which of the two is
  // missing.
  const required = (part: string) => ({
    required: { ...quantityMessages.requiredPart, values: { part } },
  });
  // A control reports only its own part, so its argument is ignored. The store must already hold
  // the new part when this runs.
  const shared = { disabled, onChange: () => onChange?.(store.valueAt(resolvedModel)) };
  const errors = { showValidation, hideSiblingErrors: true };

  // The question's own placeholder comes first, then the capitalised `valuePlaceholder`. The
  // general fallback name serves as accessible name and in errors, but never as a placeholder.
  return (
    <InputParts {...props}>
      <Fieldset model={model}>
        <InputGroup>
          <Control
            {...shared}
            component={NumericUnitInput}
            model=".value"
            validators={valueValidators}
            questionText={valueName}
            placeholder={placeholder || (valuePlaceholder && capitalise(valueName))}
          />
          <Control
            {...shared}
            component={CodeAddonSelect}
            model=".code"
            validators={subvalidators(validators, 'code') ?? undefined}
            options={codeOptions}
            aria-label={codeName}
          />
        </InputGroup>
        <ValidationErrors {...errors} model=".value" messages={required(valueName)} />
        <ValidationErrors {...errors} model=".code" messages={required(codeName)} />
      </Fieldset>
    </InputParts>
  );
}

/**
 * Changes the first character only, so "daily dose" becomes "Daily dose". An empty text stays
 * empty.
 */
const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
