/*
 * Adds the codes and functions to CarePlanWrapper itself, since Object.assign returns its target,
 * so `CarePlan` and `CarePlanWrapper` are the same class under two names.
 */
import { buildCarePlan } from './buildCarePlan';
import { activityCodes, validStatuses } from './carePlanCodes';
import { CarePlanWrapper, getActivityTiming } from './carePlanWrapper';
import { updateWithTaskChanges } from './updateWithTaskChanges';

export const CarePlan = Object.assign(CarePlanWrapper, {
  activityCodes,
  validStatuses,
  getActivityTiming,
  build: buildCarePlan,
  updateWithTaskChanges,
});
export type CarePlan = CarePlanWrapper;
