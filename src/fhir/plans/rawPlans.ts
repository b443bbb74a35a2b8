/*
 * Describes the plain JSON shapes of plan definitions and care plans before a class wraps them. A
 * plan definition holds a tree of actions, and a care plan holds a flat list of activities. Nearly
 * all fields are optional, so code that reads them has to handle missing values.
 */
import type {
  RawCodeableConcept,
  RawExtension,
  RawPeriod,
  RawQuantity,
  RawReference,
  RawResource,
  RawTiming,
} from '../base/raw';
import type { TaskEntry } from '../tasks/rawTask';
import type { TaskPriority, TaskStatus } from '../tasks/taskStatus';
import type { CarePlanActivityStatus, CarePlanIntent, CarePlanStatus } from './carePlanCodes';

/**
 * Ties an action to the one with the id actionId. The offset may be negative: the relationship
 * 'after' with a value of -2 and the unit 'd' places an action two days before the other.
 */
export type RelatedAction = {
  actionId?: string;
  relationship?: string;
  offsetDuration?: RawQuantity;
};

export type ActionParticipant = { type?: string; role?: RawCodeableConcept };

export type RawPlanDefinitionAction = {
  id?: string;
  /** The first concept is the type of the task. */
  code?: RawCodeableConcept[];
  title?: string;
  description?: string;
  priority?: TaskPriority;
  requiredBehavior?: string;
  cardinalityBehavior?: string;
  relatedAction?: RelatedAction[];
  timingTiming?: RawTiming;
  participant?: ActionParticipant[];
  extension?: RawExtension[];
  /**
   * Child actions have the same shape, so the nesting can go to an arbitrary depth.
   */
  action?: RawPlanDefinitionAction[];
};

export type RawPlanDefinition = RawResource & {
  title?: string;
  description?: string;
  purpose?: string;
  status?: string;
  type?: RawCodeableConcept;
  /**
   * The order matters, as PlanDefinition takes the next plan from the first entry.
   */
  relatedArtifact?: { type?: string; resource?: RawReference }[];
  action?: RawPlanDefinitionAction[];
};

export type CarePlanActivity = {
  reference?: RawReference;
  detail?: {
    /** Activities with the same code differ by the `text` of this concept. */
    code?: RawCodeableConcept;
    status?: CarePlanActivityStatus;
    scheduledTiming?: RawTiming;
  };
};

/** Initial values for the tasks of a care plan. `definitionUri` is the id of the task's action. */
export type TaskInitialInputOutput = {
  tasks?: {
    definitionUri?: string;
    input?: TaskEntry[];
    output?: TaskEntry[];
    status?: TaskStatus;
  }[];
};

export type RawCarePlan = RawResource & {
  subject?: RawReference;
  status?: CarePlanStatus;
  intent?: CarePlanIntent;
  title?: string;
  description?: string;
  period?: RawPeriod;
  author?: RawReference[];
  careTeam?: RawReference[];
  category?: RawCodeableConcept[];
  definition?: RawReference[];
  basedOn?: RawReference[];
  supportingInfo?: RawReference[];
  activity?: CarePlanActivity[];
};
