/*
 * Registers the procedure and specialist inputs by type. Their components are imported dynamically
 * through `onDemand`, and both specialist types share one component.
 */
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

const composite = { isTyped: true, showsOwnMessages: true, members: ['year'] };

/**
 * Only `specifyType` differs between the two types: true for `specialistWithType`, false for
 * `specialist`.
 */
const specialist = (specifyType: boolean) =>
  onDemand(
    () => import('./SpecialistInput'),
    ({ SpecialistInput }, props) => <SpecialistInput {...props} specifyType={specifyType} />,
    composite,
  );

export const historyRows: InputRows = {
  procedure: onDemand(
    () => import('./ProcedureInput'),
    ({ ProcedureInput }, props) => <ProcedureInput {...props} />,
    composite,
  ),
  specialist: specialist(false),
  specialistWithType: specialist(true),
};
