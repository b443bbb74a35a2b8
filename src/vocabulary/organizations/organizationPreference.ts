import type { ValueOf } from '../valueOf';
import type { OrganizationFields } from './defaultFields';

/** Interface versions of the laboratory's requisition system. */
export const TessikVersion = { V1: 'V1', V2: 'V2' } as const;
export type TessikVersion = ValueOf<typeof TessikVersion>;

export const ReferralEmailType = {
  submitted: 'submitted',
  accepted: 'accepted',
  declined: 'declined',
  urgent: 'urgent',
} as const;
export type ReferralEmailType = ValueOf<typeof ReferralEmailType>;

/** How often a person is tested; a single test has no duration. */
export type TestingFrequency = {
  duration?: { unit?: string; code?: string; value?: number };
  repeating: boolean;
};

type RapidCollectionType = { isActive?: boolean; [setting: string]: unknown };

/** The preferences of one organisation, as the back end stores them. */
export type OrganizationPreference = {
  features?: Record<string, boolean>;
  featureConfig?: Record<string, Record<string, unknown>>;
  fields?: OrganizationFields;
  /** The code is the number of hours for which a check-in counts. */
  expiration?: { code?: string; display?: string };
  /** Theme options that override those of the edition. */
  theme?: object;
  /** A picture's URL, or a reference to a stored document. */
  orgLogo?: string | { reference?: string };
  tier?: { code?: string };
  carnWellConfig?: { testingFrequency?: TestingFrequency; tessikVersion?: TessikVersion };
  exportConfig?: { confirmExportMessage?: string };
  importConfig?: { uniqueImportPatientKey?: string };
  trelVoSSOConfig?: { connectionName?: string; customSSOEndpoint?: Record<string, string> };
  rapidScreenConfig?: {
    collectionTypes?: RapidCollectionType[];
    testCollectionFields?: OrganizationFields;
  };
  trelVoConfig?: { exportPatientData?: boolean };
  [preference: string]: unknown;
};
