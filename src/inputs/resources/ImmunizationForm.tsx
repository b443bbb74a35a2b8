/*
 * Form for adding or editing one immunization. `ImmunizationForm` converts the resource into the
 * form's value and leaves state, buttons and submitting to `ResourceFormShell`, which renders
 * `ImmunizationFields` inside its local form. What is submitted is therefore an
 * `ImmunizationValue`, not a FHIR resource.
 */
import { type RawImmunization, vaccineTypes } from '@/fhir';
import { LabelledMemberInput } from '../questions/LabelledMemberInput';
import { ImmunizationConverter, type ImmunizationValue } from './immunizationConverter';
import { immunizationFormMessages as messages } from './immunizationMessages';
import { type ResourceFieldsProps, ResourceFormShell } from './ResourceFormShell';
import type { ResourceFormProps } from './resourceKind';

/**
 * The models start with a dot, so they are relative to the form around them. Their names must
 * match the keys of `ImmunizationValue`, which the converter fills.
 */
function ImmunizationFields({ showValidation }: ResourceFieldsProps<ImmunizationValue>) {
  const field = { showValidation, compact: true, vertical: true };
  return (
    <>
      <LabelledMemberInput
        {...field}
        type="choice"
        model=".vaccineCode"
        text={messages.vaccine}
        options={vaccineTypes}
        controlProps={{ isSearchable: true }}
        required
      />
      <LabelledMemberInput
        {...field}
        type="yearMonth"
        model=".yearMonth"
        text={messages.dateAdministered}
        required
      />
      <LabelledMemberInput {...field} type="string" model=".note" text={messages.note} />
    </>
  );
}

/**
 * Without a `resource` the form starts from an empty object, as for a new immunization.
 */
export function ImmunizationForm({
  resource,
  onCancelClick,
  ...form
}: ResourceFormProps<RawImmunization, ImmunizationValue>) {
  // `form` is spread first, so the props written out below it win over any of the same name.
  return (
    <ResourceFormShell
      {...form}
      model="immunization"
      initialValue={resource ? ImmunizationConverter.fromFhir(resource) : {}}
      FormComponent={ImmunizationFields}
      onCancel={onCancelClick}
    />
  );
}
