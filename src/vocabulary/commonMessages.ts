import { defineMessages } from 'react-intl';

/** Texts that many screens share. */
export const commonMessages = defineMessages({
  appName: { id: 'omv.common.appName', defaultMessage: 'Velmora COVID-19' },
  appNameEnFr: {
    id: 'omv.common.appNameEnFr',
    defaultMessage: 'Velmora COVID-19 / COVID-19 Velmora',
  },
  evAppName: { id: 'omv.common.evAppName', defaultMessage: 'EV COVID-19 Support' },
  evAppIcon: { id: 'omv.common.evAppIcon', defaultMessage: 'Icon of the EV COVID-19 Support app' },
  companyName: { id: 'omv.common.companyName', defaultMessage: 'Solvane Health' },
  poweredBy: { id: 'omv.common.poweredBy', defaultMessage: 'Powered by Solvane Health' },
  healthVelmora: { id: 'omv.common.healthVelmora', defaultMessage: 'Health Velmora' },

  menu: { id: 'omv.common.menu', defaultMessage: 'Menu' },
  settings: { id: 'omv.common.settings', defaultMessage: 'Settings' },
  start: { id: 'omv.common.start', defaultMessage: 'Start' },
  continue: { id: 'omv.common.continue', defaultMessage: 'Continue' },
  back: { id: 'omv.common.back', defaultMessage: 'Back' },
  close: { id: 'omv.common.close', defaultMessage: 'Close' },
  save: { id: 'omv.common.save', defaultMessage: 'Save' },
  add: { id: 'omv.common.add', defaultMessage: 'Add' },
  submit: { id: 'omv.common.submit', defaultMessage: 'Submit' },
  confirm: { id: 'omv.common.confirm', defaultMessage: 'Confirm' },
  cancelButton: { id: 'omv.common.cancelButton', defaultMessage: 'Cancel' },
  skipButton: { id: 'omv.common.skipButton', defaultMessage: 'Skip' },
  noThanks: { id: 'omv.common.noThanks', defaultMessage: 'No Thanks' },
  dismiss: { id: 'omv.common.dismiss', defaultMessage: 'Dismiss' },
  shareButton: { id: 'app.common.shareButton', defaultMessage: 'Share' },

  modal: { id: 'omv.common.modal', defaultMessage: 'Modal' },
  slide: { id: 'omv.common.slide', defaultMessage: 'Slide' },
  none: { id: 'omv.common.none', defaultMessage: 'None' },
  required: { id: 'omv.common.required', defaultMessage: 'Required' },
  requiredVerbose: {
    id: 'omv.common.requiredVerbose',
    defaultMessage: 'This field is required',
  },
  selectAnoption: { id: 'omv.common.selectAnoption', defaultMessage: 'Select an option' },

  rudir19Caps: { id: 'omv.common.rudir19Caps', defaultMessage: 'COVID-19' },
  supportCaps: { id: 'omv.common.supportCaps', defaultMessage: 'SUPPORT' },
  symptomTracker: { id: 'omv.common.symptomTracker', defaultMessage: 'Symptom Tracker' },
  symptomTrackerReminderTitle: {
    id: 'omv.common.symptomTrackerReminderTitle',
    defaultMessage: 'Help your community',
  },
  symptomTrackerReminderBody: {
    id: 'omv.common.symptomTrackerReminderBody',
    defaultMessage: "It's time to report your symptoms today, even if you are healthy!",
  },

  formattedDateTime: { id: 'omv.common.formattedDateTime', defaultMessage: '{date} ({time})' },
  timePickerPlaceholderWithFormat: {
    id: 'omv.common.timePickerPlaceholderWithFormat',
    defaultMessage: 'Set a time (hh:mm A)',
  },
  timePickerInvalidLabel: {
    id: 'omv.common.timePickerInvalidLabel',
    defaultMessage: 'Invalid Time Format',
  },
});
