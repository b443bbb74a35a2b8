/*
 * Lists the types of tasks as coded concepts and derives from them the selections and predicates
 * that other code uses. The derived lists are computed once, when the module loads, and they share
 * their concept objects with `TaskTypes`. Whether a type belongs to the ERAS list depends on the
 * name of its key, so renaming a key can move a type from one list to the other.
 */
import { ascending } from './ascending';
import { type Concept, concept } from './concept';

// Three codes have two keys each, such as `milestone` and `erasMilestone`. A task with such a code
// matches both keys.
export const TaskTypes = {
  appointmentReminder: concept('appointment-reminder', 'Appointment Reminder'),
  appointmentUpdate: concept('appointment-update', 'Appointment Update'),
  associateUser: concept('associate-user', 'Complete Registration'),
  cancelPlanDefinition: concept('cancel-plan-definition', 'Cancel Plan Definition'),
  completeQuestionnaire: concept('complete-questionnaire', 'Complete Questionnaire'),
  erasMilestone: concept('milestone', 'Milestone'),
  erasPhase: concept('phase', 'Phase'),
  erasAppointment: concept('eras-appointment', 'Appointment'),
  erasChecklist: concept('eras-checklist', 'Checklist'),
  erasInstruction: concept('eras-instruction', 'Instruction'),
  erasReadEducationMaterial: concept('eras-read-edu', 'Read Education Material'),
  erasReminder: concept('eras-reminder', 'Reminder'),
  erasScheduleMilestone: concept('schedule-milestone', 'Schedule Milestone'),
  erasQuestionnaire: concept('eras-questionnaire', 'Questionnaire'),
  erasTracker: concept('eras-tracker', 'Tracker (ERAS)'),
  erasReview: concept('eras-review', 'Review'),
  invitePractitioner: concept('invite-practitioner', 'Invite Practitioner'),
  inviteToMobile: concept('invite-to-mobile', 'Invite to Mobile App'),
  linkPlanDefinition: concept('link-plan-definition', 'Link Plan Definition'),
  mergePlanDefinition: concept('merge-plan-definition', 'Merge Plan Definition'),
  milestone: concept('milestone', 'Milestone'),
  onlineConsent: concept('online-consent', 'Online Consent'),
  overview: concept('overview', 'Overview'),
  phase: concept('phase', 'Phase'),
  randomize: concept('randomize', 'Randomize'),
  redirect: concept('redirect', 'Redirect'),
  referOrganization: concept('refer-organization', 'Refer A Clinic'),
  reviewQuestionnaire: concept('review-questionnaire', 'Review Questionnaire'),
  readEducationalMaterial: concept('read-educational-material', 'Read Educational Material'),
  reviewMedia: concept('review-media', 'Review Media'),
  reviewPatient: concept('review-patient', 'Review Patient'),
  scheduleMilestone: concept('schedule-milestone', 'Schedule Milestone'),
  setupOrganization: concept('setup-organization', 'Setup Organization'),
  drimTriage: concept('drim-triage', 'Review DRIM Flags'),
  staffConsent: concept('staff-consent', 'Staff Consent'),
  tutorial: concept('tutorial', 'Tutorial'),
  tracker: concept('tracker', 'Tracker'),
  uploadFile: concept('upload-file', 'Upload File'),
  uploadMedia: concept('upload-media', 'Upload Media'),
  updateProfile: concept('update-profile', 'update-profile', 'Update Profile'),
  viewCovidTest: concept('view-covid-test', 'view-covid-test', 'View Covid Test'),
};

/**
 * Sorts in place. That is harmless here because both callers pass an array they have just built.
 */
const inOrderOfText = (types: Concept[]) => types.sort((a, b) => ascending(a.text, b.text));

/**
 * Looks at the key and not at the code, because `erasMilestone`, for example, has the code
 * `milestone`, which lacks the prefix.
 */
const isErasKey = (key: string) => key.startsWith('eras');

/**
 * Four types without the prefix are added by hand, among them `updateProfile`. These also remain
 * in `QuestionnaireTaskTypes`, so the two lists overlap. `erasPhase` is left out, though its code
 * is still in the other list through the key `phase`.
 */
export const ErasTaskTypes = inOrderOfText([
  ...Object.entries(TaskTypes)
    .filter(([key]) => isErasKey(key) && key !== 'erasPhase')
    .map(([, type]) => type),
  TaskTypes.overview,
  TaskTypes.cancelPlanDefinition,
  TaskTypes.mergePlanDefinition,
  TaskTypes.updateProfile,
]);

/**
 * Contains each type whose key lacks the prefix, so it also holds `tutorial` or `uploadFile`. Use
 * `isQuestionnaireTask` to find out whether a task is a questionnaire.
 */
export const QuestionnaireTaskTypes = inOrderOfText(
  Object.entries(TaskTypes)
    .filter(([key]) => !isErasKey(key))
    .map(([, type]) => type),
);

// Participants get reminder e-mails for tasks of these types.
export const defaultEmailTaskTypes = [
  TaskTypes.associateUser,
  TaskTypes.updateProfile,
  TaskTypes.completeQuestionnaire,
  TaskTypes.onlineConsent,
  TaskTypes.inviteToMobile,
  TaskTypes.readEducationalMaterial,
  TaskTypes.uploadMedia,
  TaskTypes.uploadFile,
  TaskTypes.appointmentUpdate,
];

/**
 * These are kinds of milestones, not types of tasks: none of their codes occurs in `TaskTypes`.
 */
export const MilestoneTypes = {
  appointment: concept('appointment', 'Appointment'),
  expectedDeliveryDate: concept('expected-dd', 'Expected Delivery Date'),
  actualDeliveryDate: concept('actual-dd', 'Actual Delivery Date'),
};

/**
 * Reads the first coding of each concept and ignores further ones.
 */
const codesOf = (types: Concept[]) => types.map(({ coding: [{ code }] }) => code);

/**
 * The types `erasQuestionnaire` and `reviewQuestionnaire` are not included, so
 * `isQuestionnaireTask` returns false for them despite their names.
 */
const answeredTypes = codesOf([
  TaskTypes.completeQuestionnaire,
  TaskTypes.updateProfile,
  TaskTypes.onlineConsent,
  TaskTypes.erasTracker,
  TaskTypes.tracker,
]);

export function isQuestionnaireTask(type: string | undefined): boolean {
  // The check for undefined lets a caller pass the type of a task without a code, which gives
  // false.
  return type !== undefined && answeredTypes.includes(type);
}

/**
 * Also true for tasks made with `erasMilestone`, since both keys share this code. A
 * `schedule-milestone` task does not match, because the whole code is compared.
 */
export function isMilestoneTask(type: string | undefined): boolean {
  return type === TaskTypes.milestone.coding[0].code;
}
