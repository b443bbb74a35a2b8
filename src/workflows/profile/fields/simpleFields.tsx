/*
 * Renders the profile's single-value fields, each a `LabelledQuestionInput` with a default model
 * and wording. Coded options pass through `useTranslated`, or through similar steps for the
 * testing frequency, so that the display follows the user's language while the stored code stays
 * the same. The caller's props are spread last and override the defaults. An explicit `undefined`
 * overrides them too.
 */
import { useMemo } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { Patient } from '@/fhir';
import {
  genderIdentityMessages,
  type InputOption,
  LabelledQuestionInput,
  roleTypeMessages,
  sexAtBirthMessages,
} from '@/inputs';
import { formatMessageOrString } from '@/ui';
import { CAREGIVER_RELATIONSHIPS } from '@/vocabulary';
import { testingFrequencyMessages } from '../../formMessages/testingFrequencyMessages';
import {
  type CodedOption,
  GENDER_IDENTITY_OPTIONS,
  SEX_AT_BIRTH_OPTIONS,
  TESTING_FREQUENCY_OPTIONS,
} from '../model/codedValues';
import { tessikProvinceOptions } from '../model/modelFields';
import { fieldMessages, relationshipMessages } from '../profileMessages';
import type { FieldProps } from './fieldProps';

/**
 * Looks up a message by the option's code and falls back to the option's own `display` if there is
 * none, so an option without a translation still has a text. The order of the options is kept.
 */
function useTranslated(
  options: readonly CodedOption[],
  messagesByCode: Partial<Record<string, MessageDescriptor>>,
): CodedOption[] {
  const intl = useIntl();
  return options.map(({ code, display }) => ({
    code,
    display: formatMessageOrString(intl, messagesByCode[code] ?? display),
  }));
}

type GenderProps = FieldProps & {
  /**
   * Without this, the option with the code `unknown` is left out.
   */
  showUnknown?: boolean;
  /**
   * Added after the standard options and shown as given, because they don't go through
   * `useTranslated`.
   */
  additionalOptions?: readonly InputOption[];
};

export function GenderField({ showUnknown, additionalOptions = [], ...input }: GenderProps) {
  // The filter runs before the translation and doesn't touch `additionalOptions`, so an `unknown`
  // passed there would still be shown.
  const offered = SEX_AT_BIRTH_OPTIONS.filter(({ code }) => showUnknown || code !== 'unknown');
  const options = [...useTranslated(offered, sexAtBirthMessages), ...additionalOptions];
  return (
    <LabelledQuestionInput
      type="radio"
      model=".gender"
      text={sexAtBirthMessages.sexAtBirth}
      options={options}
      required
      {...input}
    />
  );
}

export function GenderIdentityField(input: FieldProps) {
  const options = useTranslated(GENDER_IDENTITY_OPTIONS, genderIdentityMessages);
  return (
    <LabelledQuestionInput
      type="radio"
      model=".genderIdentity"
      text={genderIdentityMessages.gender}
      options={options}
      {...input}
    />
  );
}

export function PreferredContactMethodField(input: FieldProps) {
  const options = useTranslated(Object.values(Patient.preferredContact), fieldMessages);
  return (
    <LabelledQuestionInput
      type="choice"
      model=".preferredContact"
      text={fieldMessages.preferredContactMethod}
      options={options}
      {...input}
    />
  );
}

export function RoleTypeField(input: FieldProps) {
  const options = useTranslated(Object.values(Patient.roleType), roleTypeMessages);
  return (
    <LabelledQuestionInput
      type="choice"
      model=".roleType"
      text={roleTypeMessages.roleType}
      options={options}
      required
      {...input}
    />
  );
}

type FrequencyProps = FieldProps & {
  /** Leaves out the option "Use organization default". */
  excludeDefault?: boolean;
  /** Adds the option to test every hour. */
  isDeveloper?: boolean;
};

export function TestingFrequencyField({ excludeDefault, isDeveloper, ...input }: FrequencyProps) {
  const intl = useIntl();
  // The two filters are independent. With `excludeDefault` set and `isDeveloper` not set, both the
  // code null and the code 1 go, and the other options stay in their order. The comparison with
  // null is strict, so a code of 0 would not be taken for the default.
  const options = TESTING_FREQUENCY_OPTIONS.filter(({ code }) => code !== null || !excludeDefault)
    .filter(({ code }) => code !== 1 || isDeveloper)
    // The cast is safe, because the select stores any code unchanged, even a number or null.
    .map(({ code, display }) => ({
      code: code as never,
      display: formatMessageOrString(intl, display),
    }));
  return (
    <LabelledQuestionInput
      type="choice"
      model=".testingFrequency"
      text={testingFrequencyMessages.testingFrequency}
      options={options}
      {...input}
    />
  );
}

/**
 * The options come from the model as they are, without translation. `showValidation` is on by
 * default here, but a caller that passes the prop replaces it.
 */
export function TessikProvinceField(input: FieldProps) {
  const placeholder = useIntl().formatMessage(fieldMessages.selectProvince);
  return (
    <LabelledQuestionInput
      type="choice"
      model=".tessikProvince"
      text={fieldMessages.tessikProvince}
      options={tessikProvinceOptions}
      placeholder={placeholder}
      required
      showValidation
      {...input}
    />
  );
}

export function AddressField(input: FieldProps) {
  return (
    <LabelledQuestionInput
      type="address"
      model=".address"
      text={fieldMessages.address}
      vertical
      {...input}
    />
  );
}

/**
 * Sets no `text` of its own, unlike `AddressField`, so a caller that wants a particular label has
 * to pass it.
 */
export function BirthDateField(input: FieldProps) {
  return <LabelledQuestionInput type="yearMonthDay" model=".birthDate" {...input} />;
}

/**
 * `contactWindowRequired` is separated from the other props and becomes the default for
 * `required`. A `required` among the other props still wins, because it is spread later.
 */
export function ContactWindowField({
  contactWindowRequired,
  ...input
}: FieldProps & { contactWindowRequired?: boolean }) {
  const placeholder = useIntl().formatMessage(fieldMessages.contactWindowPlaceholder);
  return (
    <LabelledQuestionInput
      type="string"
      model=".preferredContactWindow"
      text={fieldMessages.contactWindow}
      helpText={fieldMessages.contactWindowHelp}
      placeholder={placeholder}
      required={contactWindowRequired}
      {...input}
    />
  );
}

/**
 * Labelled as optional by default, and an option's text is looked up by its relationship code.
 */
export function RelationshipField(input: FieldProps) {
  const options = useTranslated(CAREGIVER_RELATIONSHIPS, relationshipMessages);
  return (
    <LabelledQuestionInput
      type="choice"
      model=".relationship"
      text={fieldMessages.relationship}
      options={options}
      showOptionalLabel
      {...input}
    />
  );
}

/**
 * The key names the failed check whose error text is replaced, as `maxLength` does for the name
 * fields.
 */
const consentMessages = { required: fieldMessages.consentRequired };

/**
 * `PatientProfileForm` renders this outside the patient and caregiver sections, so `.termsConsent`
 * resolves against the form itself and lies beside `.patient`, not in it.
 */
export function ConsentCheckbox({ consentText, ...input }: FieldProps & { consentText?: string }) {
  // The single option has the consent text as its label, and the array stays the same object until
  // that text changes.
  const options = useMemo(() => [{ code: 'accepted', display: consentText }], [consentText]);
  return (
    <LabelledQuestionInput
      type="checkbox"
      model=".termsConsent"
      questionText={consentText}
      options={options}
      messages={consentMessages}
      required
      {...input}
    />
  );
}
