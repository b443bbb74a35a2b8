/*
 * Lists the codes used for plan actions: ids, types, behaviours, time relations, instruction types
 * and participants. Code refers to the keys, while the values are what ends up in data. A key can
 * be renamed together with its uses, but a changed value no longer matches data written with the
 * old one.
 */
import { concept } from '../tasks/concept';

export const PlanDefinitionActionIds = {
  associateUser: 'associate-user',
  completeQuestionnaire: 'complete-questionnaire',
  reviewMediaMoa: 'review-media-moa',
  reviewMediaPac: 'review-media-pac',
  reviewMoa: 'review-moa',
  reviewPac: 'review-pac',
  reviewQuestionnaireMoa: 'review-questionnaire-moa',
  reviewQuestionnairePac: 'review-questionnaire-pac',
  drimTriage: 'drim-triage',
  updateProfile: 'update-profile',
  uploadMedia: 'upload-media',
  readEducationalMaterial: 'read-educational-material',
} as const;

/**
 * Both values are non-empty strings and so truthy. Compare with `yes` instead of testing for
 * truth.
 */
export const PrecheckBehavior = { yes: 'yes', no: 'no' } as const;

export const ActionType = {
  create: 'create',
  update: 'update',
  remove: 'remove',
  fireEvent: 'fire-event',
} as const;

export const ActionCardinalityBehavior = { multiple: 'multiple', single: 'single' } as const;

export const ActionRequiredBehavior = {
  must: 'must',
  could: 'could',
  mustUnlessDocumented: 'must-unless-documented',
} as const;

/**
 * The sorting of actions looks only at whether a relation starts with 'after', so `after`,
 * `afterStart` and `afterEnd` count alike there.
 */
export const Relations = {
  after: { code: 'after', display: 'after' },
  afterStart: { code: 'after-start', display: 'after start' },
  afterEnd: { code: 'after-end', display: 'after end' },
  before: { code: 'before', display: 'before' },
  beforeStart: { code: 'before-start', display: 'before start' },
  beforeEnd: { code: 'before-end', display: 'before end' },
} as const;

/**
 * The concepts are created once, when the module loads, so all importers share the same objects.
 */
export const InstructionTypes = {
  completeConcurrentMilestone: concept(
    'complete-concurrent-milestone',
    'Complete Concurrent Milestone',
  ),
  completeReviewTasks: concept('complete-review-tasks', 'Complete Review Tasks'),
  completeActivePhase: concept('complete-active-phase', 'Complete Active Phase'),
};

export const participants = {
  patient: { code: 'patient', display: 'Patient' },
  practitioner: { code: 'practitioner', display: 'Practitioner' },
  relatedPerson: { code: 'related-person', display: 'Related Person' },
} as const;

/**
 * This code is written without a hyphen, unlike 'related-person'.
 */
export const additionalParticipants = {
  careTeam: { code: 'careteam', display: 'CareTeam' },
} as const;
