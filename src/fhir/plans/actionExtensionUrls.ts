/*
 * Builds the URLs that identify extensions of plan actions, all from one base. An extension is
 * found by comparing its whole URL, so changing the base or an ending hides data that is already
 * stored.
 */
import { MODEL_URL_BASE } from '../base/urls';

export const PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionActionTaskInput`;
export const PLAN_DEFINITION_ACTION_TASK_OUTPUT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionActionTaskOutput`;
export const PLAN_DEFINITION_ACTION_ACTIVE_DURING_PHASE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionActionActiveDuringPhase`;
/**
 * The ending differs from the constant's name: stored data has 'ModifierTaskOutput' here.
 */
export const PLAN_DEFINITION_ACTION_REQUIRED_TASK_OUTPUT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionActionModifierTaskOutput`;
export const PLAN_DEFINITION_ACTION_SKIP_DURING_PLAN_BUILD_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionActionSkipDuringPlanBuild`;
export const PLAN_DEFINITION_ACTION_SORT_RANK_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionActionSortRank`;
export const PLAN_DEFINITION_ACTION_SHORT_TITLE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionActionShortTitle`;
