/*
 * Gives a raw care plan typed properties and methods for its activities, archive flags and display
 * texts. The wrapper holds no state besides the resource: getters derive their values from it on
 * each read, and setters write to it. Simple fields, identifiers and extensions are declared in
 * the call to withProperties, while the class body adds what needs logic. Appointments and
 * milestones share the one activity list, where they are told apart by code, text and reference
 * through getActivityIndex.
 */
import { getCFC } from '../base/codeableConcept';
import { Extension } from '../base/extension';
import { extensionProperty, identifierProperty, objectProperty } from '../base/properties';
import type { RawCodeableConcept, RawReference } from '../base/raw';
import { isEqualReference, Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import { ascending } from '../tasks/ascending';
import { readDateTime } from '../tasks/readDateTime';
import { MilestoneTypes } from '../tasks/taskTypes';
import {
  activityCodes,
  CarePlanActivityStatus,
  stageDisplays,
  stateDisplays,
  statusDisplays,
  validStatuses,
} from './carePlanCodes';
import * as urls from './carePlanExtensionUrls';
import { PlanTypes } from './planCodes';
import type { CarePlanActivity, RawCarePlan, TaskInitialInputOutput } from './rawPlans';

/**
 * A flag without an extension reads as false instead of as a missing value.
 */
const absentIsFalse = { absent: false };
/**
 * Setting an empty value, such as stage = '', removes the extension.
 */
const removeEmpty = { removeEmpty: true };

type ListName = 'author' | 'careTeam' | 'category';
type EntryOf<K extends ListName> = NonNullable<RawCarePlan[K]>[number];

/** Property for an array of which care plans use only the first entry. */
const firstOf = <K extends ListName>(name: K) => ({
  // A missing and an empty array both read as null.
  read: (carePlan: RawCarePlan): EntryOf<K> | null => carePlan[name]?.[0] ?? null,
  // Writing replaces the whole array, so further entries are lost.
  write: (carePlan: RawCarePlan, value: EntryOf<K>) => {
    Object.assign(carePlan, { [name]: [value] });
  },
});

/** Wraps a care plan. `CarePlan` is this class with functions to build and update care plans. */
export class CarePlanWrapper extends withProperties(
  DomainResource<RawCarePlan>,
  ['activity', 'basedOn', 'description', 'intent', 'period', 'status', 'subject', 'title'],
  {
    author: firstOf('author'),
    careTeam: firstOf('careTeam'),
    category: firstOf('category'),
    groupId: identifierProperty({
      system: urls.CAREPLAN_GROUP_ID_SYSTEM,
      display: 'Care Plan Group Id',
    }),
    alert: extensionProperty(urls.CAREPLAN_ALERT_EXT_URL, 'valueBoolean', absentIsFalse),
    review: extensionProperty(urls.CAREPLAN_REVIEW_EXT_URL, 'valueBoolean', absentIsFalse),
    needsDetails: extensionProperty(
      urls.CAREPLAN_NEEDS_DETAILS_EXT_URL,
      'valueBoolean',
      absentIsFalse,
    ),
    questionnaireResponseCompleted: extensionProperty(
      urls.CAREPLAN_QUESTIONNAIRE_RESPONSE_COMPLETED_DATE_EXT_URL,
      'valueDateTime',
    ),
    registrationCode: extensionProperty(urls.CAREPLAN_REGISTRATION_CODE_EXT_URL, 'valueString'),
    taskInitialInputOutput: objectProperty<TaskInitialInputOutput | undefined>(
      urls.CAREPLAN_TASK_INPUT_OUTPUT_INITIAL_EXT_URL,
    ),
    bannerImage: extensionProperty(urls.CAREPLAN_BANNER_IMAGE_EXT_URL, 'valueReference'),
    state: extensionProperty(urls.CAREPLAN_STATE_EXT_URL, 'valueCode', removeEmpty),
    stage: extensionProperty(urls.CAREPLAN_STAGE_EXT_URL, 'valueCode', removeEmpty),
  },
) {
  static readonly resourceType = 'CarePlan';

  /**
   * For a missing field this returns a new array that isn't attached to the resource, so entries
   * pushed to it are lost. Assign a whole array instead.
   */
  get definition(): RawReference[] {
    return this.resource.definition ?? [];
  }

  set definition(definition: RawReference[]) {
    this.resource.definition = definition;
  }

  /**
   * Only the first definition counts, which is the one buildCarePlan sets.
   */
  get planDefinitionId(): string | undefined {
    return Reference.getReferenceId(this.definition[0]);
  }

  get supportingInfo(): RawReference[] | undefined {
    return this.resource.supportingInfo;
  }

  /**
   * Null and undefined are stored as an empty array, so after such a write the getter returns []
   * and not undefined.
   */
  set supportingInfo(references: RawReference[] | null | undefined) {
    this.resource.supportingInfo = references ?? [];
  }

  get valid(): boolean {
    return this.status !== undefined && validStatuses.includes(this.status);
  }

  /**
   * Derived from the registration code, so there is no flag to keep in step.
   */
  get selfSignup(): boolean {
    return Boolean(this.registrationCode);
  }

  isTrelvoCarePlan(): boolean {
    return getCFC(this.category) === PlanTypes.trelvo.code;
  }

  /**
   * A missing status is looked up as '', which has no entry, and so shows as 'Unknown'.
   */
  get statusDisplay(): string {
    return statusDisplays[this.status ?? ''] ?? 'Unknown';
  }

  get stageDisplay(): string {
    return stageDisplays[this.stage ?? ''] ?? 'Unknown';
  }

  get stateDisplay(): string {
    return stateDisplays[this.state ?? ''] ?? 'Unknown';
  }

  isArchived(role: string): boolean {
    // Only a boolean true counts; the string 'true' doesn't.
    return Extension.getExtensionValue(this.resource, archivedUrl(role)) === true;
  }

  setArchived(role: string, isArchived: boolean): void {
    const url = archivedUrl(role);
    // Unarchiving removes the extension instead of storing false, so clearArchived won't report a
    // role that was already unarchived.
    if (isArchived) Extension.setExtension(this.resource, { url, valueBoolean: true });
    else Extension.removeExtension(this.resource, url);
  }

  /** Unarchives the care plan for all roles. Returns whether it was archived for any of them. */
  clearArchived(): boolean {
    const extensions = this.resource.extension ?? [];
    // The prefix matches the URLs of all roles whatever their value, even those that isArchived
    // reports as false.
    const others = extensions.filter(({ url }) => !url?.startsWith(urls.CAREPLAN_ARCHIVED_EXT_URL));
    // Returning before the assignment keeps a resource without extensions from gaining an empty
    // array.
    if (others.length === extensions.length) return false;
    this.resource.extension = others;
    return true;
  }

  /**
   * Without an argument this only makes sure that the list exists.
   */
  addActivity(activity?: CarePlanActivity): this {
    this.activity ??= [];
    if (activity) this.activity.push(activity);
    return this;
  }

  /**
   * Positions match those in `activity`, so an activity without a reference leaves undefined in
   * its place.
   */
  get activityReferences(): (RawReference | undefined)[] | undefined {
    return this.activity?.map(({ reference }) => reference);
  }

  /** Index of the first activity with this code and, if given, this text and reference, or -1. */
  getActivityIndex(code: RawCodeableConcept, text?: string, reference?: RawReference): number {
    return (this.activity ?? []).findIndex(
      (activity) =>
        hasCode(activity, code) &&
        (!text || activity.detail?.code?.text === text) &&
        (!reference || isEqualReference(activity.reference, reference)),
    );
  }

  getActivityByCode(
    code: RawCodeableConcept,
    text?: string,
    reference?: RawReference,
  ): CarePlanActivity | null {
    // Index -1 reads as undefined, which becomes null.
    return this.activity?.[this.getActivityIndex(code, text, reference)] ?? null;
  }

  filterActivities(code: RawCodeableConcept): CarePlanActivity[] | undefined {
    return this.activity?.filter((activity) => hasCode(activity, code));
  }

  /**
   * Replaces the first match or appends. `text` only narrows the search and isn't written, so the
   * activity must carry it in detail.code.text to be found again. A reference on the activity
   * narrows the search too; without one, the first activity with that code and text is replaced,
   * even if it has a reference.
   */
  setActivityByCode(code: RawCodeableConcept, activity: CarePlanActivity, text?: string): void {
    const position = this.getActivityIndex(code, text, activity.reference);
    if (this.activity && position >= 0) this.activity[position] = activity;
    else this.addActivity(activity);
  }

  /**
   * Takes the first appointment in list order; lastAppointmentActivityTiming looks for the latest
   * by date.
   */
  get activityAppointmentDate(): string | undefined {
    return getActivityTiming(this.getActivityByCode(activityCodes.appointment));
  }

  get activityAppointmentReference(): RawReference | undefined {
    return this.getActivityByCode(activityCodes.appointment)?.reference;
  }

  get appointmentDate(): string | undefined {
    return this.activityAppointmentDate;
  }

  /**
   * Replaces the first appointment as a whole, so its reference goes and its status becomes
   * 'scheduled'.
   */
  set appointmentDate(date: string) {
    this.setActivityAppointmentDate(date);
  }

  setActivityAppointmentDate(
    date: string,
    reference?: RawReference,
    status: CarePlanActivityStatus = CarePlanActivityStatus.scheduled,
  ): void {
    const code = activityCodes.appointment;
    const detail = { code, status, scheduledTiming: { event: [date] } };
    // Spreading undefined adds nothing, so the key is left out when there is no reference.
    this.setActivityByCode(code, { ...(reference && { reference }), detail });
  }

  /** Latest appointment that isn't cancelled, where one without a date counts as the latest. */
  get lastAppointmentActivityTiming(): CarePlanActivity | undefined {
    // Milliseconds make dates with different offsets comparable: 09:00-07:00 comes after 12:00Z on
    // the same day.
    const time = (activity: CarePlanActivity) =>
      readDateTime(getActivityTiming(activity))?.toMillis();
    const latestFirst = [...(this.filterActivities(activityCodes.appointment) ?? [])]
      .sort((a, b) => ascending(time(a), time(b)))
      .reverse();
    // If every appointment is cancelled, the latest of them is returned; without appointments the
    // result is undefined.
    return (
      latestFirst.find(({ detail }) => detail && detail.status !== 'cancelled') ?? latestFirst[0]
    );
  }

  get activityActualMilestoneDate(): string | undefined {
    return this.milestoneDate(MilestoneTypes.actualDeliveryDate);
  }

  get activityExpectedMilestoneDate(): string | undefined {
    return this.milestoneDate(MilestoneTypes.expectedDeliveryDate);
  }

  get actualDeliveryDate(): string | undefined {
    return this.activityActualMilestoneDate;
  }

  get expectedDeliveryDate(): string | undefined {
    return this.activityExpectedMilestoneDate;
  }

  /**
   * All milestones have the same code, so the type is matched against the text of the activity,
   * for example 'expected-dd'.
   */
  private milestoneDate(type: RawCodeableConcept): string | undefined {
    return getActivityTiming(this.getActivityByCode(activityCodes.milestone, getCFC(type)));
  }
}

const archivedUrl = (role: string) => `${urls.CAREPLAN_ARCHIVED_EXT_URL}/${role}`;

/**
 * Text plays no part here, so a milestone with the text 'actual-dd' still matches the plain
 * milestone code.
 */
const hasCode = ({ detail }: CarePlanActivity, code: RawCodeableConcept) =>
  getCFC(detail?.code) === getCFC(code);

/**
 * Reads only the first event of the timing, and gives undefined if any step on the way is missing.
 */
export function getActivityTiming(
  activity: CarePlanActivity | null | undefined,
): string | undefined {
  return activity?.detail?.scheduledTiming?.event?.[0];
}
