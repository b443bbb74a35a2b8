/**
 * Maps each gender identity code to its label. Every key repeats the entry's `code`, so a stored
 * code finds its entry directly, and the two must change together.
 */
export const GENDER_IDENTITY_CODES = {
  male: { code: 'male', display: 'Male' },
  female: { code: 'female', display: 'Female' },
  'non-binary': { code: 'non-binary', display: 'Non-binary' },
  'transgender-male': { code: 'transgender-male', display: 'Transgender female-to-male' },
  'transgender-female': { code: 'transgender-female', display: 'Transgender male-to-female' },
  other: { code: 'other', display: 'Other' },
  'non-disclose': { code: 'non-disclose', display: 'Prefer not to state' },
} as const;
