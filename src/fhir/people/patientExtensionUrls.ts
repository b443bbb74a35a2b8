/*
 * Defines the URLs that identify extensions on a patient resource. An extension is found by its
 * URL, so each string acts as a storage key: the accessors in `PatientProperties` and the methods
 * of `Patient` write and look up values under it. Changing a single character would leave values
 * stored under the former URL unfound. The prefixes come from different base constants and the
 * endings vary, so a URL cannot be worked out from the name of its constant.
 */
import {
  FHIR_STANDARD_URL_BASE,
  HL7_SITE_URL_BASE,
  MODEL_PAGE_URL_BASE,
  MODEL_URL_BASE,
} from '../base/urls';

export const PATIENT_SSO_METADATA = `${MODEL_URL_BASE}/fhir/StructureDefinition/PatientSSOMetadata`;
export const PATIENT_VERIFIED_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/PatientVerified`;
/**
 * Holds no value of its own; `Patient.residency` reads the nested extension 'code' inside it.
 */
export const PATIENT_CITIZENSHIP_EXT_URL = `${HL7_SITE_URL_BASE}/fhir/extension-patient-citizenship.html`;
export const PATIENT_RELIGION_EXT_URL = `${FHIR_STANDARD_URL_BASE}/fhir/StructureDefinition/patient-religion`;
export const PATIENT_RECENTLY_IN_EV_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-patient-recentlyInEv.html`;
export const PATIENT_DATE_ARRIVED_IN_EV_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-patient-dateArrivedInEv.html`;
export const PATIENT_CURRENT_ADDRESS_AGE_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-patient-currentAddressAge.html`;
export const CONTAINS_DEMOGRAPHICS_INFO_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-patient-containsDemographicsInfo.html`;
export const EXTERNAL_PATIENT_ID_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-external-patient-id.html`;
export const PATIENT_DISCONNECTED_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-patient-disconnected.html`;
/**
 * Read through `Patient.isOmv`, not through a generated property.
 */
export const PATIENT_IS_OMV_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-is-omv.html`;
export const PATIENT_IS_TREL_VO_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-is-trel-vo.html`;
export const PATIENT_TESTING_FREQUENCY_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-testing-frequency-html`;
export const PATIENT_TESSIK_PROVINCE_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-is-tessik-test-province.html`;
export const PATIENT_TESSIK_INVESTIGATION_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-tessik-investigation-number.html`;
export const ORLAVIA_BRANCH_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/orlaviaBranch`;
export const ORLAVIA_CITY_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/orlaviaCity`;
export const PATIENT_ACKNOWLEDGED_INACTIVE = `${MODEL_URL_BASE}/fhir/StructureDefinition/PatientAcknowledgedInactive`;
export const PATIENT_INVITATION_METADATA_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-invitation-metadata.html`;
/**
 * May occur several times on one patient, with one extension for each schedule.
 */
export const PATIENT_ASSIGNED_SCHEDULE_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-assinged-schedule.html`;
export const PATIENT_LOCATION_DIARIES_ACTIVATED_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-location-diaries-activated.html`;
/**
 * Its value is written in lower case, so comparisons should use codes such as 'employee'.
 */
export const PATIENT_ROLE_TYPE_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/patient-role-type.html`;
export const PATIENT_PREFERRED_CONTACT_METHOD_URL = `${MODEL_PAGE_URL_BASE}/fhir/patient-preferred-contact-method.html`;
export const PATIENT_SELF_COLLECTION_TYPE_URL = `${MODEL_PAGE_URL_BASE}/fhir/patient-self-collection-type.html`;
export const PATIENT_GENDER_IDENTITY = `${FHIR_STANDARD_URL_BASE}/fhir/StructureDefinition/patient-genderIdentity`;
