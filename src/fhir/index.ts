// base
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
export { Extension } from './base/extension';
export { Identifier } from './base/identifier';
export { extensionProperty, identifierProperty } from './base/properties';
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
export { withProperties } from './base/withProperties';

// registry
export { ALL_WRAPPER_CLASSES } from './registry';
