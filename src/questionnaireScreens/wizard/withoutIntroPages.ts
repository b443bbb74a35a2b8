import type { Questionnaire } from '@/questionnaire/engine';

/** Hides the introduction pages. A saved response still contains the answers of all pages. */
export function withoutIntroPages(questionnaire: Questionnaire): Questionnaire {
  const groups = questionnaire.groups.filter(({ isIntroPage }) => !isIntroPage);
  return Object.create(questionnaire, { groups: { value: groups } });
}
