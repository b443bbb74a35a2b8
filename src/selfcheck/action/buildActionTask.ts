/*
 * Turns an action of a plan into a new task, with an id from `newId` and the care plan's subject
 * as its subject.
 */
import {
  PlanDefinitionAction,
  type RawCarePlan,
  type RawPlanDefinition,
  type RawPlanDefinitionAction,
  Task,
} from '@/fhir';
import { newId } from '@/vocabulary';

export function buildActionTask(
  action: RawPlanDefinitionAction,
  carePlan: RawCarePlan,
  planDefinition: RawPlanDefinition,
): Task {
  const task = { resourceType: 'Task', id: newId() };
  return new Task(
    new PlanDefinitionAction(action).buildTask(task, carePlan, planDefinition, carePlan.subject),
  );
}
