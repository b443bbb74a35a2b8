/*
 * Creates a care plan, fills it from the references passed in, copies data from the plan
 * definition if there is one, and applies the options last. That order matters: initialStatus
 * replaces the 'active' status set at construction. Nearly all values go through the setters of
 * CarePlanWrapper, which decide whether a value becomes a field, an identifier or an extension of
 * the resource.
 */
import { Extension } from '../base/extension';
import type { RawReference } from '../base/raw';
import { type Referable, Reference } from '../base/reference';
import { Resource } from '../base/resource';
import { CarePlanState, type CarePlanStatus } from './carePlanCodes';
import { CAREPLAN_BANNER_IMAGE_EXT_URL } from './carePlanExtensionUrls';
import { CarePlanWrapper } from './carePlanWrapper';
import { PLANDEFINITION_COMPOSITION_EXT_URL } from './planExtensionUrls';
import type { RawPlanDefinition, TaskInitialInputOutput } from './rawPlans';

type CarePlanOptions = {
  needsDetails?: boolean;
  appointmentDate?: string;
  registrationCode?: string;
  initialStatus?: CarePlanStatus;
  taskInitialInputOutput?: TaskInitialInputOutput;
};

/** Builds the record of a person's use of a PlanDefinition. */
export function buildCarePlan(
  patient: Referable,
  careTeam: Referable,
  author: Referable,
  planDefinition: RawPlanDefinition | Resource<RawPlanDefinition> | null | undefined,
  id?: string,
  groupId?: string | null,
  options: CarePlanOptions = {},
): CarePlanWrapper {
  const carePlan = new CarePlanWrapper({ id, intent: 'plan', status: 'active' });
  if (patient) carePlan.subject = Reference.to(patient);
  if (careTeam) carePlan.careTeam = Reference.to(careTeam);
  if (author) carePlan.author = Reference.to(author);
  carePlan.state = CarePlanState.invited;
  // An explicit group id wins, then the id of the care plan itself: id 'c' with groupId null gives
  // 'c'. Without either, the group id is set to null.
  carePlan.groupId = groupId ?? id ?? null;
  if (planDefinition) {
    // followPlan reads raw fields, so a wrapper is unwrapped first.
    const plan = planDefinition instanceof Resource ? planDefinition.resource : planDefinition;
    followPlan(carePlan, plan);
  }

  const { needsDetails, appointmentDate, registrationCode, initialStatus } = options;
  // Falsy options are skipped, so an empty registrationCode writes nothing and selfSignup stays
  // false.
  if (needsDetails) carePlan.needsDetails = true;
  if (appointmentDate) carePlan.appointmentDate = appointmentDate;
  if (registrationCode) carePlan.registrationCode = registrationCode;
  if (initialStatus) carePlan.status = initialStatus;
  if (options.taskInitialInputOutput) {
    carePlan.taskInitialInputOutput = options.taskInitialInputOutput;
  }
  return carePlan;
}

function followPlan(carePlan: CarePlanWrapper, plan: RawPlanDefinition): void {
  carePlan.definition = [Reference.to(plan)];
  carePlan.title = plan.title;
  carePlan.description = plan.description;
  if (plan.type) carePlan.category = plan.type;
  // The period starts at the moment of the call, in UTC, and has no end.
  carePlan.period = { start: new Date().toISOString() };
  // Extensions without a valueReference are dropped, as flatMap flattens the empty array away.
  carePlan.supportingInfo = Extension.getExtensions(
    plan,
    PLANDEFINITION_COMPOSITION_EXT_URL,
  ).flatMap(({ valueReference }) => valueReference ?? []);

  // PlanDefinition and CarePlan use the same extension URL for the banner image.
  const banner = Extension.getExtensionValue<RawReference>(plan, CAREPLAN_BANNER_IMAGE_EXT_URL);
  if (banner) carePlan.bannerImage = banner;
}
