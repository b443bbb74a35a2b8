/*
 * Turns a task type or a questionnaire family into the name of an icon, each through its own
 * lookup table. The fallbacks differ: an unknown or missing type gives 'default', while an unknown
 * or missing family gives 'generic'. The `taskIconKey` getter of TaskWrapper decides which table
 * applies and consults the second one just for tasks of type `eras-tracker`.
 */
import { TrackerQnrFamily } from './taskReferences';

const iconKeys: Partial<Record<string, string>> = {
  'upload-media': 'generic',
  'upload-file': 'generic',
  'complete-questionnaire': 'generic',
  'associate-user': 'generic',
  'update-profile': 'generic',
  'eras-tracker': 'generic',
  'online-consent': 'onlineConsent',
  'appointment-update': 'calendar',
  'eras-appointment': 'calendar',
  'schedule-milestone': 'calendar',
  'eras-checklist': 'checklist',
  overview: 'mentalHealth',
  'eras-read-edu': 'resource',
  'read-educational-material': 'resource',
  'eras-questionnaire': 'survey',
  'eras-reminder': 'tips',
  'eras-instruction': 'message',
  'invite-to-mobile': 'message',
};

export function getTaskIconKeyByType(type: string | undefined): string {
  return iconKeys[type ?? ''] ?? 'default';
}

const trackerIconKeys: Partial<Record<string, string>> = {
  [TrackerQnrFamily.painTrackerQnrFamily]: 'pain',
  [TrackerQnrFamily.photoTrackerQnrFamily]: 'photos',
  [TrackerQnrFamily.woundReportQnrFamily]: 'wound',
};

export function getTrackerIconKey(questionnaireFamily: string | undefined): string {
  // The discharge and baby movement families have no entry of their own, so they end up with
  // 'generic' too.
  return trackerIconKeys[questionnaireFamily ?? ''] ?? 'generic';
}
