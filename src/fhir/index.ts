export type { TestingFrequency } from '@/vocabulary';
export { AllergyIntolerance, AllergyIntoleranceCategory } from './base/allergyIntolerance';
export { alwaysArray } from './base/alwaysArray';
export { Attachment } from './base/attachment';
export { Bundle, type RawBundle } from './base/bundle';
export { CodeableConcept, getCFC } from './base/codeableConcept';
export {
  CODING_REGEX_PELL,
  CODING_REGEX_SNOMED,
  Coding,
  isEqualCoding,
  isEqualCodingSet,
} from './base/coding';
export {
  CODING_OPTION_HELP_TEXT_EXT_URL,
  CODING_SYSTEM_AUDIENCE,
  CODING_SYSTEM_LINK_ID,
  CODING_SYSTEM_PELL,
  CODING_SYSTEM_RXNORM,
  CODING_SYSTEM_SNOMED,
  CODING_SYSTEM_SYNC_ID,
  CODING_SYSTEM_WORKFLOW_ROLE,
} from './base/codingSystems';
export {
  displayHumanName,
  displayOrganization,
  displayPatient,
  displayPractitioner,
  displayProcedureRequest,
  displayQuestionnaire,
  displayQuestionnaireResponse,
  displayRelatedPerson,
  toDisplayString,
} from './base/display';
export { DocumentManifest } from './base/documentManifest';
export { Extension } from './base/extension';
export { Identifier } from './base/identifier';
export { isDeepEqual } from './base/isDeepEqual';
export { Procedure } from './base/procedure';
export { delay, mapLimit, releaseEventLoop } from './base/promises';
export { extensionProperty, identifierProperty, objectProperty } from './base/properties';
export type {
  Extensible,
  RawAddress,
  RawAnnotation,
  RawAttachment,
  RawCodeableConcept,
  RawCoding,
  RawContactPoint,
  RawExtension,
  RawHumanName,
  RawIdentifier,
  RawPeriod,
  RawQuantity,
  RawReference,
  RawResource,
  RawSampledData,
  RawTiming,
  RawValues,
} from './base/raw';
export { readValue } from './base/readValue';
export {
  isEqualReference,
  isLiteralReference,
  isLogicalReference,
  type Referable,
  Reference,
} from './base/reference';
export { replaceEntry } from './base/replaceEntry';
export { checkResourceType, DomainResource, isResourceType, Resource } from './base/resource';
export {
  FHIR_STANDARD_URL_BASE,
  HL7_SITE_URL_BASE,
  LEGACY_POLICY_URL_BASE,
  MODEL_PAGE_URL_BASE,
  MODEL_URL_BASE,
  POLICY_PLAIN_URL_BASE,
  POLICY_URL_BASE,
  QUESTIONNAIRE_ALT_URL_BASE,
  RESOURCE_DIFF_EXT_URL,
} from './base/urls';
export { withoutNulls } from './base/withoutNulls';
export { withProperties } from './base/withProperties';
export { CareTeam, CareTeamRole, CareTeamStatus, type RawCareTeam } from './careTeams/careTeam';
export { CareTeamParticipant, type RawCareTeamParticipant } from './careTeams/careTeamParticipant';
export {
  PARTICIPANT_TYPE,
  ParticipantRequired,
  ParticipantStatus,
} from './careTeams/participantCodes';
export {
  acceptConsent,
  isConsentActive,
  isConsentExpired,
  isConsented,
  type RawConsent,
  revokeConsent,
} from './consents/consent';
export {
  fhirConsent,
  organizationDataSharingConsent,
  organizationVerbalConsent,
  pellMarOrganization,
  solvaneDeidentifiedResearchConsent,
  solvaneMarketingConsent,
  solvaneOrganizationConsent,
  solvanePrivacyTosConsent,
  solvaneQuorvelAccessConsent,
  solvaneStudyMatchingConsent,
  solvaneVerbalConsent,
} from './consents/consentBuilders';
export {
  auth0metaSolvaneConsent,
  auth0metaSolvaneMarketingConsent,
  CONSENT_MARKETING_EMAIL_EXT_URL,
  type ConsentPolicy,
  consentPoliciesDeidentifiedResearch,
  consentPoliciesMarketing,
  consentPoliciesPrivacy,
  consentPoliciesPrivacyVerbal,
  consentPoliciesSoftwareAgreement,
  consentPoliciesStudyMatching,
  consentPoliciesTermsOfUse,
  consentPolicyDeidentifiedResearchLatest,
  consentPolicyMarketingLatest,
  consentPolicyPrivacyLatest,
  consentPolicyPrivacyVerbalLatest,
  consentPolicyQuorvelAccess,
  consentPolicySoftwareAgreementLatest,
  consentPolicyStudyMatchingLatest,
  consentPolicyTermsOfUseLatest,
  consentPolicyTrelvo3OrganizationConfigured,
  generalOrganizationConsent,
  publicHealthDataSharingConsent,
  SOLVANE_HEALTH_PRIVACY_CONSENT_LABEL_LINK_ID,
  SOLVANE_HEALTH_PRIVACY_CONSENT_LINK_ID,
} from './consents/consentPolicies';
export {
  COMPOSITION_BANNER_IMAGE_EXT_URL,
  COMPOSITION_DESCRIPTION_EXT_URL,
  COMPOSITION_PUBLIC_EXT_URL,
  COMPOSITION_TRANSLATES_EXT_URL,
  COMPOSITION_TRANSLATES_LANGUAGE_EXT_URL,
  Composition,
  CompositionRelatesCode,
  CompositionStatus,
  CompositionType,
  type RawComposition,
} from './documents/composition';
export {
  DOCUMENT_REFERENCE_DIRECTORY_EXT_URL,
  DOCUMENT_REFERENCE_QNR_RESPONSE_EXT_URL,
  DOCUMENT_REFERENCE_SUMMARY_TYPE_EXT_URL,
  DOCUMENT_REFERENCE_SUPERSEDED_EXT_URL,
  DOCUMENT_REFERENCE_TASK_EXT_URL,
  DocumentReferenceFormatCode,
  DocumentReferenceStatus,
} from './documents/documentCodes';
export { getImageURL, type RawDocumentContent } from './documents/documentContent';
export {
  DocumentReference,
  type RawDocumentReference,
} from './documents/documentReference';
export { Immunization, type RawImmunization } from './medications/immunization';
export {
  MEDICATION_ADMINISTRATION_ASNEEDED_URL,
  MEDICATION_ADMINISTRATION_RECORDED_URL,
  MEDICATION_ADMINISTRATION_SCHEDULED_DATE_TIME_EXT_URL,
  MEDICATION_ADMINISTRATION_TAKEN_URL,
  MedicationAdministration,
  MedicationAdministrationStatus,
  type RawMedicationAdministration,
} from './medications/medicationAdministration';
export {
  MedicationRequest,
  MedicationRequestIntent,
  type RawMedicationRequest,
} from './medications/medicationRequest';
export {
  MedicationStatement,
  MedicationStatementStatus,
  MedicationStatementTaken,
  type RawMedicationStatement,
} from './medications/medicationStatement';
export type { RawDosage } from './medications/rawDosage';
export { vaccineTypes } from './medications/vaccineTypes';
export {
  isCarnWellTestResult,
  isCovidTestResult,
  Observation,
  type RawObservation,
} from './observations/observation';
export {
  CollectionMethod,
  CovidTestCode,
  JzcTestResults,
  OBSERVATION_ADDRESS_EXT_URL,
  OBSERVATION_CLINICIAN_READING_EXT_URL,
  OBSERVATION_COLLECTION_METHOD_EXT_URL,
  OBSERVATION_MANAGER_TYPE_EXT_URL,
  OBSERVATION_REPORTED_BY_EXT_URL,
  OBSERVATION_TEST_NUMBER_EXT_URL,
  ObservationStatus,
  ReportType,
  TRELVO_CATEGORY_VALUE_SYSTEM,
} from './observations/observationCodes';
export {
  EMR_CLIENT_ID_EXT_URL,
  EMR_DEMOGRAPHIC_EXT_URL,
  EMR_IP_EXT_URL,
  EMR_ISSUER_URL_EXT_URL,
  EMR_PASSWORD_EXT_URL,
  EMR_PATH_EXT_URL,
  EMR_PIN_EXT_URL,
  EMR_PLEXIA_NAME_EXT_URL,
  EMR_PROVIDER_EXT_URL,
  EMR_USERNAME_EXT_URL,
  Endpoint,
  EndpointStatus,
  type RawEndpoint,
} from './organizations/endpoint';
export {
  GROUP_STATISTICS_EXT_URL,
  Group,
  GroupType,
  type RawGroup,
  type RawGroupMember,
} from './organizations/group';
export {
  LOCATION_PUBLIC_EXT_URL,
  LOCATION_SAFETY_PRECAUTION_CHECKLIST_EXT_URL,
  LOCATION_SAME_AS_BUSINESS_ADDRESS_EXT_URL,
  Location,
  LocationStatus,
  type RawLocation,
} from './organizations/location';
export { Organization, type RawOrganization } from './organizations/organization';
export {
  ORGANIZATION_HELP_CONTENT_EXT_URL,
  ORGANIZATION_INDUSTRIES_EXT_URL,
  ORGANIZATION_INTERESTS_EXT_URL,
  ORGANIZATION_NAICS_CODE_EXT_URL,
  ORGANIZATION_NOTES_EXT_URL,
  ORGANIZATION_PRODUCT_TYPE_EXT_URL,
  ORGANIZATION_REFERRAL_EXT_URL,
  ORGANIZATION_SAFETY_PLAN_EXT_URL,
  ORGANIZATION_SHORT_NAME_URL,
  ORGANIZATION_SIZE_EXT_URL,
  ORGANIZATION_TIER_EXT_URL,
  ORGANIZATION_TYPE_SYSTEM_URL,
  OrganizationType,
} from './organizations/organizationCodes';
export {
  OrganizationContact,
  type RawOrganizationContact,
} from './organizations/organizationContact';
export { Address } from './people/address';
export {
  isValidPostalCode,
  isValidUsPostalCode,
  isValidUsProvince,
  isValidVelmoraAndUSProvince,
  isValidVelmoraPostalCode,
  isValidVelmoraProvince,
  USAZipCodeRegx,
  VelmoranPostalCodeRegx,
} from './people/addressValidators';
export {
  CONTACT_POINT_ORIGINAL_EMAIL_EXT_URL,
  CONTACT_RANK,
  ContactPointSystem,
  PREFERRED_CONTACT_WINDOW_EXT_URL,
} from './people/contactCodes';
export { ContactPoint } from './people/contactPoint';
export { EMAIL_VERIFIED_EXT_URL, Human } from './people/human';
export { HumanName, NameUse } from './people/humanName';
export { Patient } from './people/patient';
export {
  CONTAINS_DEMOGRAPHICS_INFO_EXT_URL,
  EXTERNAL_PATIENT_ID_EXT_URL,
  ORLAVIA_BRANCH_EXT_URL,
  ORLAVIA_CITY_EXT_URL,
  PATIENT_ACKNOWLEDGED_INACTIVE,
  PATIENT_ASSIGNED_SCHEDULE_EXT_URL,
  PATIENT_CITIZENSHIP_EXT_URL,
  PATIENT_CURRENT_ADDRESS_AGE_EXT_URL,
  PATIENT_DATE_ARRIVED_IN_EV_EXT_URL,
  PATIENT_DISCONNECTED_EXT_URL,
  PATIENT_GENDER_IDENTITY,
  PATIENT_INVITATION_METADATA_EXT_URL,
  PATIENT_IS_OMV_EXT_URL,
  PATIENT_IS_TREL_VO_EXT_URL,
  PATIENT_LOCATION_DIARIES_ACTIVATED_EXT_URL,
  PATIENT_PREFERRED_CONTACT_METHOD_URL,
  PATIENT_RECENTLY_IN_EV_EXT_URL,
  PATIENT_RELIGION_EXT_URL,
  PATIENT_ROLE_TYPE_EXT_URL,
  PATIENT_SELF_COLLECTION_TYPE_URL,
  PATIENT_SSO_METADATA,
  PATIENT_TESSIK_INVESTIGATION_URL,
  PATIENT_TESSIK_PROVINCE_URL,
  PATIENT_TESTING_FREQUENCY_EXT_URL,
  PATIENT_VERIFIED_EXT_URL,
} from './people/patientExtensionUrls';
export { isValidTessikPhoneNumber, TessikTelephoneRegex } from './people/phoneValidator';
export { MANAGING_USER_EXT_URL, Practitioner, type RawPractitioner } from './people/practitioner';
export {
  EMAIL_SUBSCRIPTION_EXT_URL,
  EmailSubscriptions,
  FORCE_FILTER_EXT_URL,
  PractitionerRole,
  type RawPractitionerRole,
} from './people/practitionerRole';
export type { RawPatient, RawPatientContact, RawPatientLink } from './people/rawPatient';
export {
  type RawRelatedPerson,
  RELATEDPERSON_LINK_EXT_URL,
  RelatedPerson,
} from './people/relatedPerson';
export { Telecom } from './people/telecom';
export {
  ActionCardinalityBehavior,
  ActionRequiredBehavior,
  ActionType,
  PlanDefinitionActionIds,
  PrecheckBehavior,
  Relations,
} from './plans/actionCodes';
export {
  PLAN_DEFINITION_ACTION_ACTIVE_DURING_PHASE_EXT_URL,
  PLAN_DEFINITION_ACTION_REQUIRED_TASK_OUTPUT_EXT_URL,
  PLAN_DEFINITION_ACTION_SHORT_TITLE_EXT_URL,
  PLAN_DEFINITION_ACTION_SKIP_DURING_PLAN_BUILD_EXT_URL,
  PLAN_DEFINITION_ACTION_SORT_RANK_EXT_URL,
  PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL,
  PLAN_DEFINITION_ACTION_TASK_OUTPUT_EXT_URL,
} from './plans/actionExtensionUrls';
export { CarePlan } from './plans/carePlan';
export {
  CarePlanActivityStatus,
  CarePlanIntent,
  CarePlanStage,
  CarePlanState,
  CarePlanStatus,
} from './plans/carePlanCodes';
export {
  CAREPLAN_ALERT_EXT_URL,
  CAREPLAN_APPOINTMENT_DATE_EXT_URL,
  CAREPLAN_ARCHIVED_EXT_URL,
  CAREPLAN_BANNER_IMAGE_EXT_URL,
  CAREPLAN_GROUP_ID_SYSTEM,
  CAREPLAN_NEEDS_DETAILS_EXT_URL,
  CAREPLAN_QUESTIONNAIRE_RESPONSE_COMPLETED_DATE_EXT_URL,
  CAREPLAN_REGISTRATION_CODE_EXT_URL,
  CAREPLAN_REVIEW_EXT_URL,
  CAREPLAN_STAGE_EXT_URL,
  CAREPLAN_STATE_EXT_URL,
  CAREPLAN_SURGERY_DATE_EXT_URL,
  CAREPLAN_TASK_INPUT_OUTPUT_INITIAL_EXT_URL,
} from './plans/carePlanExtensionUrls';
export { isModuleSource, moduleReference } from './plans/moduleReference';
export { COMMUNITY_OPTIONS, TARGET_APP_OPTIONS } from './plans/planCodes';
export { PlanDefinitionConfigFieldOptions } from './plans/planConfig';
export { PlanDefinition } from './plans/planDefinition';
export { PlanDefinitionAction } from './plans/planDefinitionAction';
export {
  ADDITIONAL_CARETEAM_PARTICIPANT_EXT_URL,
  AUTHOR_EXT_URL,
  CARE_TEAM_EXT_URL,
  EMAIL_CONFIG_EXT_URL,
  INVITE_CONFIG_EXT_URL,
  LOGO_EXT_URL,
  PLAN_CONFIG_EXT_URL,
  PLANDEFINITION_BANNER_IMAGE_EXT_URL,
  PLANDEFINITION_COMPOSITION_EXT_URL,
  PLANDEFINITION_HELP_CONTENT_EXT_URL,
  PLANDEFINITION_PHASES_EXT_URL,
  PLANDEFINITION_SYNC_APPOINTMENTS_EXT_URL,
  PUBLIC_EXT_URL,
  SIGNUP_CONFIG_EXT_URL,
  TARGET_APP_EXT_URL,
} from './plans/planExtensionUrls';
export type { RawCarePlan, RawPlanDefinition, RawPlanDefinitionAction } from './plans/rawPlans';
export {
  ALT_TEXT_EXT_URL,
  CALCULATED_EXT_URL,
  CLINICAL_CAT_EXT_URL,
  COL_WIDTH_EXT_URL,
  CONFIRM_EXPIRE_IF_EXT_URL,
  CONFIRMATION_REQUIRED_EXT_URL,
  DATE_RANGE_EXT_URL,
  DEFAULT_DATE_EXT_URL,
  DISABLE_PROGRESS_BAR_EXT_URL,
  ENABLE_WHEN_QUERY_EXT_URL,
  EXPIRATION_CLASS_EXT_URL,
  EXTENDED_ANSWER_EXT_URL,
  FEEDBACK_SURVEY_LINK_EXT_URL,
  FOOTER_EXT_URL,
  HEADER_EXT_URL,
  HELPTEXT_MODAL_EXT_URL,
  HIDDEN_QUESTION_EXT_URL,
  IMAGE_EXT_URL,
  IS_INTRO_PAGE_EXT_URL,
  ITEM_CONFIG_EXT_URL,
  ITEM_CONTROL_EXT_URL,
  ITEM_GROUP_EXT_URL,
  LINKED_DURATION_EXT_URL,
  LINKED_ELAPSED_TIME_EXT_URL,
  LINKED_QUESTION_EXT_URL,
  MAX_VALUE_EXT_URL,
  MAX_VALUE_LABEL_EXT_URL,
  MIN_VALUE_EXT_URL,
  MIN_VALUE_LABEL_EXT_URL,
  NEXT_PAGE_BUTTON_TEXT_EXT_URL,
  OPTION_EXCLUSIVE_EXT_URL,
  PLACEHOLDER_EXT_URL,
  PRESENTATION_MODE_EXT_URL,
  QUESTION_COLOR_EXT_URL,
  QUESTION_EXPIRATION_EXT_URL,
  QUESTION_LABEL_EXT_URL,
  QUESTIONNAIRE_BANNER_IMAGE_EXT_URL,
  REPEATABLE_BUTTON_TEXT,
  SCHEMA_VERSION_EXT_URL,
  SHORT_TEXT_EXT_URL,
  STEP_VALUE_EXT_URL,
  SUMMARIZED_QUESTIONS_EXT_URL,
  SUMMARY_CONFIG_EXT_URL,
  SUMMARY_CONFIG_V2_EXT_URL,
  SUMMARY_FORMAT_EXT_URL,
  SUMMARY_TEMPLATE_EXT_URL,
  TRANSLATION_EXT_URL,
  UNIT_EXT_URL,
  X_COORDINATES_EXT_URL,
  Y_COORDINATES_EXT_URL,
} from './questionnaires/questionnaireExtensionUrls';
export {
  HEIGHT_QUESTION_LINK_ID,
  type HelpTextModal,
  Questionnaire,
  QuestionnaireStatus,
  WEIGHT_QUESTION_LINK_ID,
} from './questionnaires/questionnaireRecord';
export {
  QUESTIONNAIRE_RESPONSE_DEFAULT_TIME_ZONE,
  QuestionnaireResponse,
  QuestionnaireResponseEvents,
  QuestionnaireResponseStatus,
} from './questionnaires/questionnaireResponse';
export type {
  RawAnswer,
  RawEnableWhen,
  RawQuestionnaire,
  RawQuestionnaireItem,
  RawQuestionnaireResponse,
  RawResponseItem,
} from './questionnaires/rawQuestionnaire';
export {
  ANSWER_CONFIRMATION_REQUIRED_EXT_URL,
  ANSWER_EXPIRED_EXT_URL,
  ANSWER_UPDATED_AT_EXT_URL,
  DOCUMENT_REFERENCE_EXT_URL,
  DS_QUERIES_USED_EXT_URL,
  PROGRESS_INTEGER_EXT_URL,
  QUESTIONNAIRE_FAMILY_EXT_URL,
  RESPONSE_AUDIENCE_EXT_URL,
  SUMMARY_TYPE_EXT_URL,
  TASK_REFERENCE_EXT_URL,
  TIME_ZONE_EXT_URL,
} from './questionnaires/responseExtensionUrls';
export type {
  SummaryConfiguration,
  SummarySection,
} from './questionnaires/summaryConfigurations';
export { ALL_WRAPPER_CLASSES } from './registry';
export {
  PROCEDURE_REQUISITION_ORDER_PDF,
  PROCEDURE_REQUISITION_QR_CODE,
  PROCEDURE_REQUISITION_SELF_COLLECTION_STATUS_HISTORY_URL,
  ProcedureRequest,
  type RawProcedureRequest,
  type SelfCollectionHistory,
} from './requests/procedureRequest';
export {
  type RawReferralRequest,
  type RawRequester,
  ReferralRequest,
  ReferralRequestRequester,
  ReferralRequestStatus,
  RequestIntent,
} from './requests/referralRequest';
export type { RawTask, RelatedTask, TaskEntry } from './tasks/rawTask';
export { ValidRedirectUrls } from './tasks/redirectUrls';
export { Task } from './tasks/task';
export {
  INVITE_SENT_DATE_EXT_URL,
  TASK_CANCELLATION_DATE_EXT_URL,
  TASK_RELATED_TASK_EXT_URL,
  TASK_REPEAT_TIMING_EXT_URL,
  TASK_REPETITION_COUNT_EXT_URL,
  TASK_SHORT_TITLE_EXT_URL,
  TASK_SORT_RANK_EXT_URL,
  TASK_TITLE_EXT_URL,
  TIMING_TIMEZONE_EXT_URL,
} from './tasks/taskExtensionUrls';
export { TrackerQnrFamily, VirtualCheckupPlandef } from './tasks/taskReferences';
export {
  defaultEmailStatuses,
  draftEmailStatuses,
  TaskIntent,
  TaskPriority,
  TaskStatus,
  TaskStatusDone,
  TaskStatusReady,
} from './tasks/taskStatus';
export { MILLISECONDS_IN_SIX_MONTHS } from './tasks/taskWrapper';
export {
  calculateRelativeDate,
  compareDuration,
  convertFhirDurationToMoment,
  convertFhirTimeUnitToMoment,
  convertFhirTimeUnitToMoment as convertFhirTimeUnit,
  convertMomentTimeUnitToFhir,
  nextOccurrenceOfTime,
} from './tasks/timeUnits';
export { TIMING_DISABLED_REMINDER_TIMES_EXT_URL, timingCodes } from './tasks/timingCodes';
export { CodeSystem } from './terminology/codeSystem';
export { PREDEFINED_VALUE_SETS } from './terminology/predefinedValueSets';
export { ValueSet } from './terminology/valueSet';
export {
  APPOINTMENT_CONFIRMATION_CODE_EXT_URL,
  APPOINTMENT_CUSTOM_INSTRUCTIONS_EXT_URL,
  APPOINTMENT_INSTRUCTIONS_TEMPLATE_EXT_URL,
  Appointment,
  AppointmentStatus,
  MAX_APPOINTMENTS_PER_SCHEDULE,
  type RawAppointment,
  type RawAppointmentParticipant,
  serviceTypeCodes,
} from './visits/appointment';
export {
  ENCOUNTER_AUTO_CHECK_OUT_EXT_URL,
  ENCOUNTER_CHECK_IN_STATUS_EXT_URL,
  Encounter,
  EncounterLocationStatus,
  EncounterStatus,
  type RawEncounter,
} from './visits/encounter';
export {
  type RawSchedule,
  SCHEDULE_NAME_EXT_URL,
  SCHEDULE_TREL_VO_CATEGORIES,
  Schedule,
} from './visits/schedule';
export {
  type RawSlot,
  SLOT_REPEAT_SOURCE_ID,
  SLOT_REPEAT_TYPE_EXT_URL,
  SLOT_REPEAT_UNTIL_URL,
  SLOT_REPEAT_WEEK_DAYS_URL,
  SLOT_TOTAL_CAPACITY_EXT_URL,
  SLOT_USED_CAPACITY_EXT_URL,
  Slot,
  SlotStatus,
} from './visits/slot';
