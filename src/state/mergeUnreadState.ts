import { completionTags, oldestFirst } from './completeAction';
import type { Audience, CovidAppState } from './covidAppState';
import { initialAppState } from './initialAppState';
import { kindOf, withoutRepeats } from './normalizeAudience';
import { syncIdsOf } from './syncIdsOf';

type Fields = Partial<CovidAppState>;

/** Arrays and objects that are not merged: the changed one replaces the stored one. */
type ReplacedField =
  | '_persist'
  | 'appConfig'
  | 'geolocation'
  | 'incognitoResult'
  | 'organizationWindows'
  | 'redCheckIn'
  | 'scoredTags'
  | 'submits';

/** All other arrays and objects. A new field must be merged below or be listed above to compile. */
type MergedFields = {
  [Field in keyof CovidAppState as Field extends ReplacedField
    ? never
    : NonNullable<CovidAppState[Field]> extends object
      ? Field
      : never]-?: CovidAppState[Field];
};

/**
 * Merges the changes of a page load that could not read the stored slice and so started from the
 * initial state. Collections are combined with the stored ones; plain values replace them.
 */
export function mergeUnreadState(storedFields: Fields, changedFields: Fields): Fields {
  const stored = { ...initialAppState, ...storedFields };
  const changed = { ...initialAppState, ...changedFields };
  const responseIndex = mergeResponseIndex(stored.responseIndex, changed.responseIndex);
  const changedSettings = Object.entries(changed.notificationSettings).filter(
    ([name, value]) => value !== Reflect.get(initialAppState.notificationSettings, name),
  );
  const answeredAnew = changed.facts.flatMap(syncIdsOf);
  return {
    ...changedFields,
    responseIndex,
    audience: mergeAudience(stored.audience, changed, responseIndex),
    appVisitNum: Math.max(stored.appVisitNum, changed.appVisitNum),
    facts: unionBy([...stored.facts, ...changed.facts], (fact) => JSON.stringify(fact)),
    feedItemMeta: { ...changed.feedItemMeta, ...stored.feedItemMeta },
    likes: { ...stored.likes, ...changed.likes },
    notificationSettings: {
      ...stored.notificationSettings,
      ...Object.fromEntries(changedSettings),
    },
    organizationRegistrations: unionBy(
      [...stored.organizationRegistrations, ...changed.organizationRegistrations],
      ({ organization }) => organization.reference,
    ),
    removedAnswers: [
      ...stored.removedAnswers.filter((id) => !answeredAnew.includes(id)),
      ...changed.removedAnswers,
    ],
  } satisfies Fields & MergedFields;
}

/** Of several items with the same key, keeps the last one in `items`. */
function unionBy<Item>(items: readonly Item[], keyOf: (item: Item) => unknown): Item[] {
  return [...new Map(items.map((item) => [keyOf(item), item])).values()];
}

type ResponseIndex = CovidAppState['responseIndex'];

function mergeResponseIndex(stored: ResponseIndex, changed: ResponseIndex): ResponseIndex {
  const merged = Object.entries(changed).map(([actionId, entries]) => [
    actionId,
    unionBy([...(stored[actionId] ?? []), ...entries], (entry) => entry.responseReference).sort(
      oldestFirst,
    ),
  ]);
  return { ...stored, ...Object.fromEntries(merged) };
}

/**
 * Merges audience tags. A newer tag replaces the stored ones with the same prefix: if both stayed,
 * the advice could match either of them.
 */
function mergeAudience(
  stored: Audience,
  { audience, scoredTags = [] }: CovidAppState,
  responseIndex: ResponseIndex,
): Audience {
  const overlay = (older: Audience, newer: Audience) => [
    ...older.filter((tag) => !newer.map(kindOf).includes(kindOf(tag))),
    ...newer,
  ];
  const unscored = stored.filter((tag) => !scoredTags.includes(tag));
  const counters = Object.entries(responseIndex).flatMap((action) => completionTags(...action));
  return withoutRepeats(overlay(overlay(unscored, audience), counters));
}
