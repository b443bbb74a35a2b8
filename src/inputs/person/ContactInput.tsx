/*
 * Combines name, relationship, address and telecom inputs into one contact answer, and keeps the
 * contact's role in the same answer without showing a field for it. `useCompositeField` supplies
 * the stored contact and the shared member props. `part` extends those props for the nested
 * inputs, while the relationship choice takes them directly. `useRole` compares the stored role
 * with the configured one on each render and passes on a new one when they differ.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { Fieldset } from '@/core/forms';
import type { OptionAnswer } from '@/questionnaire/answers';
import { CONTACT_RELATIONSHIP_OPTIONS } from '@/questionnaire/model';
import { typeValidators } from '@/questionnaire/validators';
import { appCommonMessages } from '@/ui';
import { appLogger } from '@/vocabulary';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { CompositeMember } from '../questions/CompositeMember';
import { LabelledMemberInput } from '../questions/LabelledMemberInput';
import { useCompositeField } from '../questions/useCompositeField';
import { useDefaults } from '../questions/useDefaults';
import { useMemberValidators } from '../questions/useMemberValidators';
import { contactMessages, relationshipMessages } from './contactMessages';
import { contactRoleOptions } from './contactRoleOptions';

/**
 * The address part gets this instead of the question's own config, which goes to the telecom part.
 */
const addressConfig = { 'address-use': 'home', 'address-type': 'physical' };

/** Asks for a contact person. Their role, such as next of kin, comes from the question's config. */
export function ContactInput(props: InputProps) {
  const { formatMessage } = useIntl();
  const { value: contact, member } = useCompositeField<{ role?: OptionAnswer } | null>(props);
  const validatorsOf = useMemberValidators(props, typeValidators.contact);
  useRole(props, contact?.role);

  // Leaves the contact's own resolved path out of the props of the nested parts, which get a
  // relative `model`.
  const { resolvedModel, ...shared } = member;
  // `type` also serves as the path and as the key of the validators, so a part's input type must
  // equal its name in the answer: `'name'` is stored under `.name`.
  const part = (type: string) => ({
    ...shared,
    type,
    model: `.${type}`,
    validators: validatorsOf(type),
    compact: true,
    vertical: true,
  });
  // Translates only the label. The form keeps the English label of the option.
  const formatOptionLabel = ({ value, label }: OptionAnswer) => {
    // A relationship the user typed is not among the codes, so its label is shown as it is. The
    // same happens to an offered code without a message.
    const isOffered = CONTACT_RELATIONSHIP_OPTIONS.some(({ code }) => code === value);
    const message = isOffered && relationshipMessages[String(value)];
    return message ? formatMessage(message) : label;
  };

  return (
    <InputParts {...props}>
      <Fieldset model={props.model}>
        <LabelledMemberInput {...part('name')} />
        <CompositeMember
          {...member}
          type="choice"
          model=".relationship"
          text={contactMessages.relationship}
          options={CONTACT_RELATIONSHIP_OPTIONS}
          creatable
          placeholder={formatMessage(contactMessages.selectARelationship)}
          controlProps={{ formatOptionLabel }}
          messages={{ requiredRelationship: appCommonMessages.required }}
        />
        <LabelledMemberInput
          {...part('address')}
          text={contactMessages.address}
          config={addressConfig}
        />
        <LabelledMemberInput {...part('telecom')} config={props.config} />
      </Fieldset>
    </InputParts>
  );
}

/**
 * Writes the role from the question's config into the answer, with a label in the current language.
 */
function useRole(props: InputProps, stored: OptionAnswer | undefined) {
  const { formatMessage } = useIntl();
  const configured = props.config?.['contact-role'];
  // Upper case makes the configured value match in any case: `'n'` finds the option with code
  // `'N'`.
  const option = contactRoleOptions.find(({ code }) => code === String(configured).toUpperCase());
  const role = option && { value: option.code, label: formatMessage(option.message) };
  // The label is compared too, so a change of language replaces a label stored in the former one.
  // With no role configured and none stored, both sides are undefined and count as equal.
  const isStored = stored?.value === role?.value && stored?.label === role?.label;
  useDefaults(props, { role: !isStored && role });

  // As an effect, this does not repeat the warning on each render. `option` is an element of a
  // constant list, so it stays the same object between renders.
  useEffect(() => {
    if (configured && !option) appLogger.warn(`Unknown contact role: ${configured}`);
  }, [configured, option]);
}
