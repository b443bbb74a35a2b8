export {
  AppConfigOMVFeature,
  WebappFeatureToggle,
  ZiZadavevHealthFeatureToggle,
} from './appConfigFeatures';
export { appLogger, setLoggerToken } from './appLogger';
export { Brand } from './brands';
export { type MessageCatalogue, translationMessages } from './catalogues/translationMessages';
export { commonMessages } from './commonMessages';
export {
  LEGACY_POLICY_URL_BASE,
  MAKER_ORGANIZATION,
  MODEL_PAGE_URL_BASE,
  MODEL_URL_BASE,
  POLICY_PLAIN_URL_BASE,
  POLICY_URL_BASE,
  QUESTIONNAIRE_ALT_URL_BASE,
  QUESTIONNAIRE_IMAGE_BUCKET,
  VELMORA_OCCUPATIONAL_CODE_URL,
} from './deployment';
export { hasShape, type Shape } from './hasShape';
export { healthRegions } from './healthRegions';
export { hideSecrets } from './hideSecrets';
export { isJsonObject, type JsonObject } from './isJsonObject';
export { Languages, pseudoLocale } from './languages';
export { Locale } from './locales';
export { errSerializer } from './logging/errSerializer';
export {
  defaultOpts,
  logger,
  makeLogger,
  makeTestLogger,
  named,
  wrapLogger,
} from './logging/logger';
export { reqSerializer } from './logging/reqSerializer';
export { newId } from './newId';
export { matchOmvConfigRules, matchOmvConfigRuleset, sortOmvConfigRules } from './omvConfigRules';
export {
  DEFAULT_ORGANIZATION_FIELDS,
  USER_PROFILE_FIELD_OVERRIDES,
} from './organizations/defaultFields';
export {
  getTrelvoExpirationHours,
  ORGANIZATION_PREFERENCE_DEFAULT_EXPIRATION,
  ORGANIZATION_PREFERENCE_EXPIRATION_CODES,
} from './organizations/expiration';
export { FeatureConfig } from './organizations/featureConfig';
export { FEATURE_DESCRIPTIONS } from './organizations/featureDescriptions';
export { Features } from './organizations/features';
export {
  OrganizationContactFields,
  OrganizationFieldGroups,
  OrganizationFieldLabels,
  OrganizationPersonalFields,
  OrganizationUniqueIdFields,
} from './organizations/organizationFields';
export {
  type OrganizationPreference,
  ReferralEmailType,
  TessikVersion,
  type TestingFrequency,
} from './organizations/organizationPreference';
export { OrganizationPreferenceConfig } from './organizations/organizationPreferenceConfig';
export {
  AcceptedUniqueIdentifiers,
  ORGANIZATION_PREFERENCE_DEFAULT_CONFIRM_EXPORT_MESSAGE,
  ORGANIZATION_PREFERENCE_DEFAULT_DUNMIRE_CONFIRM_EXPORT_MESSAGE,
  ORGANIZATION_PREFERENCE_DEFAULT_TESTING_FREQUENCY,
  ORGANIZATION_PREFERENCE_DEFAULT_TRELVO_REMINDER_CONFIG,
  ORGANIZATION_PREFERENCE_TRELVO_DEFAULT_CONFIG,
  PUBLIC_ORG_PREFS,
} from './organizations/preferenceDefaults';
export { CAREGIVER_RELATIONSHIPS, CaregiverRelationship } from './people/caregiverRelationships';
export { GENDER_IDENTITY_CODES } from './people/genderIdentities';
export { Industries, type Industry } from './people/industries';
export { VELMORA_OCCUPATIONAL_CODES, VelmoraOccupationValueSet } from './people/occupations';
export {
  AlertDatabaseUpdate,
  AttestationStatus,
  CalendarEventType,
  DEFAULT_LOCATION_DIARIES_AUTOCHECKOUT_PERIOD_H,
  DeliveryMethods,
  FaxStatus,
  HelpTextModalSectionType,
  isQuestion,
  MatchSetStatus,
  QRCodeTemplate,
  QuestionnaireFamilyStatus,
  ReceivedDataType,
  SentDataType,
  Show,
  SlotRepeatType,
  SlotRepeatWeekDays,
} from './platformEnumerations';
export { regionNames, regionSymbols } from './regionNames';
export { Region, type RegionCode, regionCodes, regions } from './regions';
export { CSVErrorCode, CSVTag } from './reports/csvCodes';
export {
  buildRapidScreeningReportHeader,
  carnWellHeader,
  carnwellTestResultsHeader,
  covidTestResultsHeader,
  defaultHeader,
  dunmireReportHeader,
  enterpriseHeader,
  jzcHeader,
  rapidScreeningHeader,
  universityOfQuellwoodHeader,
} from './reports/csvHeaders';
export {
  ExportAnalyticsColumn,
  ExportAnalyticsReportColumn,
  PatientExportColumn,
  RapidScreeningAggrExportColumn,
} from './reports/exportColumns';
export { Job, JobType } from './reports/job';
export {
  DunMireReportTemplate,
  RapidScreeningReportTemplate,
  REPORT_TEMPLATE_DEFINITIONS,
  REPORT_TEMPLATE_REQUIRED_PERMISSIONS,
} from './reports/reportTemplates';
export { CODING_SYSTEM_WORKFLOW_ROLE } from './roles/roleCoding';
export { PractitionerSecurityRoles, SecurityRole } from './roles/securityRole';
export {
  AUTH0_SOLVANE_EMAIL,
  AUTH0_SOLVANE_LINKED_IDS,
  isEmailVerifiedUserToken,
  isTrelvoInviteIndividualToken,
  TokenPayloadTypes,
} from './roles/tokenPayloads';
export {
  AdminStaffOrganizationRoles,
  AdminStaffRoles,
  isAdminStaff,
  UserRole,
} from './roles/userRole';
export { UserRoleCodeSystem, UserRoleCodeSystemMap } from './roles/userRoleCodings';
export {
  bidirectionalMapWorkflowRole,
  DEVELOPER_INVITE_ONLY_WORKFLOW_ROLES,
  mapToOldRoleCode,
  WORKFLOW_ROLE_CONTACT_TRACER,
  WORKFLOW_ROLE_MAPPINGS,
  WORKFLOW_ROLE_OLD_MAPPINGS,
} from './roles/workflowRoles';
export {
  RapidTestSpecimenCode,
  RapidTestTypeCode,
  RequisitionCode,
  SelfCollectionStatus,
  SelfCollectionType,
  TessikErrorCode,
} from './screening/laboratoryCodes';
export { RegistrationResult } from './screening/registrationResult';
export {
  DEFAULT_TESSIK_PROVINCE,
  getTessikLocations,
  TESSIK_LOCATIONS,
} from './screening/tessikLocations';
export {
  DEFAULT_SCREENING_QUESTIONNAIRE_FAMILY_ID,
  DEFAULT_TREL_VO_PLAN_ID,
  Trelvo3Status,
  TrelvoWorkStatusCode,
} from './screening/workStatus';
export { selfCheckConstants } from './selfCheckConstants';
export { type StatsTitleSubject, statsTitleTexts } from './statsTitleTexts';
export { stringOrUndefined } from './stringOrUndefined';
export { twoDigits } from './twoDigits';
export type { ValueOf } from './valueOf';
export { WorklistUiConfig } from './worklistUiConfig';
