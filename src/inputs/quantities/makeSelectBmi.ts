import { createSelector } from 'reselect';
import { joinPath, selectFormValue } from '@/core/forms';
import { HEIGHT_QUESTION_LINK_ID, WEIGHT_QUESTION_LINK_ID } from '@/fhir';
import type { InputProps } from '../inputProps';

const selectNumber =
  (linkId: string) =>
  (state: unknown, { form = '' }: Pick<InputProps, 'form'>) =>
    Number(selectFormValue(state, joinPath(form, linkId, 'value'))) || 0;

/** Selects the unrounded BMI from the form's weight, in kilograms, and height, in centimetres. */
export function makeSelectBmi() {
  return createSelector(
    [selectNumber(WEIGHT_QUESTION_LINK_ID), selectNumber(HEIGHT_QUESTION_LINK_ID)],
    (kilograms, centimetres) =>
      kilograms > 0 && centimetres > 0 ? kilograms / (centimetres / 100) ** 2 : undefined,
  );
}
