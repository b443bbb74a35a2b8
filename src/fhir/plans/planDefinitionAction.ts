/*
 * Wraps a raw plan action, and recursively its children, in objects that know their parent. The
 * raw fields are copied onto the instance, so it can be read like the raw action, and the methods
 * add lookups by task type, related action and extension. Task inputs and outputs are not fields
 * of their own: they live in the extension list, where the getters read them and the set and
 * delete methods replace that list. Building the task itself is left to a separate function that
 * receives the action.
 */
import { newId } from '@/vocabulary';
import { getCFC } from '../base/codeableConcept';
import { Extension } from '../base/extension';
import type {
  Extensible,
  RawCodeableConcept,
  RawCoding,
  RawExtension,
  RawTiming,
} from '../base/raw';
import type { Referable } from '../base/reference';
import type { RawTask, TaskEntry } from '../tasks/rawTask';
import { inputCodes } from '../tasks/taskCodes';
import { TIMING_TIMEZONE_EXT_URL } from '../tasks/taskExtensionUrls';
import { defaultEmailTaskTypes, TaskTypes } from '../tasks/taskTypes';
import {
  ActionCardinalityBehavior,
  ActionRequiredBehavior,
  additionalParticipants,
  InstructionTypes,
  participants,
} from './actionCodes';
import * as urls from './actionExtensionUrls';
import {
  deleteTaskInputExtension,
  getTaskEntries,
  setTaskInputExtension,
} from './actionTaskEntries';
import { buildTask } from './buildTask';
import type { CarePlanWrapper } from './carePlanWrapper';
import type {
  ActionParticipant,
  RawCarePlan,
  RawPlanDefinitionAction,
  RelatedAction,
} from './rawPlans';

/** One step of a plan, from which a task is made. */
export class PlanDefinitionAction {
  static readonly InstructionTypes = InstructionTypes;
  static readonly participants = participants;
  static readonly additionalParticipants = additionalParticipants;
  static readonly setTaskInputExtension = setTaskInputExtension;
  static readonly deleteTaskInputExtension = deleteTaskInputExtension;

  /**
   * Field defaults are set before the constructor body runs, so this id lasts only if the raw
   * action has no id property.
   */
  id = newId();
  relatedAction: RelatedAction[] = [];
  cardinalityBehavior: string = ActionCardinalityBehavior.single;
  code?: RawCodeableConcept[];
  title?: string;
  description?: string;
  priority?: RawTask['priority'];
  requiredBehavior?: string;
  timingTiming?: RawTiming;
  participant?: ActionParticipant[];
  extension?: RawExtension[];
  action?: PlanDefinitionAction[];

  // Private, because JSON.stringify and deep comparisons would fail on the circular reference.
  readonly #parentAction?: PlanDefinitionAction;

  constructor(raw: RawPlanDefinitionAction, parentAction?: PlanDefinitionAction) {
    // A shallow copy: arrays such as participant are still shared with the raw action, so changing
    // them in place changes both.
    Object.assign(this, raw);
    // A raw action may hold null or undefined here, which Object.assign copies over the default.
    // Without this line the lookups of related actions would throw.
    this.relatedAction ??= [];
    this.#parentAction = parentAction;
    // Replaces the raw children that Object.assign has just copied with wrapped ones that have
    // this action as their parent. If there are no children, action stays undefined.
    this.action = raw.action?.map((child) => new PlanDefinitionAction(child, this));
  }

  get parentAction(): PlanDefinitionAction | undefined {
    return this.#parentAction;
  }

  /** Starts with the parent and ends with the root. */
  get ancestorActions(): PlanDefinitionAction[] {
    const parent = this.parentAction;
    // The recursion stops at the action without a parent. For C inside B inside A it gives B, then
    // A.
    return parent ? [parent, ...parent.ancestorActions] : [];
  }

  /**
   * Further concepts in code do not affect the type.
   */
  get taskType(): string | undefined {
    return getCFC(this.code?.[0]);
  }

  isOfType(type: RawCodeableConcept): boolean {
    return this.taskType === getCFC(type);
  }

  /**
   * Holds for the erasTracker type only, so an optional action of the type TaskTypes.tracker is
   * not included.
   */
  isOptionalTrackerAction(): boolean {
    return (
      this.requiredBehavior === ActionRequiredBehavior.could && this.isOfType(TaskTypes.erasTracker)
    );
  }

  /**
   * Both conditions are needed: an action of a default email type gets no reminder unless it is a
   * must.
   */
  willSendReminderEmail(): boolean {
    return (
      this.requiredBehavior === ActionRequiredBehavior.must &&
      defaultEmailTaskTypes.some((type) => this.isOfType(type))
    );
  }

