/*
 * Builds the tracking actions that `HelpMenu` dispatches when the menu is opened or an item is
 * chosen.
 */
import { buildTrackMeta } from '@/core/analytics';

/**
 * Returns an action creator, so `buildTrackMeta` runs for each action and not once at load.
 */
const tracking = (name: string, event: string) => () => ({
  type: `app/containers/QuestionnaireResponse/${name}`,
  meta: buildTrackMeta(event),
});

export const trackPatientOpenedHelp = tracking(
  'TRACK_PATIENT_OPENED_HELP',
  'Patient Opened Help Menu',
);
export const trackPatientClickedTutorial = tracking(
  'TRACK_PATIENT_CLICKED_TUTORIAL',
  'Patient Clicked Tutorial',
);
export const trackPatientClickedSupport = tracking(
  'TRACK_PATIENT_CLICKED_SUPPORT',
  'Patient Clicked Support',
);
export const trackPatientClickedPrivacy = tracking(
  'TRACK_PATIENT_CLICKED_PRIVACY',
  'Patient Clicked Privacy',
);
