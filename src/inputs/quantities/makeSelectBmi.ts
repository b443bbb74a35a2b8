import { createSelector } from 'reselect';
import { joinPath, selectFormValue, type Validators } from '@/core/forms';
import { HEIGHT_QUESTION_LINK_ID, WEIGHT_QUESTION_LINK_ID } from '@/fhir';
import { typeValidators } from '@/questionnaire/validators';
import type { InputProps } from '../inputProps';

/** Returns 0 for a missing value and for one that the question's own input rejects. */
const selectMeasured =
  (linkId: string, validators: Validators) =>
  (state: unknown, { form = '' }: Pick<InputProps, 'form'>) => {
    const answer = selectFormValue(state, joinPath(form, linkId));
    if (!Object.values(validators).every((accepts) => accepts(answer))) return 0;
    return Number(selectFormValue(state, joinPath(form, linkId, 'value'))) || 0;
  };

/** Selects the unrounded BMI from the form's weight, in kilograms, and height, in centimetres. */
export function makeSelectBmi() {
  return createSelector(
    [
      selectMeasured(WEIGHT_QUESTION_LINK_ID, typeValidators.weight),
      selectMeasured(HEIGHT_QUESTION_LINK_ID, typeValidators.height),
    ],
    (kilograms, centimetres) =>
      kilograms > 0 && centimetres > 0 ? kilograms / (centimetres / 100) ** 2 : undefined,
  );
}
