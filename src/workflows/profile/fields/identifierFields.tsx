/*
 * Renders inputs for a person's identifiers, with model paths that come from
 * `IdentifierFormModel`. The fields spread the caller's props last, so a caller can replace
 * defaults such as the label.
 */
import type { ReactNode } from 'react';
import { Fieldset } from '@/core/forms';
import { Identifier } from '@/fhir';
import { LabelledQuestionInput } from '@/inputs';
import type { HealthCardAnswer } from '@/questionnaire/answers';
import { IdentifierFormModel } from '../model/identifierFormModel';
import { identifierMessages } from '../profileMessages';
import type { FieldProps } from './fieldProps';
import { useValueOrEmpty } from './useValueOrEmpty';

const { idModels } = IdentifierFormModel;

/**
 * Gives its children a shared base path, so that relative models inside it resolve below
 * `.identifier`.
 */
export function IdentifierFieldset({
  model = '.identifier',
  children,
}: {
  model?: string;
  children: ReactNode;
}) {
  return <Fieldset model={model}>{children}</Fieldset>;
}

/** An optional health card becomes required as soon as its region or number is filled in. */
export function HealthCardNumberField({
  model = idModels.phn,
  required = true,
  ...input
}: FieldProps) {
  // A missing card is filled with an empty object after the render, so `card` can still be
  // undefined here. With `required` false, a card with just a `code` counts as required, and
  // clearing both parts makes it optional again. `required` is taken out of `input`, so the later
  // spread can't undo this result.
  const card = useValueOrEmpty<HealthCardAnswer>(model, () => ({}));
  return (
    <LabelledQuestionInput
      type="phn"
      model={model}
      text={identifierMessages.phn}
      helpText={identifierMessages.healthCardNumberHelp}
      required={required || Boolean(card?.code || card?.value)}
      {...input}
    />
  );
}

export function MrnField(input: FieldProps) {
  return (
    <LabelledQuestionInput
      type="string"
      model={idModels.mrn}
      text={identifierMessages.mrn}
      subText={identifierMessages.mrnSubText}
      {...input}
    />
  );
}

export function EmployeeIdField(input: FieldProps) {
  return (
    <LabelledQuestionInput
      type="string"
      model={idModels.employeeId}
      text={identifierMessages.employeeId}
      helpText={identifierMessages.employeeIdHelp}
      {...input}
    />
  );
}

/**
 * The label is the identifier's own `display`, not one of the profile messages.
 */
export function UniversityIdField(input: FieldProps) {
  return (
    <LabelledQuestionInput
      type="string"
      model={idModels.universityOfQuellwoodIdentifier}
      text={Identifier.universityOfQuellwoodIdentifier.display}
      {...input}
    />
  );
}
