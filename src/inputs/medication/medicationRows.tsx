/*
 * Registers the three medication inputs under their input type names, each with a dynamic import,
 * so that an input's code is fetched separately from this table.
 */
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

/**
 * With `showsOwnMessages`, the placeholder shown during loading also renders the validation
 * errors.
 */
export const medicationRows: InputRows = {
  medication: onDemand(
    () => import('./MedicationInput'),
    ({ MedicationInput }, props) => <MedicationInput {...props} />,
    { isTyped: true, showsOwnMessages: true },
  ),
  medicationList: onDemand(
    () => import('./MedicationListInput'),
    ({ MedicationListInput }, props) => <MedicationListInput {...props} />,
    { showsOwnMessages: true, members: ['async-select', 'yearMonth'] },
  ),
  medicationSuggest: onDemand(
    () => import('./MedicationSuggestInput'),
    ({ MedicationSuggestInput }, props) => <MedicationSuggestInput {...props} />,
    { isTyped: true, showsOwnMessages: true, members: ['async-select'] },
  ),
};
