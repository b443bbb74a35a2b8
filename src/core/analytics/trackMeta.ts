/*
 * Builds the analytics part of store actions and makes sure that only whitelisted properties get
 * into it. `trackAction` creates an action that does nothing but report, while `buildTrackMeta`
 * serves actions that also have another purpose. Both filter the properties when the action is
 * created, so `analyticsTracker` can forward the payload as it is.
 */
import { appLogger, isJsonObject } from '@/vocabulary';

type Properties = Record<string, unknown>;

/**
 * The only event properties of store actions that may be sent to the analytics service. A dot
 * separates the keys of a nested property.
 */
const ANALYTICS_PROPERTY_WHITELIST = new Set([
  'appointmentReference',
  'author',
  'carePlanReference',
  'carePlanGroupReference',
  'community',
  'confirmationModal',
  'consentFormCount',
  'custodianReference',
  'definition',
  'educationalMaterial',
  'educationalMaterialCount',
  'error',
  'error.statusCode',
  'error.statusText',
  'error.code',
  'error.description',
  'filter',
  'organizationReference',
  'page',
  'patientReference',
  'planDefinitionReference',
  'questionnaireReference',
  'questionnaireFamilyReference',
  'questionnaireResponseReference',
  'reason',
  'receivingOrgReference',
  'redirectAfterLogin',
  'referralReference',
  'registrationCode',
  'role',
  'saveType',
  'size',
  'sort',
  'drimAlert',
  'status',
  'step',
  'survey',
  'taskFocusReference',
  'taskReference',
  'taskType',
  'text',
  'tour',
  'triageLevel',
  'type',
  'userTourId',
  'tabId',
  'isInvite',
  'postEdit',
  'rating',
]);

/**
 * True if the whitelist names something below `path`: 'error' qualifies through 'error.code', but
 * 'filter' does not, as no entry begins with 'filter.'.
 */
const leadsFurther = (path: string) =>
  [...ANALYTICS_PROPERTY_WHITELIST].some((allowed) => allowed.startsWith(`${path}.`));

function isFilledRecord(value: unknown): value is Properties {
  return isJsonObject(value) && Object.keys(value).length > 0;
}

/**
 * Works depth first, with `prefix` holding the path so far. For `{ error: { code: 5, stack: 's' },
 * size: 2 }` it keeps `{ error: { code: 5 }, size: 2 }` and reports `error` as dropped.
 */
function filterProperties(
  properties: Properties,
  prefix = '',
): { kept: Properties; dropped: string[] } {
  const kept: Properties = {};
  const dropped: string[] = [];
  for (const [key, value] of Object.entries(properties)) {
    const path = prefix + key;
    // An empty object has nothing to descend into, so its own path decides, as for a plain value.
    if (!isFilledRecord(value)) {
      if (ANALYTICS_PROPERTY_WHITELIST.has(path)) kept[key] = value;
      else dropped.push(key);
      continue;
    }
    // Of a nested object, only the whitelisted properties are kept.
    const inner = leadsFurther(path)
      ? filterProperties(value, `${path}.`)
      : { kept: {}, dropped: [key] };
    if (Object.keys(inner.kept).length > 0) kept[key] = inner.kept;
    // A key can be in both results: part of its object was kept and part was dropped. Only the
    // outer key is reported, not the nested one.
    if (inner.dropped.length > 0) dropped.push(key);
  }
  return { kept, dropped };
}

function allowedProperties(properties: Properties): Properties {
  const { kept, dropped } = filterProperties(properties);
  // Dropped properties do not stop the event; it is sent with those that remain.
  if (dropped.length > 0) {
    appLogger.error(
      `Blacklisted the following analytics properties: ${dropped.join(',')}. Either add it to the whitelist or stop trying to send it to segment.`,
    );
  }
  return kept;
}

/** Builds the `meta` of a store action that `analyticsTracker` sends as an analytics event. */
export function buildTrackMeta(event: string, properties?: Properties) {
  return {
    analytics: {
      eventType: 'track' as const,
      eventPayload: { event, properties: properties && allowedProperties(properties) },
    },
  };
}

export function trackAction(event: string, properties?: Properties) {
  return { type: 'app/common/track' as const, meta: buildTrackMeta(event, properties) };
}