  /**
   * Read from the extensions at each access, so a change by setTaskInput shows up at the next
   * read.
   */
  get taskInputs(): TaskEntry[] {
    return getTaskEntries(this);
  }

  getTaskInputsForType({ code }: RawCoding): TaskEntry[] {
    return this.taskInputs.filter(({ type }) => getCFC(type) === code);
  }

  /**
   * If several inputs share the code, the first one wins. Use getTaskInputsForType to get them
   * all.
   */
  getTaskInput(coding: RawCoding): TaskEntry | undefined {
    return this.getTaskInputsForType(coding)[0];
  }

  setTaskInput(io: TaskEntry): void {
    // The helper returns the list to use from now on, and its result may be a new array, so it has
    // to be assigned back.
    this.extension = setTaskInputExtension(this.extension, io);
  }

  deleteTaskInput(coding: RawCoding): void {
    // The helper expects a concept, so the coding is wrapped in one.
    this.extension = deleteTaskInputExtension(this.extension, { coding: [coding] });
  }

  get taskOutputs(): TaskEntry[] {
    // The flag true switches the shared helpers from inputs to outputs. Here and in the set and
    // delete methods for outputs, leaving it out would address the inputs.
    return getTaskEntries(this, true);
  }

  getTaskOutput({ code }: RawCoding): TaskEntry | undefined {
    return this.taskOutputs.find(({ type }) => getCFC(type) === code);
  }

  setTaskOutput(io: TaskEntry): void {
    this.extension = setTaskInputExtension(this.extension, io, true);
  }

  deleteTaskOutput(coding: RawCoding): void {
    this.extension = deleteTaskInputExtension(this.extension, { coding: [coding] }, true);
  }

  get activeDuringPhase(): unknown {
    return Extension.getExtensionValue(
      this,
      urls.PLAN_DEFINITION_ACTION_ACTIVE_DURING_PHASE_EXT_URL,
    );
  }

  get skipDuringBuild(): unknown {
    return Extension.getExtensionValue(
      this,
      urls.PLAN_DEFINITION_ACTION_SKIP_DURING_PLAN_BUILD_EXT_URL,
    );
  }

  get rank(): number | undefined {
    return Extension.getExtensionValue(this, urls.PLAN_DEFINITION_ACTION_SORT_RANK_EXT_URL);
  }

  get shortTitle(): string | undefined {
    return Extension.getExtensionValue(this, urls.PLAN_DEFINITION_ACTION_SHORT_TITLE_EXT_URL);
  }

  get questionnaireName(): string | undefined {
    // The operator || also falls back to the title when the display is an empty string, which ??
    // would not do.
    return this.getTaskInput(inputCodes.questionnaireFamily)?.valueReference?.display || this.title;
  }

  getRelatedActionById(id: string): RelatedAction | undefined {
    return this.relatedAction.find(({ actionId }) => actionId === id);
  }

  getRelatedActionsByRelationship(relationship: string): RelatedAction[] {
    return this.relatedAction.filter((related) => related.relationship === relationship);
  }

  buildTask(
    task: RawTask,
    carePlan: RawCarePlan | CarePlanWrapper,
    basedOnResource?: Referable,
    owner?: RawTask['owner'],
  ): RawTask {
    return buildTask(this, task, carePlan, basedOnResource, owner);
  }

  static getTimingTimezone(timing: RawTiming | undefined): string | undefined {
    return Extension.getExtensionValue(timing, TIMING_TIMEZONE_EXT_URL);
  }

  /**
   * Changes the given timing itself and returns nothing. An empty, null or undefined zone removes
   * the extension instead of storing a blank value.
   */
  static setTimingTimezone(timing: RawTiming, zone: string | null | undefined): void {
    if (zone) Extension.setExtension(timing, { url: TIMING_TIMEZONE_EXT_URL, valueString: zone });
    else Extension.removeExtension(timing, TIMING_TIMEZONE_EXT_URL);
  }

  /**
   * Static and typed as Extensible, so that raw actions can be passed without wrapping them first.
   */
  static getRequiredTaskOutput(action: Extensible): object | undefined {
    return Extension.getExtensionValue(
      action,
      urls.PLAN_DEFINITION_ACTION_REQUIRED_TASK_OUTPUT_EXT_URL,
    );
  }

  static setRequiredTaskOutput(action: Extensible, value: object): void {
    const url = urls.PLAN_DEFINITION_ACTION_REQUIRED_TASK_OUTPUT_EXT_URL;
    Extension.setExtension(action, { url, valueObject: value });
  }
}
