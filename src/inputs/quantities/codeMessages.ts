import { defineMessages, type MessageDescriptor } from 'react-intl';

/** Labels of the default codes for frequencies, doses and durations. */
export const codeMessages: Partial<Record<string, MessageDescriptor>> = defineMessages({
  perHr: { id: 'app.components.FormInputs.quantity.code.perHr', defaultMessage: 'per hour' },
  perDay: { id: 'app.components.FormInputs.quantity.code.perDay', defaultMessage: 'per day' },
  perWeek: { id: 'app.components.FormInputs.quantity.code.perWeek', defaultMessage: 'per week' },
  perMonth: { id: 'app.components.FormInputs.quantity.code.perMonth', defaultMessage: 'per month' },
  perYear: { id: 'app.components.FormInputs.quantity.code.perYear', defaultMessage: 'per year' },
  mcg: { id: 'app.components.FormInputs.quantity.code.mcg', defaultMessage: 'mcg' },
  mg: { id: 'app.components.FormInputs.quantity.code.mg', defaultMessage: 'mg' },
  grams: { id: 'app.components.FormInputs.quantity.code.grams', defaultMessage: 'grams' },
  mL: { id: 'app.components.FormInputs.quantity.code.mL', defaultMessage: 'mL' },
  units: { id: 'app.components.FormInputs.quantity.code.units', defaultMessage: 'units' },
  mEq: { id: 'app.components.FormInputs.quantity.code.mEq', defaultMessage: 'mEq' },
  puffs: { id: 'app.components.FormInputs.quantity.code.puffs', defaultMessage: 'puffs' },
  nebs: { id: 'app.components.FormInputs.quantity.code.nebs', defaultMessage: 'nebs' },
  suppository: {
    id: 'app.components.FormInputs.quantity.code.suppository',
    defaultMessage: 'suppository',
  },
  cream: { id: 'app.components.FormInputs.quantity.code.cream', defaultMessage: 'cream' },
  sprays: { id: 'app.components.FormInputs.quantity.code.sprays', defaultMessage: 'sprays' },
  patch: { id: 'app.components.FormInputs.quantity.code.patch', defaultMessage: 'patch' },
  teaspoon: { id: 'app.components.FormInputs.quantity.code.teaspoon', defaultMessage: 'teaspoon' },
  drops: { id: 'app.components.FormInputs.quantity.code.drops', defaultMessage: 'drops' },
  seconds: { id: 'app.components.FormInputs.quantity.code.seconds', defaultMessage: 'seconds' },
  minutes: { id: 'app.components.FormInputs.quantity.code.minutes', defaultMessage: 'minutes' },
  hours: { id: 'app.components.FormInputs.quantity.code.hours', defaultMessage: 'hours' },
  days: { id: 'app.components.FormInputs.quantity.code.days', defaultMessage: 'days' },
  weeks: { id: 'app.components.FormInputs.quantity.code.weeks', defaultMessage: 'weeks' },
  months: { id: 'app.components.FormInputs.quantity.code.months', defaultMessage: 'months' },
  years: { id: 'app.components.FormInputs.quantity.code.years', defaultMessage: 'years' },
});
