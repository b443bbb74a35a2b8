/*
 * Edits a period as two date-and-time members, `start` and `end`, inside one fieldset of the form.
 * The start is read back from the form to work out a default end, which is handed to the end's
 * input. Each member gets its own validators, while the error that the end is not after the start
 * belongs to the period as a whole and is shown below both.
 */
import { useMemo } from 'react';
import { defineMessages } from 'react-intl';
import { Fieldset, joinPath, useFieldValue } from '@/core/forms';
import type { DateTimeAnswer } from '@/questionnaire/answers';
import { typeValidators } from '@/questionnaire/validators';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { LabelledMemberInput } from '../questions/LabelledMemberInput';
import { useCompositeField } from '../questions/useCompositeField';
import { useMemberValidators } from '../questions/useMemberValidators';
import { ValidationErrors } from '../ValidationErrors';
import { defaultPeriodEnd } from './defaultPeriodEnd';

const messages = defineMessages({
  start: { id: 'app.components.Forms.slot.start', defaultMessage: 'Start' },
  end: { id: 'app.components.Forms.slot.end', defaultMessage: 'End' },
  endAfterStart: {
    id: 'app.components.Forms.slot.endBeforeStart',
    defaultMessage: 'End must be after start',
  },
});

type Props = InputProps & {
  /** Minutes from the start to the end, until the user changes the end. */
  defaultDuration?: number;
  /** Minutes between the options of the time inputs. */
  interval?: number;
};

export function PeriodInput(props: Props) {
  const { model, defaultDuration, interval, disabled, showValidation, errorsId } = props;
  // `resolvedModel` is taken out because it is the path of the whole period. What remains is
  // shared by both members, which name themselves with the relative models `.start` and `.end`.
  const { resolvedModel, ...member } = useCompositeField(props).member;
  const validatorsOf = useMemberValidators(props, typeValidators.period);
  // Subscribes to the start alone, so a changed start leads to a new default end.
  const start = useFieldValue<DateTimeAnswer>(joinPath(resolvedModel, 'start'));
  // Memoised: `useFollowedDefault` compares by identity.
  const defaultEnd = useMemo(
    () => defaultPeriodEnd(start, defaultDuration),
    [start, defaultDuration],
  );

  // Settings that both halves share. They are spread first, so the model, text, validators and
  // control props of each half take precedence.
  const half = { ...member, type: 'dateTime', compact: true, vertical: true };
  // Without an interval this holds undefined, and `TimeInput` then uses its own default of 15
  // minutes. The end also gets the default value, except when disabled, so that merely viewing a
  // period does not fill in its end.
  const timeProps = { interval };
  return (
    <InputParts {...props}>
      <Fieldset model={model}>
        <LabelledMemberInput
          {...half}
          model=".start"
          text={messages.start}
          validators={validatorsOf('start')}
          controlProps={{ timeProps }}
        />
        <LabelledMemberInput
          {...half}
          model=".end"
          text={messages.end}
          validators={validatorsOf('end')}
          controlProps={{ timeProps, defaultVal: disabled ? undefined : defaultEnd }}
        />
      </Fieldset>
      <ValidationErrors
        id={errorsId}
        model={resolvedModel}
        showValidation={showValidation}
        messages={{ periodEndDate: messages.endAfterStart }}
        noDefaultMessage
      />
    </InputParts>
  );
}
