/*
 * Wraps a raw plan resource and answers questions about its actions, participants, related plans
 * and settings. Most action queries start from actionsFlattened, which wraps the raw actions anew
 * and walks the tree, and then narrow the list by task type or task input. Settings are stored as
 * extensions and read by URL, partly through declared properties and partly through
 * extensionValue, with defaults filled in where a getter promises a complete object. Sorting is
 * delegated to functions that work on the list passed in, not on the plan's own actions.
 */
import { alwaysArray } from '../base/alwaysArray';
import { getCFC } from '../base/codeableConcept';
import { Extension } from '../base/extension';
import { extensionProperty } from '../base/properties';
import type { RawCodeableConcept, RawCoding, RawReference } from '../base/raw';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import { inputCodes } from '../tasks/taskCodes';
import { TaskTypes } from '../tasks/taskTypes';
import { participants } from './actionCodes';
import { compareActions, orderPhasesAndMilestones, sortActions } from './actionOrder';
import { Milestones, PlanElements, PlanTypes, RelatedArtifactTypes } from './planCodes';
import {
  DEFAULT_INVITE_CONFIG,
  DEFAULT_SIGNUP_CONFIG,
  type InviteConfig,
  type SignupConfig,
} from './planConfig';
import { PlanDefinitionAction } from './planDefinitionAction';
import * as urls from './planExtensionUrls';
import type { ActionParticipant, RawPlanDefinition, RawPlanDefinitionAction } from './rawPlans';

type Concepts = RawCodeableConcept | readonly RawCodeableConcept[];

