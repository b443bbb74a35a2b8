/*
 * Binds three text fields to the members of one composite answer. The settings that the members
 * share come from useCompositeField, and each field adds its own relative model, such as ".dose".
 * Errors are listed once, under the name field, and are read from the composite's resolved model.
 */
import { useId } from 'react';
import { Fieldset } from '@/core/forms';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { MemberFormInput } from '../MemberFormInput';
import { useCompositeField } from '../questions/useCompositeField';
import { ValidationErrors } from '../ValidationErrors';
import { MedicationColumns, missingNameMessages } from './MedicationColumns';

/** Asks for a medication, its dose and its frequency in three text fields. */
export function MedicationInput(props: InputProps) {
  // These two are taken out of the member settings so that spreading the rest does not pass them
  // to the text fields.
  const { resolvedModel, showValidation, ...member } = useCompositeField(props).member;
  const errorsId = useId();
  // The type comes after the spread, so each member is edited as a plain string whatever type the
  // shared settings carry.
  const field = { ...member, type: 'string' };
  return (
    <InputParts {...props}>
      <Fieldset model={props.model}>
        <MedicationColumns
          medication={(labelId) => (
            <>
              <MemberFormInput
                {...field}
                model=".medication"
                labelId={labelId}
                errorsId={showValidation ? errorsId : undefined}
              />
              <ValidationErrors
                id={errorsId}
                model={resolvedModel}
                showValidation={showValidation}
                messages={missingNameMessages}
              />
            </>
          )}
          dose={(labelId) => <MemberFormInput {...field} model=".dose" labelId={labelId} />}
          frequency={(labelId) => (
            <MemberFormInput {...field} model=".frequency" labelId={labelId} />
          )}
        />
      </Fieldset>
    </InputParts>
  );
}
