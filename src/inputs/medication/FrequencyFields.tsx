import { useState } from 'react';
import { type IntlShape, useIntl } from 'react-intl';
import { useFieldValue } from '@/core/forms';
import type { RawTiming } from '@/fhir';
import { subvalidator, typeValidators } from '@/questionnaire/validators';
import { formatMessageOrString } from '@/ui';
import { LabelledMemberInput } from '../questions/LabelledMemberInput';
import { textOfConcept } from '../resources/resourceFields';
import { type DosageValue, frequencyCodes, STORED_FREQUENCY } from './medicationDosageConverter';
import {
  frequencyMessages,
  medicationStatementFormMessages,
} from './medicationStatementFormMessages';

const countUnits = {
  nTimesDaily: { code: 'daily', display: frequencyMessages.timesDaily },
  oncePerNHours: { code: 'hours', display: frequencyMessages.hours },
};

const countValidators = {
  // Requires only the number of a count such as "3 daily", because a count that was loaded from a
  // stored medication has no unit.
  required: subvalidator(typeValidators.required, ['value']),
  stepMismatch: subvalidator(
    (count: unknown) => typeValidators.checkPositiveInteger(count ?? undefined),
    ['value'],
  ),
};

const describedUnits: readonly unknown[] = ['min', 'h', 'd', 'wk', 'mo', 'a'];

function describeTiming(intl: IntlShape, { code, repeat }: RawTiming): string {
  const { frequency = 1, period, periodUnit: unit } = repeat ?? {};
  return period && describedUnits.includes(unit)
    ? formatMessageOrString(intl, {
        ...frequencyMessages.repeat,
        values: { frequency, period, unit },
      })
    : (textOfConcept(code) ?? intl.formatMessage(frequencyMessages.asRecorded));
}

/**
 * Asks how often a medication is taken. "N times daily" and "once every N hours" also ask for the
 * number.
 */
export function FrequencyFields({ showValidation }: { showValidation: boolean }) {
  const intl = useIntl();
  const frequency = useFieldValue<DosageValue['frequency']>('.frequency');
  // Kept in state, so that the stored frequency remains an option after the user has chosen
  // another.
  const [storedTiming] = useState(frequency?.original);
  const options = [
    ...(storedTiming
      ? [
          {
            code: STORED_FREQUENCY,
            display: describeTiming(intl, storedTiming),
            original: storedTiming,
          },
        ]
      : []),
    ...frequencyCodes.map((code) => ({
      code,
      display: intl.formatMessage(frequencyMessages[code]),
    })),
  ];
  const code = frequency?.value;
  const field = { showValidation, vertical: true, required: true };

  return (
    <>
      <LabelledMemberInput
        {...field}
        type="choice"
        model=".frequency"
        text={medicationStatementFormMessages.medicationFrequency}
        options={options}
      />
      {(code === 'nTimesDaily' || code === 'oncePerNHours') && (
        <LabelledMemberInput
          {...field}
          compact
          type="unit"
          model=".frequencyUnit"
          questionText={intl.formatMessage(frequencyMessages[code])}
          unit={{
            code: countUnits[code].code,
            display: intl.formatMessage(countUnits[code].display),
          }}
          validators={countValidators}
        />
      )}
    </>
  );
}
