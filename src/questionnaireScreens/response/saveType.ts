/**
 * Values equal their keys, so the derived type accepts plain strings such as `'submit'`.
 */
export const SaveType = {
  submit: 'submit',
  autoSave: 'autoSave',
  saveAndExit: 'saveAndExit',
} as const;

export type SaveType = keyof typeof SaveType;
