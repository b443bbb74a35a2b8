/*
 * Takes a temperature in Celsius or Fahrenheit and reports the number together with its unit.
 * Unlike a height, the answer itself is converted when the user switches the unit.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { useLocalStorage } from '@/core/storage';
import { CELSIUS_CODE, FAHRENHEIT_CODE } from '@/questionnaire/validators';
import { leaveOnEnter } from '../basics/leaveOnEnter';
import { celsiusToFahrenheit, type Decimal, fahrenheitToCelsius } from './conversions';
import type { MeasuredInputProps } from './measuredInputProps';
import { NumericUnitInput } from './NumericUnitInput';
import { quantityMessages } from './quantityMessages';
import { temperatureUnits } from './units';
import { WithUnits } from './WithUnits';

type Code = keyof typeof temperatureUnits;

/**
 * The answer is stored in the unit that the user chose. The device remembers this unit for the next
 * temperature question.
 */
export function TemperatureInput({ value: answer, onChange, ...props }: MeasuredInputProps) {
  const { formatMessage } = useIntl();
  const [preferred, setPreferred] = useLocalStorage<string>('temperatureUnit', CELSIUS_CODE);
  const [isConverted, setIsConverted] = useState(false);
  // The unit of an existing answer wins over the remembered one. Any code other than Fahrenheit
  // counts as Celsius.
  const unit: Code = (answer?.code || preferred) === FAHRENHEIT_CODE ? 'F' : 'C';

  const give = (value: Decimal, code: Code) =>
    onChange({ value, unit: temperatureUnits[code].unit.value, code });

  const changeUnit = (code: Code) => {
    // Assumes that the current answer is in the other unit: choosing F turns 37 into 98.6.
    const convert = code === 'F' ? celsiusToFahrenheit : fahrenheitToCelsius;
    give(convert(answer?.value), code);
    setPreferred(code);
    // A converted number may need more decimals, so three are allowed from now on instead of two.
    setIsConverted(true);
  };

  // The key remounts the field when the unit changes, which drops the typed text in favour of the
  // converted number. Without grouping, 37,5 is read as 37.5.
  return (
    <WithUnits
      {...props}
      units={temperatureUnits}
      unit={unit}
      onUnitChange={changeUnit}
      messages={{ temperature: quantityMessages.invalidTemperature }}
    >
      <NumericUnitInput
        {...props}
        key={unit}
        placeholder={formatMessage(temperatureUnits[unit].unit.message)}
        groupsThousands={false}
        digits={isConverted ? 3 : 2}
        value={answer?.value}
        onChange={(value) => give(value, unit)}
        onKeyDown={nativeBridge.isNative ? leaveOnEnter : undefined}
      />
    </WithUnits>
  );
}
