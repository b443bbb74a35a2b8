import type { RawQuestionnaire, RawQuestionnaireItem } from '@/fhir';

/**
 * Returns a copy of the questionnaire with only the chosen items, their members and the groups
 * around them.
 */
export function subset(
  questionnaire: RawQuestionnaire,
  linkIds: readonly string[],
): RawQuestionnaire {
  const { item } = questionnaire;
  return item ? { ...questionnaire, item: choose(item, linkIds) } : { ...questionnaire };
}

function choose(
  items: readonly RawQuestionnaireItem[],
  linkIds: readonly string[],
): RawQuestionnaireItem[] {
  return items.flatMap((item) => {
    if (linkIds.includes(item.linkId ?? '')) return item;
    const chosen = choose(item.item ?? [], linkIds);
    return chosen.length > 0 ? { ...item, item: chosen } : [];
  });
}
