/*
 * Lists the codes used in plan definitions, each with a display text, for plan types, related
 * artifacts, milestones, communities and target apps. The entries are plain data, except for
 * PlanElements, which are built by `concept`. Where `as const` is used, the codes keep their
 * literal types, so unions can be derived from them.
 */
import { concept } from '../tasks/concept';

/**
 * The codes follow no single pattern, so take them from here instead of composing them.
 * isTrelvoCarePlan compares the category of a care plan with the trelvo code.
 */
export const PlanTypes = {
  generic: { code: 'com.pellmar.codes.generic.plandefinition', display: 'Generic' },
  appointment: {
    code: 'com.pellmar.codes.plandefinition.types.appointment',
    display: 'Appointment',
  },
  trelvo: { code: 'com.pellmar.codes.plandefinition.types.trelvo', display: 'Trelvo ...' },
  eras: { code: 'com.pellmar.codes.ERAS', display: 'ERAS' },
  questionnaire: { code: 'questionnaire_careplan', display: 'Questionnaire' },
  module: { code: 'com.pellmar.codes.plandefinition.types.module', display: 'Module' },
} as const;

export const RelatedArtifactTypes = {
  predecessor: { code: 'predecessor', display: 'Predecessor' },
  successor: { code: 'successor', display: 'Successor' },
  composedOf: { code: 'composed-of', display: 'Composed Of' },
} as const;

export const PlanElements = {
  milestone: concept('milestone', 'Milestone'),
  phase: concept('phase', 'Phase'),
};

/**
 * Grouped by kind of plan; 'eras' is the only group.
 */
export const Milestones = {
  eras: [
    { code: 'plan-assigned', display: 'Plan Assigned' },
    { code: 'schedule-surgery-date', display: 'Enter Surgery Date' },
    { code: 'surgery-date', display: 'Surgery Date' },
    { code: 'start-recovery-phase', display: 'Start Recovery Phase' },
    { code: 'start-discharge-phase', display: 'Start Discharge Phase' },
    { code: 'schedule-surgeon-consult-date', display: 'Enter Surgeon Consult Date' },
    { code: 'surgeon-consult-date', display: 'Surgeon Consult Date' },
  ],
} as const;

/**
 * Key and code can differ: vascularIntake has the code 'vascularPatientIntake'. Look entries up by
 * `code` when starting from a code.
 */
export const COMMUNITY_OPTIONS = {
  basicIntake: { code: 'basicIntake', display: 'Basic Intake' },
  genericIntake: { code: 'genericIntake', display: 'Generic Intake' },
  plasticsPatientIntake: { code: 'plasticsPatientIntake', display: 'Plastics Patient Intake' },
  vascularIntake: { code: 'vascularPatientIntake', display: 'Vascular Intake' },
  antenatalIntake: { code: 'antenatalPatientIntake', display: 'Antenatal Intake' },
  trelVo: { code: 'trelvo', display: 'Trelvo Work' },
} as const;

/**
 * Here too the key may differ from the code, as followupMobileApp and 'followup-mobileapp' do.
 */
export const TARGET_APP_OPTIONS = {
  webapp: { code: 'webapp', display: 'Webapp' },
  followupMobileApp: { code: 'followup-mobileapp', display: 'Follow-up Mobile App' },
  trelvo3: { code: 'trelvo3', display: 'Trelvo 3' },
} as const;
