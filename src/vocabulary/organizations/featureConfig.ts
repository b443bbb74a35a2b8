/*
 * Gives the preferences that an organisation starts from once a feature is enabled: rules for
 * fields, features that go with it, workflow roles and references to questionnaires. The entries
 * are put together by spreading shared objects, and in a spread the later property wins, so the
 * order inside each literal matters. Several entries hold the very same nested objects, and `as
 * const` binds only the type checker. A reader should therefore merge them into a new record, as
 * `mergePreferences` does, and not write to them.
 */
import { CONSORTIUM_CONSENT_TITLE } from '../deployment';
import { WORKFLOW_ROLE_MAPPINGS } from '../roles/workflowRoles';
import {
  addressConfig,
  DEFAULT_ORGANIZATION_FIELDS,
  optionalField,
  requiredField,
} from './defaultFields';

/**
 * Used by all three features that define fields, so a new limit here applies to each of them.
 */
const shortName = { ...requiredField, firstNameMaxLength: 40, lastNameMaxLength: 40 };

/**
 * `rapidScreening` holds this object itself, while `jzc` spreads it into a new one to add
 * `accountPreferences`. A switch added here reaches both.
 */
const screeningFeatures = {
  scheduleManagement: true,
  rudir19checkIn: true,
  exportIndividuals: true,
  exportDataReports: true,
  managerView: true,
  managerHierarchy: true,
  locationManagement: true,
};

/**
 * `rapidScreening` takes the mappings whole, but `jzc` copies just `code` and `display`, so
 * another property of a mapping would not reach `jzc`.
 */
const screeningRoles = [
  WORKFLOW_ROLE_MAPPINGS.rapidScreeningCoordinator,
  WORKFLOW_ROLE_MAPPINGS.organizationAdmin,
];

/**
 * Default preferences of each feature. A field such as `name` replaces the whole field of the same
 * name in `DEFAULT_ORGANIZATION_FIELDS`.
 */
export const FeatureConfig = {
  carnWellTesting: {
    defaultCategoryMeta: { hidden: true },
    defaultFeatures: { exportIndividuals: true },
    organizationFields: {
      ...DEFAULT_ORGANIZATION_FIELDS,
      name: shortName,
      birthDate: requiredField,
      gender: { ...requiredField, showUnknown: true },
      phn: optionalField,
      phoneNumber: optionalField,
      mailingAddress: { ...optionalField, config: addressConfig },
      employeeId: optionalField,
    },
  },
  rudir19checkIn: {
    questionnaireFamily: {
      reference: 'QuestionnaireFamily/c0751f6c-9699-431c-bbde-b4009d319d71',
      display: 'Trelvo3 Self-Check',
    },
  },
  jzc: {
    defaultTrelvoOrgConfig: {
      consentForm: {
        reference: 'QuestionnaireFamily/17443450-9d98-408b-9c71-f119a4fc292f',
        display: CONSORTIUM_CONSENT_TITLE,
      },
    },
    defaultFeatures: { accountPreferences: true, ...screeningFeatures },
    organizationFields: {
      ...DEFAULT_ORGANIZATION_FIELDS,
      name: shortName,
      birthDate: { ...requiredField, adminOptional: true },
      gender: { ...optionalField, showUnknown: true },
      phoneNumber: requiredField,
      employeeId: optionalField,
      roleType: requiredField,
      preferredContact: optionalField,
    },
    defaultIdentityVerificationField: 'phone',
    defaultWorkflowRoles: screeningRoles.map(({ code, display }) => ({ code, display })),
  },
  rapidScreening: {
    defaultFeatures: screeningFeatures,
    organizationFields: {
      ...DEFAULT_ORGANIZATION_FIELDS,
      address: { ...DEFAULT_ORGANIZATION_FIELDS.address, ...optionalField },
      name: shortName,
      birthDate: requiredField,
      gender: { ...optionalField, showUnknown: true },
      phoneNumber: optionalField,
      employeeId: optionalField,
      phn: optionalField,
    },
    defaultWorkflowRoles: screeningRoles,
    defaultRapidScreenConfig: {
      testCollectionFields: { testNumber: { text: 'Test Number', ...optionalField } },
    },
  },
} as const;
