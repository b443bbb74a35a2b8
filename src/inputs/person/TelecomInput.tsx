/*
 * Renders an e-mail address and two phone numbers as parts of one composite answer. The question's
 * config can remove or lock the e-mail field, while both phone fields are always rendered.
 */
import { Fieldset } from '@/core/forms';
import { appCommonMessages } from '@/ui';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { CompositeMember } from '../questions/CompositeMember';
import { useCompositeField } from '../questions/useCompositeField';
import { telecomInputMessages as messages } from './telecomInputMessages';

const { required } = appCommonMessages;

/** An e-mail address and two phone numbers. */
export function TelecomInput(props: InputProps) {
  // `telecom-omit-email` removes the e-mail field and therefore wins over `telecom-disable-email`,
  // which keeps it visible but locked. Of `validators`, only `requiredEmail` is read here, to
  // decide on the required mark.
  const { model, config, validators, disabled } = props;
  // The message keys differ between the two phones: `phoneValid` for the first,
  // `alternatePhoneValid` for the second. The second has no messages for a missing number or type.
  const { member } = useCompositeField(props);
  return (
    <InputParts {...props}>
      <Fieldset model={model}>
        {!config?.['telecom-omit-email'] && (
          <CompositeMember
            {...member}
            type="email"
            model=".email"
            text={messages.email}
            showRequiredMark={Boolean(validators?.requiredEmail)}
            disabled={disabled || Boolean(config?.['telecom-disable-email'])}
            messages={{ requiredEmail: required, emailValid: messages.invalidEmail }}
          />
        )}
        <CompositeMember
          {...member}
          type="phone"
          model=".phone"
          text={messages.phoneNumber}
          messages={{
            requiredPhone: required,
            requiredPhoneType: messages.requiredTypeOfPhoneNumber,
            phoneValid: messages.invalidPhoneNumber,
          }}
        />
        <CompositeMember
          {...member}
          type="phone"
          model=".alternatePhone"
          text={messages.alternatePhoneNumber}
          messages={{ alternatePhoneValid: messages.invalidPhoneNumber }}
        />
      </Fieldset>
    </InputParts>
  );
}
