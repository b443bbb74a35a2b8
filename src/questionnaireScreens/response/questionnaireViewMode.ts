/**
 * Each value equals its key, so the type derived from the keys also describes the values.
 */
export const QuestionnaireViewMode = {
  edit: 'edit',
  introduction: 'introduction',
  multiPage: 'multiPage',
  preview: 'preview',
  returning: 'returning',
  singlePage: 'singlePage',
  readOnly: 'readOnly',
  updating: 'updating',
  wizard: 'wizard',
} as const;

export type QuestionnaireViewMode = keyof typeof QuestionnaireViewMode;
