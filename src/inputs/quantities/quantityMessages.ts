/*
 * Texts for the height, weight, temperature and coded quantity inputs. In `units.ts` the messages
 * ending in `Code` label the options of the unit select, and those ending in `Unit` are
 * placeholders of the number field. The messages from `value` on name the two halves of a coded
 * quantity, a number and its code, and `requiredPart` reports a half that is missing.
 */
import { defineMessages } from 'react-intl';

/**
 * An id need not match its key: `feet` has an id ending in `placeholderFeet`, and `codedUnit` one
 * ending in `coded.unit`. Renaming a key therefore leaves the translations alone, while changing
 * an id loses them. The names of the parts are in lower case because they are also put into
 * `requiredPart`, as in "Required number of times". A translation of that message has to keep
 * `{part}`. The descriptions tell translators where a short word appears.
 */
export const quantityMessages = defineMessages({
  unit: {
    id: 'app.components.FormInputs.quantity.unit',
    defaultMessage: 'Unit',
    description: 'Names the list of units beside a number',
  },
  ftInCode: { id: 'app.components.FormInputs.quantity.height.ftInCode', defaultMessage: 'ft/in' },
  ftInUnit: {
    id: 'app.components.FormInputs.quantity.height.ftInUnit',
    defaultMessage: 'feet/inches',
  },
  cmCode: { id: 'app.components.FormInputs.quantity.height.cmCode', defaultMessage: 'cm' },
  cmUnit: { id: 'app.components.FormInputs.quantity.height.cmUnit', defaultMessage: 'centimeters' },
  feet: {
    id: 'app.components.FormInputs.quantity.height.placeholderFeet',
    defaultMessage: 'feet',
  },
  inches: {
    id: 'app.components.FormInputs.quantity.height.placeholderInches',
    defaultMessage: 'inches',
  },
  invalidHeight: {
    id: 'app.components.FormInputs.quantity.height.invalidHeight',
    defaultMessage: 'Invalid height',
  },
  kgCode: { id: 'app.components.FormInputs.quantity.weight.kg', defaultMessage: 'kg' },
  kgUnit: { id: 'app.components.FormInputs.quantity.weight.kgUnit', defaultMessage: 'kilograms' },
  lbsCode: { id: 'app.components.FormInputs.quantity.weight.lbs', defaultMessage: 'lbs' },
  lbsUnit: { id: 'app.components.FormInputs.quantity.weight.lbsUnit', defaultMessage: 'pounds' },
  invalidWeight: {
    id: 'app.components.FormInputs.quantity.weight.invalidWeight',
    defaultMessage: 'Invalid weight',
  },
  celsiusCode: { id: 'app.components.FormInputs.quantity.temperature.C', defaultMessage: '°C' },
  celsiusUnit: {
    id: 'app.components.FormInputs.quantity.temperature.CUnit',
    defaultMessage: 'celsius',
  },
  fahrenheitCode: { id: 'app.components.FormInputs.quantity.temperature.F', defaultMessage: '°F' },
  fahrenheitUnit: {
    id: 'app.components.FormInputs.quantity.temperature.FUnit',
    defaultMessage: 'fahrenheit',
  },
  invalidTemperature: {
    id: 'app.components.FormInputs.quantity.temperature.invalidTemperature',
    defaultMessage: 'Invalid temperature',
  },
  value: {
    id: 'app.components.FormInputs.quantity.coded.value',
    defaultMessage: 'value',
    description: 'Names the number before a unit',
  },
  numberOfTimes: {
    id: 'app.components.FormInputs.quantity.coded.numberOfTimes',
    defaultMessage: 'number of times',
    description: 'Names the number before a frequency such as “per day”',
  },
  frequency: {
    id: 'app.components.FormInputs.quantity.coded.frequency',
    defaultMessage: 'frequency',
  },
  duration: { id: 'app.components.FormInputs.quantity.coded.duration', defaultMessage: 'duration' },
  codedUnit: { id: 'app.components.FormInputs.quantity.coded.unit', defaultMessage: 'unit' },
  requiredPart: {
    id: 'app.components.FormInputs.quantity.coded.required',
    defaultMessage: 'Required {part}',
    description: 'The part is a value, a number of times, a frequency, a duration or a unit',
  },
});
