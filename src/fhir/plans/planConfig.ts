/**
 * Defines the sign-up and invitation settings of a plan, with defaults for the required fields.
 * PlanDefinition spreads a stored extension value over these defaults, so a field missing from the
 * extension keeps its default.
 */
export const PlanDefinitionConfigFieldOptions = {
  optional: 'optional',
  require: 'require',
  skip: 'skip',
} as const;
export type PlanDefinitionConfigFieldOptions =
  (typeof PlanDefinitionConfigFieldOptions)[keyof typeof PlanDefinitionConfigFieldOptions];

export type SignupConfig = {
  appointmentDate: PlanDefinitionConfigFieldOptions;
  practitioner: PlanDefinitionConfigFieldOptions;
};

/**
 * The two optional fields have no default, so the merged result lacks them unless the extension
 * sets them.
 */
export type InviteConfig = SignupConfig & {
  showPartner: boolean;
  showCareInfo: boolean;
  precheckedEducationalMaterials?: unknown;
  sendButton?: unknown;
  showCancelButton: boolean;
  referral: boolean;
};

export const DEFAULT_SIGNUP_CONFIG: Readonly<SignupConfig> = {
  appointmentDate: 'optional',
  practitioner: 'require',
};

export const DEFAULT_INVITE_CONFIG: Readonly<InviteConfig> = {
  appointmentDate: 'optional',
  practitioner: 'require',
  showPartner: false,
  showCareInfo: false,
  showCancelButton: false,
  referral: false,
};