/** The published template of a care programme. */
export class PlanDefinition extends withProperties(
  DomainResource<RawPlanDefinition>,
  ['action', 'description', 'purpose', 'relatedArtifact', 'status', 'title', 'type'],
  {
    author: extensionProperty(urls.AUTHOR_EXT_URL, 'valueReference'),
    public: extensionProperty(urls.PUBLIC_EXT_URL, 'valueBoolean'),
    targetApp: extensionProperty(urls.TARGET_APP_EXT_URL, 'valueReference'),
    bannerImage: extensionProperty(urls.PLANDEFINITION_BANNER_IMAGE_EXT_URL, 'valueReference'),
  },
) {
  static readonly resourceType = 'PlanDefinition';
  static readonly PlanTypes = PlanTypes;
  static readonly RelatedArtifactTypes = RelatedArtifactTypes;
  static readonly PlanElements = PlanElements;
  static readonly Milestones = Milestones;
  static readonly DEFAULT_INVITE_CONFIG = DEFAULT_INVITE_CONFIG;
  static readonly DEFAULT_SIGNUP_CONFIG = DEFAULT_SIGNUP_CONFIG;

  /**
   * Only the first coding counts, further codings of the type are ignored.
   */
  get planType(): RawCoding | undefined {
    return this.type?.coding?.[0];
  }

  /** Creates new objects on every read. Assigning to their fields does not change the resource. */
  get actions(): PlanDefinitionAction[] {
    return this.action?.map((action) => new PlanDefinitionAction(action)) ?? [];
  }

  /** All actions, also nested ones: each action, then its children in reverse order. */
  get actionsFlattened(): PlanDefinitionAction[] {
    // Each top-level action brings its whole subtree, so the subtrees keep the order of the plan
    // while the children inside them are reversed.
    return this.actions.flatMap(withDescendants);
  }

  /**
   * The result has its parentAction set, because children are wrapped together with their parent.
   * An action stored without an id gets one from newId() at each read, so do not keep such an id
   * for a later lookup.
   */
  findAction(id: string): PlanDefinitionAction | undefined {
    return this.actionsFlattened.find((action) => action.id === id);
  }

  /**
   * An action matches if its first code equals one of the given codes. Pass false for flattened to
   * look at top-level actions only.
   */
  filterActionsByCode(codes: Concepts, flattened = true): PlanDefinitionAction[] {
    return this.actionsWithCode(flattened).filter((action) => isOneOfType(action, codes));
  }

  /**
   * Not the full complement of filterActionsByCode: actions without a code appear in neither
   * result.
   */
  filterOutActionsByCode(codes: Concepts, flattened = true): PlanDefinitionAction[] {
    return this.actionsWithCode(flattened).filter((action) => !isOneOfType(action, codes));
  }

  private actionsWithCode(flattened: boolean): PlanDefinitionAction[] {
    return (flattened ? this.actionsFlattened : this.actions).filter(({ code }) => code);
  }

  get optionalTrackerActions(): PlanDefinitionAction[] {
    return this.actionsFlattened.filter((action) => action.isOptionalTrackerAction());
  }

  get educationalMaterialAction(): PlanDefinitionAction | undefined {
    return this.filterActionsByCode(TaskTypes.readEducationalMaterial)[0];
  }

  /**
   * Collects the references action by action in flattened order. Inputs without a valueReference
   * vanish, since flatMap unfolds the empty array, and repeated references are kept.
   */
  questionnaireFamiliesByCode(codes: Concepts): RawReference[] {
    return this.filterActionsByCode(codes)
      .flatMap((action) => action.getTaskInputsForType(inputCodes.questionnaireFamily))
      .flatMap(({ valueReference }) => valueReference ?? []);
  }

  get completeQuestionnaireFamilies(): RawReference[] {
    return this.questionnaireFamiliesByCode(TaskTypes.completeQuestionnaire);
  }

  get trackerFamilies(): RawReference[] {
    return this.questionnaireFamiliesByCode([TaskTypes.erasTracker, TaskTypes.tracker]);
  }

  get onlineConsentQuestionnaireFamilies(): RawReference[] {
    return this.questionnaireFamiliesByCode(TaskTypes.onlineConsent);
  }

  /**
   * Looks at the inputs of nested actions too, whatever the task type, and accepts two input
   * codes.
   */
  get decisionSupportModules(): RawReference[] {
    const codes = [inputCodes.decisionSupportModule.code, inputCodes.recommendIf.code];
    return this.actionsFlattened
      .flatMap(({ taskInputs }) => taskInputs)
      .filter(({ type }) => codes.includes(getCFC(type) ?? ''))
      .flatMap(({ valueReference }) => valueReference ?? []);
  }

  /** The first participant of each role. */
  get participants(): ActionParticipant[] {
    const all = this.actionsFlattened.flatMap(({ participant }) => participant ?? []);
    // This list runs parallel to the participants, so the same index refers to the same person in
    // both.
    const roles = all.map(({ role }) => getCFC(role));
    // Keeps an entry only where its role code occurs for the first time. For the codes x, y, x
    // indexOf gives 0, 1, 0, so the entry at position 2 is dropped. Participants whose code is
    // undefined count as one role.
    return all.filter((_, position) => roles.indexOf(roles[position]) === position);
  }

  isCaregiver(): boolean {
    return this.participants.some(({ type }) => type === participants.relatedPerson.code);
  }

  /**
   * One related artifact of the predecessor type is enough, and a plan without related artifacts
   * is not a branch.
   */
  isBranchPlan(): boolean {
    const { code } = RelatedArtifactTypes.predecessor;
    return this.relatedArtifact?.some(({ type }) => type === code) ?? false;
  }

  /**
   * Keeps the positions of relatedArtifact, so an artifact without a resource leaves undefined in
   * the list. A plan without the field gives undefined, not an empty list.
   */
  get relatedArtifactResources(): (RawReference | undefined)[] | undefined {
    return this.relatedArtifact?.map(({ resource }) => resource);
  }

  get firstRelatedArtifact() {
    return this.relatedArtifact?.[0];
  }

  /**
   * The order of relatedArtifact matters here, as only the first entry is read.
   */
  get nextPlanDefinition(): RawReference | undefined {
    return this.firstRelatedArtifact?.resource;
  }

  /**
   * Builds a new object, so the shared defaults stay untouched. The merge is shallow: a stored {
   * practitioner: 'skip' } replaces that one field, while a stored object value such as sendButton
   * is taken whole.
   */
  get inviteConfig(): InviteConfig {
    return {
      ...DEFAULT_INVITE_CONFIG,
      ...this.extensionValue<InviteConfig>(urls.INVITE_CONFIG_EXT_URL),
    };
  }

  get signupConfig(): SignupConfig {
    return {
      ...DEFAULT_SIGNUP_CONFIG,
      ...this.extensionValue<SignupConfig>(urls.SIGNUP_CONFIG_EXT_URL),
    };
  }

  get emailConfig(): object {
    return this.extensionValue<object>(urls.EMAIL_CONFIG_EXT_URL) ?? {};
  }

  get planConfig(): object {
    return this.extensionValue<object>(urls.PLAN_CONFIG_EXT_URL) ?? {};
  }

  get phases(): RawCoding[] {
    const phases = this.extensionValue<RawCodeableConcept>(urls.PLANDEFINITION_PHASES_EXT_URL);
    return phases?.coding ?? [];
  }

  get careTeam(): unknown {
    return this.extensionValue(urls.CARE_TEAM_EXT_URL);
  }

  get helpContent(): unknown {
    return this.extensionValue(urls.PLANDEFINITION_HELP_CONTENT_EXT_URL);
  }

  get logo(): unknown {
    return this.extensionValue(urls.LOGO_EXT_URL);
  }

  /**
   * The extension may occur several times, one participant each, so this reads the whole set
   * instead of a single value.
   */
  get additionalCareTeamParticipants(): object[] {
    return Extension.getExtensions(
      this.resource,
      urls.ADDITIONAL_CARETEAM_PARTICIPANT_EXT_URL,
    ).flatMap(({ valueObject }) => valueObject ?? []);
  }

  get composition(): RawReference[] {
    return Extension.getExtensions(this.resource, urls.PLANDEFINITION_COMPOSITION_EXT_URL).flatMap(
      ({ valueReference }) => valueReference ?? [],
    );
  }

  /**
   * Called without a list it does not fall back to the actions of this plan, but returns an empty
   * array.
   */
  sortActions<A extends RawPlanDefinitionAction>(actions?: readonly A[] | null): A[] {
    return sortActions(actions);
  }

  orderPhasesAndMilestones<A extends RawPlanDefinitionAction>(list: A[]): A[] {
    return orderPhasesAndMilestones(list);
  }

  compareActions(a: RawPlanDefinitionAction, b: RawPlanDefinitionAction): number {
    return compareActions(a, b);
  }

  /**
   * T is a promise by the caller, since type arguments do not exist at run time.
   */
  private extensionValue<T = unknown>(url: string): T | undefined {
    return Extension.getExtensionValue<T>(this.resource, url);
  }
}

function withDescendants(action: PlanDefinitionAction): PlanDefinitionAction[] {
  // The copy is needed because reverse() works in place and would otherwise flip the children
  // stored on the action. For A with the children B and C this gives A, C, B, with the descendants
  // of C placed before B.
  return [action, ...[...(action.action ?? [])].reverse().flatMap(withDescendants)];
}

function isOneOfType(action: PlanDefinitionAction, types: Concepts): boolean {
  return alwaysArray(types).some((type) => action.isOfType(type));
}
