/*
 * Holds the URLs under which a plan's extra data is stored as extensions. PlanDefinition passes
 * most of them to its extension lookups, so each URL works as a key: changing one here makes data
 * stored under the former URL unreachable. They share the base from MODEL_URL_BASE and differ in
 * the last segment.
 */
import { MODEL_URL_BASE } from '../base/urls';

export const ADDITIONAL_CARETEAM_PARTICIPANT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/AdditionalCareTeamParticipant`;
export const AUTHOR_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/Author`;
export const PUBLIC_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/Public`;
export const TARGET_APP_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/TargetApp`;
export const CARE_TEAM_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CareTeam`;
export const EMAIL_CONFIG_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EmailConfig`;
export const INVITE_CONFIG_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/InviteConfig`;
export const SIGNUP_CONFIG_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/SignupConfig`;
export const PLAN_CONFIG_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanConfig`;
export const PLANDEFINITION_BANNER_IMAGE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/BannerImage`;
export const PLANDEFINITION_COMPOSITION_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/Composition`;
export const PLANDEFINITION_PHASES_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/Phases`;
export const PLANDEFINITION_HELP_CONTENT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionHelpContent`;
/**
 * The last segment starts with a small letter, unlike the others. Keep the spelling, because URLs
 * are case-sensitive.
 */
export const PLANDEFINITION_SYNC_APPOINTMENTS_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/syncAppointments`;
export const LOGO_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/Logo`;
