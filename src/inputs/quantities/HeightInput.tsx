/*
 * Takes a height in feet and inches or in centimetres and reports it in centimetres. In the first
 * case two text fields feed one conversion, and the texts are kept as typed beside the result. In
 * the second, the number goes to the answer directly. Switching the unit changes only what is
 * shown, not the answer.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { InputParts } from '../basics/InputParts';
import { SingleLineField } from '../basics/SingleLineField';
import { useTyped } from '../basics/useTyped';
import { centimetersToFeetInches, type Decimal, feetInchesToCentimeters } from './conversions';
import type { MeasuredInputProps } from './measuredInputProps';
import { NumericUnitInput } from './NumericUnitInput';
import { quantityMessages } from './quantityMessages';
import { heightUnits } from './units';
import { WithUnits } from './WithUnits';

/** The answer is stored in centimetres, even when the fields show feet and inches. */
export function HeightInput(props: MeasuredInputProps) {
  const { value: answer, onChange, onBlur, disabled } = props;
  const { formatMessage } = useIntl();
  // Starts with feet and inches on each mount, whatever the answer's unit.
  const [unit, setUnit] = useState<keyof typeof heightUnits>('ftIn');
  // Both texts are kept together, because either one alone does not determine the height.
  const [typed, remember] = useTyped<{ ft: string; inches: string }>(answer?.value);

  // For an answer that is not a number there are no feet, and the feet field then shows the answer
  // itself. Zero feet or inches are shown as an empty field.
  const { ft, inches } = centimetersToFeetInches(answer?.value);
  // Text that is not a number stays in the field, so that the user can correct it.
  const shown = typed ?? { ft: String((ft ?? answer?.value) || ''), inches: String(inches || '') };

  const give = (value: Decimal) => onChange({ value, unit: 'centimeters', code: 'cm' });
  const change = (part: Partial<typeof shown>) => {
    // Starts from the texts on display, so that the field not being edited keeps its content. With
    // 5 and 10 shown, changing the feet to 6 gives 6 ft 10 in, about 208 cm.
    const next = { ...shown, ...part };
    const centimeters = feetInchesToCentimeters(next.ft, next.inches);
    remember(next, centimeters);
    give(centimeters);
  };

  // The name is both the accessible name and the placeholder, since these fields have no visible
  // label of their own here.
  const nameOf = (message: { id: string }) => {
    const name = formatMessage(message);
    return {
      questionText: name,
      placeholder: name,
      disabled,
      onBlur,
      inputMode: 'decimal',
    } as const;
  };

  // In centimetres, an answer of 0 is passed on as null. Only feet and inches need the wide
  // layout, for their two fields.
  return (
    <InputParts {...props}>
      <WithUnits
        {...props}
        units={heightUnits}
        unit={unit}
        onUnitChange={setUnit}
        messages={{
          height: quantityMessages.invalidHeight,
          number: quantityMessages.invalidHeight,
        }}
        isWide={unit === 'ftIn'}
      >
        {unit === 'cm' ? (
          <NumericUnitInput
            {...nameOf(heightUnits.cm.unit.message)}
            value={answer?.value || null}
            onChange={give}
          />
        ) : (
          <>
            <SingleLineField
              {...nameOf(quantityMessages.feet)}
              value={shown.ft}
              onChange={(ft) => change({ ft })}
            />
            <SingleLineField
              {...nameOf(quantityMessages.inches)}
              value={shown.inches}
              onChange={(inches) => change({ inches })}
            />
          </>
        )}
      </WithUnits>
    </InputParts>
  );
}
