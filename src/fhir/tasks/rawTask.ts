import type {
  RawCodeableConcept,
  RawIdentifier,
  RawPeriod,
  RawQuantity,
  RawReference,
  RawResource,
  RawValues,
} from '../base/raw';
import type { TaskIntent, TaskPriority, TaskStatus } from './taskStatus';

/** An input or output: `type` names its meaning, one "value…" key holds its value. */
export type TaskEntry = { type?: RawCodeableConcept } & Partial<RawValues>;

export type RelatedTask = {
  relationship?: string;
  task?: RawReference;
  offsetDuration?: RawQuantity;
};

export type RawTask = RawResource & {
  status?: TaskStatus;
  intent?: TaskIntent;
  priority?: TaskPriority;
  businessStatus?: RawCodeableConcept;
  code?: RawCodeableConcept;
  description?: string;
  /** The id of the plan's action that the task was built from. */
  definitionUri?: string;
  groupIdentifier?: RawIdentifier;
  basedOn?: RawReference[];
  partOf?: RawReference[];
  focus?: RawReference;
  for?: RawReference;
  owner?: RawReference;
  requester?: { agent?: RawReference; onBehalfOf?: RawReference };
  performerType?: RawCodeableConcept[];
  executionPeriod?: RawPeriod;
  restriction?: { period?: RawPeriod };
  input?: TaskEntry[];
  output?: TaskEntry[];
};
