/*
 * Asks for the region and number of a health card and keeps them as `code` and `value` of one
 * answer. The region list has an extra option for having no card. Choosing it goes through
 * `changeRegion`, which removes the number, and the number field disappears. When the question is
 * read-only, `MaskedNumber` replaces both fields.
 */
import { useId } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { Fieldset, formActions, joinPath, useFormScope } from '@/core/forms';
import { Identifier } from '@/fhir';
import type { HealthCardAnswer } from '@/questionnaire/answers';
import { provinceOptionsWithNone } from '@/ui';
import { formInputErrorMessages } from '../basics/formInputErrorMessages';
import { InputParts } from '../basics/InputParts';
import { TextInput } from '../basics/TextInput';
import type { InputProps } from '../inputProps';
import { CompositeMember } from '../questions/CompositeMember';
import { useCompositeField } from '../questions/useCompositeField';
import { ValidationErrors } from '../ValidationErrors';
import { formInputMessages as messages } from './formInputMessages';

const { required } = formInputErrorMessages;
/**
 * Shared by the editable field and the read-only view, so both word the same errors alike.
 */
const numberMessages = { requiredValue: required, phn: messages.invalidHealthCard };
const noCard = Identifier.otherPhnOptions.none.code;

/** Asks for the region and number of a health card. The user may also choose that they have none. */
export function HealthCardNumberInput(props: InputProps) {
  const { model, readOnly } = props;
  const { formatMessage } = useIntl();
  const { store } = useFormScope();
  const { value: card, member } = useCompositeField<HealthCardAnswer | null>(props);
  // Before a region is chosen this is true, so the number field is visible from the start and can
  // be filled in first.
  const hasCard = card?.code !== noCard;

  const changeRegion = (code: unknown) => {
    // The number field is about to disappear, and a number left behind would stay in the answer
    // unseen. A change from one region to another keeps the number. After "none", the user has to
    // enter it again.
    if (code === noCard) {
      store.dispatch(formActions.change(joinPath(member.resolvedModel, 'value'), undefined));
    }
    member.onChange();
  };

  // This return must stay below the hooks, since React needs the same hooks in the same order even
  // if `readOnly` changes between renders.
  if (readOnly) return <MaskedNumber {...props} number={card?.value} />;
  return (
    <InputParts {...props}>
      <Fieldset model={model}>
        <CompositeMember
          {...member}
          type="choice"
          model=".code"
          text={hasCard ? messages.provinceTerritory : undefined}
          questionText={formatMessage(messages.provinceTerritory)}
          options={provinceOptionsWithNone.map(({ code, message }) => ({
            code,
            display: formatMessage(message),
          }))}
          selectOnlyValue
          // Choosing a region makes the number required, so an optional question lets the user
          // clear the region.
          controlProps={{ clearable: !(props.required || props.question?.required) }}
          onChange={changeRegion}
          messages={{ requiredCode: required }}
        />
        {hasCard && (
          <CompositeMember
            {...member}
            type="string"
            model=".value"
            text={messages.healthCardNumber}
            messages={numberMessages}
          />
        )}
      </Fieldset>
    </InputParts>
  );
}

/**
 * `number` is taken out of the props, so `InputParts` does not receive the unmasked value. The
 * field shows `'9123456702'` as `'912*******'`, and errors of the stored answer still appear below
 * it.
 */
function MaskedNumber({ number, ...props }: InputProps & { number?: string | null }) {
  const id = useId();
  return (
    <InputParts {...props}>
      <label htmlFor={id}>
        <FormattedMessage {...messages.healthCardNumber} />
      </label>
      <TextInput id={id} value={Identifier.maskPhn(number)} onChange={() => {}} disabled />
      <ValidationErrors
        model={props.model}
        showValidation={props.showValidation}
        messages={numberMessages}
        noDefaultMessage
      />
    </InputParts>
  );
}
