/*
 * Offers a fixed table of coded concepts for how often or when in the day something is due, built
 * once on load and shared by its users, along with the URL of a related extension.
 */
import { MODEL_URL_BASE } from '../base/urls';
import { concept } from './concept';

/**
 * Each key repeats the code given as the first argument, so a lookup by code works only while the
 * two stay the same.
 */
export const timingCodes = {
  qd: concept('qd', 'daily', 'Daily'),
  bid: concept('bid', 'Twice daily'),
  tid: concept('tid', 'Three times daily'),
  qid: concept('qid', 'Four times daily'),
  am: concept('am', 'Every morning'),
  pm: concept('pm', 'Every afternoon'),
  qod: concept('qod', 'Every Other Day'),
  q1h: concept('q1h', 'hourly'),
  q2h: concept('q2h', 'Every 2 hours'),
  q3h: concept('q3h', 'Every 3 hours'),
  q4h: concept('q4h', 'Every 4 hours'),
  q6h: concept('q6h', 'Every 6 Hours'),
  q8h: concept('q8h', 'Every 8 hours'),
  bed: concept('bed', 'At bedtime'),
  wk: concept('wk', 'Weekly'),
  mo: concept('mo', 'Monthly'),
};

// An extension with this URL on a Timing disables the reminder at one time of day.
export const TIMING_DISABLED_REMINDER_TIMES_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/timingDisabledReminderTimesExtUrl`;
