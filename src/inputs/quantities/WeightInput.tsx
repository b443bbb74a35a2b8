/*
 * Shows a stored weight in the unit picked in the select and turns what is typed back into
 * kilograms. `WithUnits` reports a new unit, and that unit then picks the conversions, the
 * placeholder and the field's key; the answer stays as it is.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { kilogramsToPounds, poundsToKilograms } from './conversions';
import type { MeasuredInputProps } from './measuredInputProps';
import { NumericUnitInput } from './NumericUnitInput';
import { quantityMessages } from './quantityMessages';
import { weightUnits } from './units';
import { WithUnits } from './WithUnits';

/**
 * Kilograms need no conversion, so the field gets neither function. In pounds, a stored 70 becomes
 * 154.3234.
 */
const conversions = {
  lbs: { toShown: kilogramsToPounds, toStored: poundsToKilograms },
  kg: {},
};

/** The answer is stored in kilograms, even when the field shows pounds. */
export function WeightInput({ value: answer, onChange, ...props }: MeasuredInputProps) {
  const { formatMessage } = useIntl();
  const [unit, setUnit] = useState<keyof typeof weightUnits>('lbs');
  return (
    <WithUnits
      {...props}
      units={weightUnits}
      unit={unit}
      onUnitChange={setUnit}
      messages={{ weight: quantityMessages.invalidWeight }}
    >
      <NumericUnitInput
        {...props}
        {...conversions[unit]}
        key={unit}
        placeholder={formatMessage(weightUnits[unit].unit.message)}
        value={answer?.value}
        onChange={(value) => onChange({ value, unit: 'kilograms', code: 'kg' })}
      />
    </WithUnits>
  );
}
