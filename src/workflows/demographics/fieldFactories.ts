/*
 * Maps the keys that an organisation can configure to functions that build the matching fields.
 * Each function can be called with or without a configuration and uses the settings that its field
 * understands; the rest have no effect. The two address entries share one builder, as do the two
 * phone entries, and differ in the options they fix.
 */
import { buildAddressField } from './addressField';
import { buildBirthDateField } from './birthDateField';
import {
  buildGenderField,
  buildMaritalStatusField,
  buildPreferredContactField,
  buildRoleTypeField,
} from './codedFields';
import { buildEmailField, buildPhoneField } from './contactFields';
import type { FormField } from './formField';
import { buildEmployeeIdField, buildHealthCardField, buildMrnField } from './identifierFields';
import { buildNameField, buildPreviousNameField } from './nameFields';

/** An organisation's settings for one of the fields that its members fill in. */
export type FieldConfiguration = {
  /**
   * Among these factories, the name field alone reads this.
   */
  required?: boolean;
  firstNameMaxLength?: number;
  lastNameMaxLength?: number;
  /**
   * Reaches `buildGenderField` directly, because that factory takes the whole configuration as its
   * options.
   */
  showUnknown?: boolean;
  config?: { country?: { allowedCountries?: readonly string[] } };
};

const countriesOf = ({ config }: FieldConfiguration) => config?.country?.allowedCountries;

/** The fields that an organisation may ask its members for. */
export const fieldFactories = {
  name: ({ required, firstNameMaxLength, lastNameMaxLength } = {}) =>
    buildNameField({
      required,
      firstNameMaxLength,
      lastNameMaxLength,
      showInitialMiddleName: true,
    }),
  previousName: buildPreviousNameField,
  // Wrapped because the builder needs options of its own, which a configuration does not contain.
  phoneNumber: () => buildPhoneField({ name: 'phoneNumber', label: 'Phone number' }),
  alternatePhone: () =>
    buildPhoneField({ name: 'alternatePhone', label: 'Alternate phone number', alternate: true }),
  email: buildEmailField,
  birthDate: buildBirthDateField,
  gender: buildGenderField,
  phn: buildHealthCardField,
  mrn: buildMrnField,
  employeeId: buildEmployeeIdField,
  preferredContact: buildPreferredContactField,
  // The fixed type keeps this field and `mailingAddress` on separate entries of the same `address`
  // list. The default `{}` is needed because `countriesOf` destructures its argument.
  address: (configuration = {}) =>
    buildAddressField({
      name: 'address',
      label: 'Address',
      type: 'physical',
      allowedCountries: countriesOf(configuration),
    }),
  mailingAddress: (configuration = {}) =>
    buildAddressField({
      name: 'mailingAddress',
      label: 'Mailing Address',
      type: 'postal',
      allowedCountries: countriesOf(configuration),
    }),
  roleType: buildRoleTypeField,
  maritalStatus: buildMaritalStatusField,
} satisfies Record<string, (configuration?: FieldConfiguration) => FormField>;
