/*
 * Keeps the state of the profile form, with a part each for patient, caregiver and consent, under
 * one slice of the store.
 */
import { Map as ImmutableMap } from 'immutable';
import type { UnknownAction } from 'redux';
import { createFormReducer, type FormState } from '@/core/forms';

export const PROFILE_SLICE = 'app/containers/patientProfile';
export const PROFILE_FORM_MODEL = `${PROFILE_SLICE}.forms`;

type PatientProfileState = { forms: FormState };

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: module augmentation
  interface RootSlices {
    'app/containers/patientProfile'?: PatientProfileState;
  }
}

const formsReducer = createFormReducer(
  PROFILE_FORM_MODEL,
  ImmutableMap({ patient: ImmutableMap(), caregiver: ImmutableMap(), consent: ImmutableMap() }),
);

export function patientProfileReducer(
  slice: PatientProfileState | undefined,
  action: UnknownAction,
): PatientProfileState {
  // Closing a task discards what was entered, so the next profile form does not open with the
  // previous person's answers.
  const current = action.type === 'tasks/closed' ? undefined : slice?.forms;
  const forms = formsReducer(current, action);
  // Returning the same object when nothing changed lets subscribers that compare by reference skip
  // the update.
  return slice?.forms === forms ? slice : { forms };
}
