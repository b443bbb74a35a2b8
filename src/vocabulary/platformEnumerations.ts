/*
 * Defines small sets of named values, each as a constant object and a type of the same name
 * derived from it, so that one import serves both for comparing at run time and for typing. `as
 * const` is what keeps the types narrow: without it the texts would widen to `string`, and a wrong
 * value would compile. A new member extends the object and the type together. A default period and
 * a check on resources stand apart from this pattern.
 */
import type { ValueOf } from './valueOf';

/** The event of the alerts socket that asks a client to reload its data. */
export const AlertDatabaseUpdate = { reload: 'reload' } as const;
export type AlertDatabaseUpdate = ValueOf<typeof AlertDatabaseUpdate>;

export const AttestationStatus = {
  active: 'active',
  rejected: 'rejected',
  unknown: 'unknown',
} as const;
export type AttestationStatus = ValueOf<typeof AttestationStatus>;

export const CalendarEventType = {
  medication: 'medication',
  sfpsPainTracking: 'sfpsPainTracking',
} as const;
export type CalendarEventType = ValueOf<typeof CalendarEventType>;

/** Methods of delivering a baby. */
export const DeliveryMethods = {
  svd: 'svd',
  cs: 'cs',
  vbac: 'vbac',
  vacuum: 'vacuum',
  forceps: 'forceps',
  sab: 'sab',
  tab: 'tab',
  stillbirth: 'stillbirth',
} as const;
export type DeliveryMethods = ValueOf<typeof DeliveryMethods>;

export const SentDataType = {
  document: 'document',
  fact: 'fact',
  decisionSupportResult: 'decisionSupportResult',
  fhirObject: 'fhirObject',
} as const;
export type SentDataType = ValueOf<typeof SentDataType>;

export const ReceivedDataType = {
  appointment: 'appointment',
  milestoneDate: 'milestoneDate',
} as const;
export type ReceivedDataType = ValueOf<typeof ReceivedDataType>;

/** "Recieved" is misspelt in the back end's data too, so it must stay. */
export const FaxStatus = {
  error: 'Error',
  queued: 'Queued',
  inProgress: 'In Progress',
  recieved: 'Recieved',
  sent: 'Sent',
} as const;
export type FaxStatus = ValueOf<typeof FaxStatus>;

export const HelpTextModalSectionType = { twoColumn: 'twoColumn' } as const;
export type HelpTextModalSectionType = ValueOf<typeof HelpTextModalSectionType>;

/**
 * The values contain capitals and a space, unlike the keys, so compare with
 * `MatchSetStatus.notApproved` and not with the key's name.
 */
export const MatchSetStatus = { approved: 'Approved', notApproved: 'Not Approved' } as const;
export type MatchSetStatus = ValueOf<typeof MatchSetStatus>;

/**
 * `LocationDiaries` is the one member here whose value differs from its key, so the keys cannot
 * stand in for the values.
 */
export const QRCodeTemplate = {
  KIVO: 'KIVO',
  CarnWellLabel: 'CarnWellLabel',
  LocationDiaries: 'location-diaries',
} as const;
export type QRCodeTemplate = ValueOf<typeof QRCodeTemplate>;

/**
 * These are the codes of FHIR's publication status.
 */
export const QuestionnaireFamilyStatus = {
  draft: 'draft',
  active: 'active',
  retired: 'retired',
  unknown: 'unknown',
} as const;
export type QuestionnaireFamilyStatus = ValueOf<typeof QuestionnaireFamilyStatus>;

export const SlotRepeatType = {
  daily: 'daily',
  weekly: 'weekly',
  monthly: 'monthly',
  weekdays: 'weekdays',
} as const;
export type SlotRepeatType = ValueOf<typeof SlotRepeatType>;

/**
 * The days run from Sunday, like the numbers of `Date.getDay()`, so
 * `Object.keys(SlotRepeatWeekDays)[0]` is "sunday". Reordering them would break that match.
 */
export const SlotRepeatWeekDays = {
  sunday: 'sunday',
  monday: 'monday',
  tuesday: 'tuesday',
  wednesday: 'wednesday',
  thursday: 'thursday',
  friday: 'friday',
  saturday: 'saturday',
} as const;
export type SlotRepeatWeekDays = ValueOf<typeof SlotRepeatWeekDays>;

/** When an element is shown. */
export const Show = { never: -1, always: 0, noneEmpty: 1, moreThanOne: 2 } as const;
/**
 * A union of numbers, in which `always` is 0 and so falsy while `never` is -1 and truthy. Compare
 * with the constants; a plain truth test would get both the wrong way round.
 */
export type Show = ValueOf<typeof Show>;

/** The hours after which a location-diary check-in ends by itself. */
export const DEFAULT_LOCATION_DIARIES_AUTOCHECKOUT_PERIOD_H = 24;

/**
 * Gives false for null, undefined or a resource without a type. It returns a plain boolean, so it
 * does not narrow the argument's type for the caller.
 */
export function isQuestion(resource?: { resourceType?: string } | null): boolean {
  return resource?.resourceType === 'Question';
}
