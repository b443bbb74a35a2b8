/*
 * Builds the base class that gives `Patient` its simple accessors. `withProperties` receives the
 * resource class, the names of fields found directly on the resource, and a table of accessors
 * that keep their value in an extension or an identifier. Each table entry is tied to one URL or
 * identifier, so two entries with the same key would share one stored value. `Patient` inherits
 * the result, and its own methods rely on properties such as `telecom`, `link`, `PHN` and
 * `verified`, so renaming one here affects them.
 */
import type { TestingFrequency } from '@/vocabulary';
import { Identifier } from '../base/identifier';
import { extensionProperty, identifierProperty, objectProperty } from '../base/properties';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import * as urls from './patientExtensionUrls';
import type { RawPatient } from './rawPatient';

/**
 * An empty value, which includes false, removes the extension: `verified = false` leaves no entry,
 * while `trelVo = false`, which lacks this option, is stored. Do not use it where false must
 * differ from never set.
 */
const removeEmpty = { removeEmpty: true };
/**
 * Text is stored in lower case, so 'Employee' becomes 'employee' and 'EV|9A' becomes 'ev|9a'. This
 * does not remove empty values: setting `roleType` to undefined leaves its extension in place
 * without a value.
 */
const lowerCase = { lowerCase: true };

/** Patient properties that need only a plain getter and setter. */
export const PatientProperties = withProperties(
  DomainResource<RawPatient>,
  [
    'telecom',
    'maritalStatus',
    'gender',
    'birthDate',
    'managingOrganization',
    'generalPractitioner',
    'link',
  ],
  {
    recentlyInEv: extensionProperty(urls.PATIENT_RECENTLY_IN_EV_EXT_URL, 'valueBoolean'),
    dateArrivedInEv: extensionProperty(urls.PATIENT_DATE_ARRIVED_IN_EV_EXT_URL, 'valueDate'),
    currentAddressAge: extensionProperty(urls.PATIENT_CURRENT_ADDRESS_AGE_EXT_URL, 'valueQuantity'),
    genderIdentity: extensionProperty(
      urls.PATIENT_GENDER_IDENTITY,
      'valueCodeableConcept',
      removeEmpty,
    ),
    verified: extensionProperty(urls.PATIENT_VERIFIED_EXT_URL, 'valueBoolean', removeEmpty),
    acknowledgeInactiveStatus: extensionProperty(
      urls.PATIENT_ACKNOWLEDGED_INACTIVE,
      'valueBoolean',
      removeEmpty,
    ),
    trelVo: extensionProperty(urls.PATIENT_IS_TREL_VO_EXT_URL, 'valueBoolean'),
    isLocationDiariesActivated: extensionProperty(
      urls.PATIENT_LOCATION_DIARIES_ACTIVATED_EXT_URL,
      'valueBoolean',
      { absent: false },
    ),
    tessikProvince: extensionProperty(urls.PATIENT_TESSIK_PROVINCE_URL, 'valueCode', lowerCase),
    tessikInvestigationCode: extensionProperty(
      urls.PATIENT_TESSIK_INVESTIGATION_URL,
      'valueCode',
      removeEmpty,
    ),
    roleType: extensionProperty(urls.PATIENT_ROLE_TYPE_EXT_URL, 'valueCode', lowerCase),
    preferredContactMethod: extensionProperty(
      urls.PATIENT_PREFERRED_CONTACT_METHOD_URL,
      'valueCode',
      lowerCase,
    ),
    orlaviaBranch: extensionProperty(urls.ORLAVIA_BRANCH_EXT_URL, 'valueCode', lowerCase),
    orlaviaCity: extensionProperty(urls.ORLAVIA_CITY_EXT_URL, 'valueCode', lowerCase),
    selfCollectionType: extensionProperty(
      urls.PATIENT_SELF_COLLECTION_TYPE_URL,
      'valueString',
      removeEmpty,
    ),
    testingFrequency: objectProperty<TestingFrequency | null>(
      urls.PATIENT_TESTING_FREQUENCY_EXT_URL,
      { absent: null, removeEmpty: true },
    ),
    invitationMetadata: objectProperty<object | null>(urls.PATIENT_INVITATION_METADATA_EXT_URL, {
      absent: null,
      removeEmpty: true,
    }),
    ssoMetadata: objectProperty<object | undefined>(urls.PATIENT_SSO_METADATA),

    userId: identifierProperty(Identifier.userIdIdentifier),
    deviceId: identifierProperty(Identifier.deviceIdentifier),
    PHN: identifierProperty(Identifier.phnIdentifier, lowerCase),
    hospitalPatientIdentifier: identifierProperty(Identifier.hospitalPatientIdentifier),
    solvanePatientId: identifierProperty(Identifier.solvanePatientIdentifier),
    employeeId: identifierProperty(Identifier.employeeIdentifier),
    studentId: identifierProperty(Identifier.studentIdentifier),
  },
);
