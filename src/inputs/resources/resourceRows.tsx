/*
 * Maps the immunization list question to its input, whose module is loaded through a dynamic
 * import.
 */
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

export const resourceRows: InputRows = {
  immunizationList: onDemand(
    () => import('./ImmunizationListInput'),
    ({ ImmunizationListInput }, props) => <ImmunizationListInput {...props} />,
    { showsOwnMessages: true, members: ['choice', 'yearMonth'] },
  ),
};
