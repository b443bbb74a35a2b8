import type { Questionnaire } from '@/questionnaire/engine';

/** The same questionnaire with fewer pages: what is saved still holds the answers of all. */
export function withoutIntroPages(questionnaire: Questionnaire): Questionnaire {
  const groups = questionnaire.groups.filter(({ isIntroPage }) => !isIntroPage);
  return Object.create(questionnaire, { groups: { value: groups } });
}
