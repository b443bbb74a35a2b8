/*
 * Gives typed access to a raw FHIR task, which stays available as `resource`. Plain fields,
 * extensions and coded input or output entries become properties through `withProperties`, and the
 * getters and predicates below derive further facts from them at each call. This class caches
 * nothing, so a change to the task shows in the next read. Methods that depend on the present time
 * take it as a parameter that defaults to now, which lets a caller use one fixed moment for many
 * tasks.
 */
import { DateTime } from 'luxon';
import { getCFC } from '../base/codeableConcept';
import { Extension } from '../base/extension';
import { isDeepEqual } from '../base/isDeepEqual';
import { extensionProperty } from '../base/properties';
import type { RawCodeableConcept, RawCoding, RawQuantity, RawReference } from '../base/raw';
import { type Referable, Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import { inputProperty, outputProperty } from './entryProperties';
import type { RawTask, RelatedTask, TaskEntry } from './rawTask';
import { readDateTime } from './readDateTime';
import { inputCodes, outputCodes } from './taskCodes';
import { findIndexForCode, getIOForCode, getIOsForCode, putEntry } from './taskEntries';
import {
  INVITE_SENT_DATE_EXT_URL,
  TASK_CANCELLATION_DATE_EXT_URL,
  TASK_RELATED_TASK_EXT_URL,
  TASK_REPEAT_TIMING_EXT_URL,
  TASK_REPETITION_COUNT_EXT_URL,
  TASK_SHORT_TITLE_EXT_URL,
  TASK_SORT_RANK_EXT_URL,
  TASK_TITLE_EXT_URL,
  TIMING_TIMEZONE_EXT_URL,
} from './taskExtensionUrls';
import { getTaskIconKeyByType, getTrackerIconKey } from './taskIconKey';
import { VirtualCheckupPlandef } from './taskReferences';
import { TaskStatus, TaskStatusDone } from './taskStatus';
import { TaskTypes } from './taskTypes';
import { calculateRelativeDate } from './timeUnits';

/**
 * Six months are taken as 180 days, which is 15,552,000,000 milliseconds, whatever the length of
 * the actual months.
 */
export const MILLISECONDS_IN_SIX_MONTHS = 180 * 24 * 60 * 60 * 1000;

/**
 * One rule from the `setPhaseOnTransition` output. The condition is compared as a whole with the
 * change of status, and the code of `phase` is the result.
 */
type PhaseRule = {
  condition?: { to?: TaskStatus; from?: TaskStatus | null };
  phase?: RawCoding;
};

/** Wraps a task. `Task` is this class with codes and with functions for lists of tasks. */
export class TaskWrapper extends withProperties(
  DomainResource<RawTask>,
  [
    'status',
    'description',
    'groupIdentifier',
    'intent',
    'for',
    'owner',
    'partOf',
    'definitionUri',
    'focus',
    'businessStatus',
    'input',
    'output',
    'basedOn',
    'executionPeriod',
    'performerType',
  ],
  {
    inviteSentDate: extensionProperty(INVITE_SENT_DATE_EXT_URL, 'valueDateTime'),
    title: extensionProperty(TASK_TITLE_EXT_URL, 'valueString'),
    shortTitle: extensionProperty(TASK_SHORT_TITLE_EXT_URL, 'valueString'),
    repeatTiming: extensionProperty(TASK_REPEAT_TIMING_EXT_URL, 'valueTiming'),
    repetitionCount: extensionProperty(TASK_REPETITION_COUNT_EXT_URL, 'valueInteger', {
      absent: 0,
    }),
    cancellationDate: extensionProperty(TASK_CANCELLATION_DATE_EXT_URL, 'valueDateTime'),
    rank: extensionProperty(TASK_SORT_RANK_EXT_URL, 'valuePositiveInt'),
    generation: inputProperty(inputCodes.generation, 'valueString'),
    parentRepeatingTask: inputProperty(inputCodes.parentRepeatingTask, 'valueReference'),
    questionnaireFamily: inputProperty(inputCodes.questionnaireFamily, 'valueReference'),
    questionnaireResponse: outputProperty(outputCodes.questionnaireResponse, 'valueReference'),
    media: outputProperty(outputCodes.uploadedMedia, 'valueReference'),
  },
) {
  static readonly resourceType = 'Task';

  /**
   * Excludes just these two statuses. A completed or rejected task is therefore still active, and
   * so is one without a status.
   */
  isActive(): boolean {
    return this.status !== TaskStatus.draft && this.status !== TaskStatus.cancelled;
  }

  /**
   * True for each final status, including failed and cancelled ones. Use `isComplete` when only
   * success counts.
   */
  isDone(): boolean {
    return this.status !== undefined && TaskStatusDone.includes(this.status);
  }

  isComplete(): boolean {
    return this.status === TaskStatus.completed;
  }

  isReady(): boolean {
    return this.status === TaskStatus.ready;
  }

  /**
   * Only cancelling makes a task invalid; a draft or a failed task still passes.
   */
  isValid(): boolean {
    return this.status !== TaskStatus.cancelled;
  }

  isHighPriority(): boolean {
    return ['asap', 'stat', 'urgent'].includes(this.resource.priority ?? '');
  }

  get code(): string | undefined {
    return getCFC(this.resource.code);
  }

  get codeDisplay(): string | undefined {
    return this.resource.code?.coding?.[0]?.display;
  }

  get type(): string | undefined {
    return this.code;
  }

  get typeDisplay(): string | undefined {
    return this.codeDisplay;
  }

  isOfType(type: RawCodeableConcept): boolean {
    return this.type === getCFC(type);
  }

  isOneOfType(types: readonly RawCodeableConcept[]): boolean {
    return types.some((type) => this.isOfType(type));
  }

  /**
   * Goes by the code, unlike `ErasTaskTypes`, which goes by the key. A task with the code
   * `schedule-milestone` is in that list, but this returns false for it.
   */
  isErasTask(): boolean {
    return this.type?.startsWith('eras') ?? false;
  }

  isUpdateWorkflow(): boolean {
    return Boolean(this.focus);
  }

  /**
   * Null means that there is no business status, whereas undefined means that there is one without
   * a code.
   */
  get businessStatusCode(): string | null | undefined {
    return this.businessStatus ? getCFC(this.businessStatus) : null;
  }

  get businessStatusDisplay(): string | null | undefined {
    if (!this.businessStatus) return null;
    // `||` also skips an empty text, so the display of the first coding is used then.
    return this.businessStatus.text || this.businessStatus.coding?.[0]?.display;
  }

  get requesterAgent(): RawReference | undefined {
    return this.resource.requester?.agent;
  }

  get requesterAgentDisplay(): string | undefined {
    return this.requesterAgent?.display;
  }

  get requesterOnBehalfOf(): RawReference | undefined {
    return this.resource.requester?.onBehalfOf;
  }

  /**
   * `T` is only the caller's claim about the value. It does not exist at run time, so nothing
   * checks that the entry really has this type.
   */
  getInputForCode<T = unknown>(code: string | RawCoding): T | null {
    return getIOForCode<T>(this.input, code);
  }

  getInputsForCode<T = unknown>(code: string | RawCoding): T[] {
    return getIOsForCode<T>(this.input, code);
  }

  getOutputForCode<T = unknown>(code: string | RawCoding): T | null {
    return getIOForCode<T>(this.output, code);
  }

  getOutputsForCode<T = unknown>(code: string | RawCoding): T[] {
    return getIOsForCode<T>(this.output, code);
  }

  updateInput(entry: TaskEntry): void {
    // `putEntry` changes the array that it is given, so a task without inputs needs a list before
    // the call.
    this.input ??= [];
    putEntry(this.input, entry);
  }

  updateOutput(entry: TaskEntry): void {
    this.output ??= [];
    putEntry(this.output, entry);
  }

  removeOutputForCode(code: string | RawCoding): void {
    const position = findIndexForCode(this.output, code, null);
    // Compares with null because 0 is a valid position: a plain truth test would never remove the
    // first entry.
    if (position !== null) this.output?.splice(position, 1);
  }

  get inputReferences(): RawReference[] {
    return referencesOf(this.input);
  }

  get outputReferences(): RawReference[] {
    return referencesOf(this.output);
  }

  get bannerImage() {
    return this.getInputForCode(inputCodes.bannerImage);
  }

  get hospital() {
    return this.getInputForCode(inputCodes.hospital);
  }

  get educationalMaterial() {
    return this.getInputsForCode(inputCodes.educationalMaterial);
  }

  get decisionSupportModules() {
    return this.getInputsForCode<RawReference>(inputCodes.decisionSupportModule);
  }

  get rejectedReasons() {
    return this.getInputForCode(inputCodes.videoRejected);
  }

  get updateTypeCode(): string | undefined {
    return this.getInputForCode<RawCoding>(inputCodes.updateType)?.code;
  }

  isUpdateType(type: RawCoding): boolean {
    return this.updateTypeCode === type.code;
  }

  /**
   * Can return null as well as a boolean, so test it for truth and do not compare it with false.
   * The same holds for the two methods after it.
   */
  isAutoShowTask() {
    return this.getInputForCode<boolean>(inputCodes.autoShowTask);
  }

  isPerpetualTask() {
    return this.getInputForCode<boolean>(inputCodes.perpetualTask);
  }

  skipFeedbackSurvey() {
    return this.getInputForCode<boolean>(inputCodes.skipFeedbackSurvey);
  }

  get shouldNotifyParticipant(): boolean {
    // Both parts are needed: the input asks for a notification, and the status must be exactly
    // `ready`. A task that has moved on to `in-progress` no longer qualifies.
    return Boolean(this.getInputForCode(inputCodes.notifyOnReady)) && this.isReady();
  }

  get progress(): number | undefined {
    // Turns null into undefined and 0 as well, so a caller can't tell a progress of 0 from a
    // missing one.
    return this.getOutputForCode<number>(outputCodes.progress) || undefined;
  }

  get file() {
    return this.getOutputForCode(outputCodes.uploadedFile);
  }

  /**
   * An icon named in the input wins over everything. Otherwise the type decides, except for
   * `eras-tracker`, where the questionnaire family behind the tracker input decides. A plain
   * `tracker` task goes through the table of types, has no entry there and gets 'default'.
   */
  get taskIconKey(): string {
    const chosen = this.getInputForCode<string>(inputCodes.taskIconKey);
    if (chosen) return chosen;
    if (!this.isOfType(TaskTypes.erasTracker)) return getTaskIconKeyByType(this.type);
    return getTrackerIconKey(this.getInputForCode<RawReference>(inputCodes.tracker)?.reference);
  }

  /** Returns the stage to set on the care plan when this task changes its status. */
  getPhaseToSetForTransition(
    to: TaskStatus | undefined,
    from: TaskStatus | null = null,
  ): string | undefined {
    // The rules sit in a list under `value`, and the first match decides. For a change from
    // `ready` to `completed`, a rule matches if its condition is `{ to: 'completed', from: 'ready'
    // }`. If the match has no phase, the result is undefined and later rules are not tried.
    const rules = this.getOutputForCode<{ value?: PhaseRule[] }>(outputCodes.setPhaseOnTransition);
    // A rule without `from` does not match `from: null`.
    return rules?.value?.find(({ condition }) => isDeepEqual(condition, { to, from }))?.phase?.code;
  }

  get executionPeriodStartDate(): DateTime | undefined {
    return readDateTime(this.executionPeriod?.start);
  }

  get executionPeriodEndDate(): DateTime | undefined {
    return readDateTime(this.executionPeriod?.end);
  }

  get dateCompleted(): string | undefined {
    return this.executionPeriod?.end;
  }

  isInExecutionPeriod(when: DateTime = DateTime.now()): boolean {
    const [start, end] = [this.executionPeriodStartDate, this.executionPeriodEndDate];
    // Both ends belong to the period. A period that lacks its start or its end is never current,
    // not even when the known end is far away.
    return Boolean(start && end && start <= when && when <= end);
  }

  getRelativeStartDate(duration?: RawQuantity): DateTime | undefined {
    const start = this.executionPeriodStartDate;
    // Without a start there is nothing to calculate from, so undefined is passed on.
    return start && calculateRelativeDate(start, duration);
  }

  getRelativeEndDate(duration?: RawQuantity): DateTime | undefined {
    const end = this.executionPeriodEndDate;
    return end && calculateRelativeDate(end, duration);
  }

  /**
   * Positive once the start day has passed, 0 on the day itself, negative before it, and null
   * without a start date.
   */
  daysFromStartDate(now: DateTime = DateTime.now()): number | null {
    return daysSince(this.executionPeriodStartDate, now);
  }

  daysFromEndDate(now: DateTime = DateTime.now()): number | null {
    return daysSince(this.executionPeriodEndDate, now);
  }

  daysUntilStartDate(now: DateTime = DateTime.now()): number | null {
    const days = this.daysFromStartDate(now);
    // `days &&` passes null on and also keeps 0 as it is, since negating it would give -0. A start
    // in three days gives -3 above and 3 here.
    return days && -days;
  }

  isOlderThanSixMonth(now: DateTime = DateTime.now()): boolean {
    const updated = readDateTime(this.lastUpdated);
    // Exactly 180 days already count. A task without an update time is never old.
    return Boolean(updated && now.diff(updated).toMillis() >= MILLISECONDS_IN_SIX_MONTHS);
  }

  get restrictionPeriod() {
    return this.resource.restriction?.period;
  }

  set restrictionPeriod(period) {
    // The setter has to create the restriction first, as the period is stored inside it.
    this.resource.restriction ??= {};
    this.resource.restriction.period = period;
  }

  get repeatTimingTimezone(): string | undefined {
    return Extension.getExtensionValue<string>(this.repeatTiming, TIMING_TIMEZONE_EXT_URL);
  }

  set repeatTimingTimezone(zone: string) {
    // The zone is an extension of the timing and not of the task. Set `repeatTiming` first:
    // without it the zone is silently dropped, and assigning a new timing later loses the zone of
    // the old one.
    if (!this.repeatTiming) return;
    Extension.setExtension(this.repeatTiming, { url: TIMING_TIMEZONE_EXT_URL, valueString: zone });
  }

  get basedOnCarePlan(): RawReference | undefined {
    return this.basedOnType('CarePlan');
  }

  get basedOnPlanDefinition(): RawReference | undefined {
    return this.basedOnType('PlanDefinition');
  }

  get basedOnReferralRequest(): RawReference | undefined {
    return this.basedOnType('ReferralRequest');
  }

  private basedOnType(type: string): RawReference | undefined {
    // Only the first reference of the type is returned, even if the task is based on several.
    return this.basedOn?.find((reference) => Reference.getResourceType(reference) === type);
  }

  isHealthHistory(): boolean {
    // Looks at the first plan definition alone, so a checkup plan listed after another plan has no
    // effect.
    return this.basedOnPlanDefinition?.reference === VirtualCheckupPlandef;
  }

  /**
   * The codes of `performerType` can be references. The first one that points to a `WorkflowRole`
   * is returned as a string, and others are skipped.
   */
  get workflowRole(): string | undefined {
    return this.performerType
      ?.map(getCFC)
      .find((code) => Reference.getResourceType(code) === 'WorkflowRole');
  }

  isForRole(role: Referable): boolean {
    // Brings the role into the form of a reference string first, because `workflowRole` is such a
    // string.
    return this.workflowRole === Reference.getReferenceUriString(role);
  }

  /**
   * Each relation is stored in an extension of its own, and extensions without a value are
   * skipped. The array is built anew at each call, so pushing to it does not change the task; use
   * `addRelatedTask` for that.
   */
  get relatedTasks(): RelatedTask[] {
    return Extension.getExtensions(this.resource, TASK_RELATED_TASK_EXT_URL).flatMap(
      ({ valueObject }) => valueObject ?? [],
    );
  }

  /**
   * Appends without looking for an existing relation to the same task. If there are two with the
   * same relationship, `getOffsetDuration` returns the offset of the older one.
   */
  addRelatedTask(related: RelatedTask): void {
    this.resource.extension ??= [];
    this.resource.extension.push({ url: TASK_RELATED_TASK_EXT_URL, valueObject: related });
  }

  getOffsetDuration(taskReference: string, relationship: string): RawQuantity | undefined {
    return this.relatedTasks.find(
      (related) =>
        related.relationship === relationship && related.task?.reference === taskReference,
    )?.offsetDuration;
  }

  getOffsetDurationLabel(taskReference: string, relationship: string): string | null {
    const { value, unit } = this.getOffsetDuration(taskReference, relationship) ?? {};
    // An offset of 0 gives null like a missing one, because there is no distance to describe.
    if (!value) return null;
    // The sign becomes a word: -2 with the unit `d` gives '2 days prior', and 3 with the unit `h`
    // gives '3 h after'. Units other than `d` are shown as they are.
    return `${Math.abs(value)} ${unit === 'd' ? 'days' : unit} ${value > 0 ? 'after' : 'prior'}`;
  }
}

function referencesOf(entries: TaskEntry[] | undefined): RawReference[] {
  // Entries with another kind of value contribute nothing, and a missing list gives an empty
  // array.
  return entries?.flatMap(({ valueReference }) => valueReference ?? []) ?? [];
}

// Counts the calendar days between both times, in the UTC offset of `date`.
function daysSince(date: DateTime | undefined, now: DateTime): number | null {
  if (!date) return null;
  // Both times are cut to the start of their day in the same zone, so the result does not depend
  // on the hour. From 23:00 at -07:00 on 3 May to 08:00 UTC on 4 May only two hours pass, but the
  // second time is 01:00 on 4 May at -07:00, so the result is 1. Without the change of zone, the
  // two days could begin at different moments and leave a fraction.
  return now.setZone(date.zone).startOf('day').diff(date.startOf('day'), 'days').days;
}
