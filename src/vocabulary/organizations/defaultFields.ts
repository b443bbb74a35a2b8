/** How an organisation collects one field of a member's profile. */
type OrganizationField = {
  show: boolean;
  required: boolean;
  firstNameMaxLength?: number;
  lastNameMaxLength?: number;
  /** The field's path in the patient form. */
  model?: string;
  text?: string;
  timeRange?: 'pastonly';
  showUnknown?: boolean;
  showOptionalLabel?: boolean;
  /** Whether an administrator may leave the field empty. */
  adminOptional?: boolean;
  /** Settings for the field's input, such as the allowed countries of an address. */
  config?: Record<string, unknown>;
};

/** By field id. An organisation may override only some settings of a field. */
export type OrganizationFields = Partial<Record<string, Partial<OrganizationField>>>;

const hidden = { show: false, required: false };
export const optionalField = { show: true, required: false };
export const requiredField = { show: true, required: true };
export const addressConfig = { country: { allowedCountries: ['VM', 'US'] } };

export const DEFAULT_ORGANIZATION_FIELDS = {
  name: { ...requiredField, firstNameMaxLength: 80, lastNameMaxLength: 80, model: '.name' },
  previousName: hidden,
  alternatePhone: hidden,
  email: requiredField,
  birthDate: { ...hidden, text: 'Date of Birth', timeRange: 'pastonly' },
  mrn: hidden,
  gender: { ...hidden, showUnknown: true },
  genderIdentity: hidden,
  phn: hidden,
  phoneNumber: hidden,
  address: {
    ...hidden,
    model: '.currentAddress',
    text: 'Personal Home Address',
    showOptionalLabel: true,
    config: addressConfig,
  },
  mailingAddress: {
    ...hidden,
    model: '.mailingAddress',
    config: { 'address-type': 'postal' },
    text: 'Address',
  },
  employeeId: hidden,
  partner: hidden,
  photo: hidden,
  testingFrequency: { ...hidden, model: '.testingFrequency' },
  roleType: hidden,
  preferredContact: hidden,
  maritalStatus: hidden,
} satisfies Record<string, OrganizationField>;

/** Overrides of an organisation's field settings for the user's own profile. */
export const USER_PROFILE_FIELD_OVERRIDES = {
  birthDate: optionalField,
  address: optionalField,
  gender: optionalField,
} satisfies Record<string, OrganizationField>;
