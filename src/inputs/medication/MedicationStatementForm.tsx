/*
 * Connects the medication statement converter to the shared form shell. The resource is converted
 * to form values for the start, and the shell receives these together with the component that
 * renders the fields.
 */
import type { ComponentType } from 'react';
import type { RawMedicationStatement } from '@/fhir';
import { type ResourceFieldsProps, ResourceFormShell } from '../resources/ResourceFormShell';
import type { ResourceFormProps } from '../resources/resourceKind';
import { MedicationStatementFields } from './MedicationStatementFields';
import {
  MedicationStatementConverter,
  type MedicationStatementValue,
} from './medicationStatementConverter';

type Props = ResourceFormProps<RawMedicationStatement, MedicationStatementValue> & {
  /**
   * Lets a caller show other fields for the same form values.
   */
  CustomFormComponent?: ComponentType<ResourceFieldsProps<MedicationStatementValue>>;
};

export function MedicationStatementForm({
  resource,
  onCancelClick,
  CustomFormComponent = MedicationStatementFields,
  ...form
}: Props) {
  // When the converter has no values to give, the form starts from an empty object. The props
  // after the spread win over those of the caller.
  return (
    <ResourceFormShell
      {...form}
      model="qnrStatement"
      initialValue={MedicationStatementConverter.fromFhir(resource) ?? {}}
      FormComponent={CustomFormComponent}
      onCancel={onCancelClick}
    />
  );
}
