/*
 * Texts for the two fields of a blood pressure: a label, an example and a range error for both
 * pressures. react-intl looks up translations by `id`, so a changed id falls back to the default
 * text. The tests find the fields and errors by these defaults.
 */
import { defineMessages } from 'react-intl';

export const bloodPressureMessages = defineMessages({
  topPressure: {
    id: 'app.components.FormInputs.quantity.bloodpressure.topPressure',
    defaultMessage: 'Top Pressure (systolic)',
  },
  topPressurePlaceholder: {
    id: 'app.components.FormInputs.quantity.bloodpressure.topPressurePlaceholder',
    defaultMessage: 'e.g. 120',
  },
  outOfRangeSystolic: {
    id: 'app.components.FormInputs.quantity.bloodpressure.outOfRangeSystolic',
    defaultMessage: 'Systolic pressure is out of range',
  },
  bottomPressure: {
    id: 'app.components.FormInputs.quantity.bloodpressure.bottomPressure',
    defaultMessage: 'Bottom Pressure (diastolic)',
  },
  bottomPressurePlaceholder: {
    id: 'app.components.FormInputs.quantity.bloodpressure.bottomPressurePlaceholder',
    defaultMessage: 'e.g. 80',
  },
  outOfRangeDiastolic: {
    id: 'app.components.FormInputs.quantity.bloodpressure.outOfRangeDiastolic',
    defaultMessage: 'Diastolic pressure is out of range',
  },
});
