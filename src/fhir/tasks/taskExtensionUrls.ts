/*
 * Builds the URLs that identify FHIR extensions from one shared base. An extension is recognised
 * by its exact URL, so changing a string here would cut off values already stored under it.
 */
import { MODEL_URL_BASE } from '../base/urls';

export const INVITE_SENT_DATE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/InviteSentDate`;
export const TASK_TITLE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/TaskTitle`;
/**
 * The URL ends in ShortTaskTitle, in another word order than the constant.
 */
export const TASK_SHORT_TITLE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/ShortTaskTitle`;
export const TASK_RELATED_TASK_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/TaskRelatedTask`;
export const TASK_REPEAT_TIMING_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/TaskRepeatTiming`;
export const TASK_REPETITION_COUNT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/TaskRepetitionCount`;
export const TASK_SORT_RANK_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/TaskSortRank`;
export const TASK_CANCELLATION_DATE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/TaskCancellationDate`;

// Extension of a Timing, not of the task itself.
export const TIMING_TIMEZONE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/TimingTimezone`;
