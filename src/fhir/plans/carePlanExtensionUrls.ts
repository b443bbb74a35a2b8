/*
 * Builds the URLs that identify the extensions and the group identifier of a care plan, mostly for
 * the property definitions in CarePlanWrapper. They are stored with the data, so values saved
 * under an old URL are no longer found once it changes.
 */
import { MODEL_URL_BASE } from '../base/urls';

export const CAREPLAN_APPOINTMENT_DATE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanAppointmentDate`;
/**
 * Used as a prefix: the role follows after a slash, as in `CarePlanArchived/moa`. clearArchived
 * removes whatever starts with it, so no other URL may begin this way.
 */
export const CAREPLAN_ARCHIVED_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanArchived`;
export const CAREPLAN_STAGE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanStage`;
export const CAREPLAN_STATE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanState`;
export const CAREPLAN_SURGERY_DATE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanSurgeryDate`;
export const CAREPLAN_QUESTIONNAIRE_RESPONSE_COMPLETED_DATE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanQuestionnaireResponseCompleted`;
export const CAREPLAN_ALERT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanAlert`;
export const CAREPLAN_REVIEW_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanReview`;
export const CAREPLAN_NEEDS_DETAILS_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanNeedsDetails`;
export const CAREPLAN_REGISTRATION_CODE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanRegistrationCode`;
export const CAREPLAN_TASK_INPUT_OUTPUT_INITIAL_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanTaskInputOutputInitial`;
/**
 * buildCarePlan also reads this URL from a PlanDefinition, so it must match there.
 */
export const CAREPLAN_BANNER_IMAGE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/BannerImage`;
/**
 * The system of an identifier, not the URL of an extension.
 */
export const CAREPLAN_GROUP_ID_SYSTEM = `${MODEL_URL_BASE}/fhir/StructureDefinition/CarePlanGroupId`;
