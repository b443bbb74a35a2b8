import type { ValueOf } from '@/vocabulary';
import { MODEL_URL_BASE } from '../base/urls';

export const ORGANIZATION_SIZE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationSize`;
export const ORGANIZATION_PRODUCT_TYPE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationProductType`;
export const ORGANIZATION_TIER_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationTier`;
export const ORGANIZATION_HELP_CONTENT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationHelpContent`;
export const ORGANIZATION_NOTES_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationNotes`;
export const ORGANIZATION_INTERESTS_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationInterests`;
export const ORGANIZATION_REFERRAL_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationReferral`;
export const ORGANIZATION_INDUSTRIES_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationIndustries`;
export const ORGANIZATION_SHORT_NAME_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationShortName`;
export const ORGANIZATION_SAFETY_PLAN_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/OrganizationSafetyPlan`;
export const ORGANIZATION_NAICS_CODE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/NaicsCode`;
export const ORGANIZATION_TYPE_SYSTEM_URL = `${MODEL_URL_BASE}/fhir/organizationType`;

export const OrganizationType = { kivoBusiness: 'kivoBusiness' } as const;
export type OrganizationType = ValueOf<typeof OrganizationType>;

export const Tier = {
  Basic: { code: 'basic', display: 'Basic' },
  Premium: { code: 'premium', display: 'Premium' },
  Legacy: { code: 'legacy', display: 'Legacy' },
  Unverified: { code: 'unverified', display: 'Unverified' },
  TrelvoWork: { code: 'trelvo', display: 'Trelvo Work' },
} as const;

export const Size = {
  Micro: { code: 'micro', display: '1-10' },
  Small: { code: 'small', display: '11-50' },
  Medium: { code: 'medium', display: '51-100' },
  Large: { code: 'large', display: '100-500' },
  Enterprise: { code: 'enterprise', display: '500+' },
} as const;

export const ProductType = {
  enterpriseFree: { code: 'enterpriseFree', display: 'Enterprise - Free' },
  enterpriseBasic: { code: 'enterpriseBasic', display: 'Enterprise - Basic' },
  enterpriseBasicFlex: { code: 'enterpriseBasicFlex', display: 'Enterprise - Basic Flex' },
  enterprisePremium: { code: 'enterprisePremium', display: 'Enterprise - Premium' },
  enterpriseJzc: { code: 'enterpriseJzc', display: 'Enterprise - JZC' },
  enterpriseOther: { code: 'enterpriseOther', display: 'Enterprise - Other' },
  dunmirePCR: { code: 'dunmirePCR', display: 'DunMire - PCR' },
  dunmireSchools: { code: 'dunmireSchools', display: 'DunMire - Schools' },
} as const;
