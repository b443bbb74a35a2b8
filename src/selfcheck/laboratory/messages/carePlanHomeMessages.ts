/*
 * Supplies the text for a patient's care plan home screen as react-intl message descriptors: red,
 * green, expired and missing status labels, advice on returning to work, and prompts about the
 * COVID-19 screening questionnaire. Nothing is translated or chosen here. A component picks a
 * descriptor and passes it to react-intl, which looks up the id in the messages loaded for the
 * current locale and falls back to the default English text when there is no entry. Choosing
 * between the red and green wording is therefore left to the caller.
 */
import { defineMessages } from 'react-intl';

/**
 * Each key equals the last segment of its id, and the rest of the id is a shared prefix. The two
 * fail differently when changed: TypeScript reports a caller using a renamed key, but a changed id
 * merely stops matching existing translations, so users of other locales see the English default.
 * Only submittedScreeningMessage takes a value: the caller must pass `today`, already formatted
 * for display, so "March 3" gives "questionnaire for March 3." Periods such as the 14 symptom-free
 * days are plain words, so changing one means editing this default and every translation stored
 * under that id.
 */
export const carePlanHomeMessages = defineMessages({
  redStatus: { id: 'app.containers.patient.careplan.id.home.redStatus', defaultMessage: 'Red' },
  greenStatus: {
    id: 'app.containers.patient.careplan.id.home.greenStatus',
    defaultMessage: 'Green',
  },
  noStatus: { id: 'app.containers.patient.careplan.id.home.noStatus', defaultMessage: 'No status' },
  expiredStatus: {
    id: 'app.containers.patient.careplan.id.home.expiredStatus',
    defaultMessage: 'Expired',
  },
  greenStatusTrelvoWork: {
    id: 'app.containers.patient.careplan.id.home.greenStatusTrelvoWork',
    defaultMessage:
      'You can return to work when ready. Please follow the precautions outlined by your employer.',
  },
  redStatusTrelvoWork: {
    id: 'app.containers.patient.careplan.id.home.redStatusTrelvoWork',
    defaultMessage:
      'Please self isolate and do not return to work until you have been symptom free for 14 days.',
  },
  greenStatusExplanation: {
    id: 'app.containers.patient.careplan.id.home.greenStatusExplanation',
    defaultMessage:
      'If you are concerned about possible exposure to COVID-19, please discuss with your employer.',
  },
  redStatusExplanation: {
    id: 'app.containers.patient.careplan.id.home.redStatusExplanation',
    defaultMessage: 'If your symptoms worsen, seek help immediately.',
  },
  rudir19RiskScreening: {
    id: 'app.containers.patient.careplan.id.home.rudir19RiskScreening',
    defaultMessage: 'COVID-19 Risk Screening',
  },
  riskScreeningReminder: {
    id: 'app.containers.patient.careplan.id.home.riskScreeningReminder',
    defaultMessage:
      'Please remember to complete this screening questionnaire before your next work day.',
  },
  submittedScreeningMessage: {
    id: 'app.containers.patient.careplan.id.home.submittedScreeningMessage',
    defaultMessage:
      'Thank you for completing your COVID-19 screening questionnaire for {today}. Please remember to complete your health status again on your next working day.',
  },
  updateInfoButtonText: {
    id: 'app.containers.patient.careplan.id.home.updateInfoButtonText',
    defaultMessage: 'Update information',
  },
});
