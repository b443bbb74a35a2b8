/*
 * Renders first, last and middle name as three text fields of one composite answer, stored under
 * `given`, `family` and `middle`. They share the member props and add their own relative path and
 * texts.
 */
import { Fieldset } from '@/core/forms';
import { appCommonMessages } from '@/ui';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { CompositeMember } from '../questions/CompositeMember';
import { useCompositeField } from '../questions/useCompositeField';
import { nameMessages } from './nameMessages';

const { required } = appCommonMessages;

/**
 * Only the first and last name have a message for a missing value. The message keys differ from
 * the paths: `.given` goes with `requiredGivenName`.
 */
export function NameInput(props: InputProps) {
  const { member } = useCompositeField(props);
  return (
    <InputParts {...props}>
      <Fieldset model={props.model}>
        <CompositeMember
          {...member}
          type="string"
          model=".given"
          text={nameMessages.firstName}
          helpText={nameMessages.firstNameHelptext}
          messages={{ requiredGivenName: required }}
        />
        <CompositeMember
          {...member}
          type="string"
          model=".family"
          text={nameMessages.lastName}
          helpText={nameMessages.lastNameHelptext}
          messages={{ requiredFamilyName: required }}
        />
        <CompositeMember {...member} type="string" model=".middle" text={nameMessages.middleName} />
      </Fieldset>
    </InputParts>
  );
}
