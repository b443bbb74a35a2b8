/**
 * Holds a fixed table of languages and finds a language's English label, its own name for itself
 * and its writing direction by code. The table stays private to the module; callers reach it
 * through `Languages`, whose lookups share one search. The pseudo-locale is a row like the others,
 * so lookups resolve it, while the list leaves it out unless asked.
 */
type Language = {
  readonly value: string;
  readonly label: string;
  readonly endonym: string;
  readonly rtl: boolean;
};

// Some endonyms end in a left-to-right mark, so that what follows them stays on their right.
const rows: readonly Language[] = [
  { value: 'am', label: 'Amharic', endonym: 'ኣማርኛ\u200e', rtl: false },
  { value: 'ar', label: 'Arabic', endonym: 'العربية', rtl: true },
  { value: 'de', label: 'German', endonym: 'Deutsch', rtl: false },
  { value: 'en', label: 'English', endonym: 'English', rtl: false },
  { value: 'es', label: 'Spanish', endonym: 'Español', rtl: false },
  { value: 'fa', label: 'Farsi', endonym: 'فارسی', rtl: true },
  { value: 'fr', label: 'French', endonym: 'Français', rtl: false },
  { value: 'hi', label: 'Hindi', endonym: 'हिन्दी', rtl: false },
  { value: 'ike', label: 'Inuktitut', endonym: 'ᐃᓄᒃᑎᑐᑦ\u200e', rtl: false },
  { value: 'ikt', label: 'Inuinnaqtun', endonym: 'Inuinnaqtun', rtl: false },
  { value: 'ko', label: 'Korean', endonym: '한국어', rtl: false },
  { value: 'labr1244', label: 'Nunatsiavummiutut', endonym: 'Nunatsiavummiutut', rtl: false },
  { value: 'moe', label: 'Innu-aimun', endonym: 'Innu-aimun', rtl: false },
  { value: 'pa', label: 'Punjabi', endonym: 'ਪੰਜਾਬੀ', rtl: false },
  { value: 'sw', label: 'Swahili', endonym: 'Swahili', rtl: false },
  { value: 'ti', label: 'Tigrinya', endonym: 'ትግርኛ\u200e', rtl: false },
  { value: 'tl', label: 'Tagalog', endonym: 'Tagalog', rtl: false },
  { value: 'vi', label: 'Vietnamese', endonym: 'Tiếng Việt', rtl: false },
  { value: 'zh-CN', label: 'Chinese (Simplified)', endonym: '中文(简体)', rtl: false },
  { value: 'zh-TW', label: 'Chinese (Traditional)', endonym: '中文(繁體)', rtl: false },
  { value: 'ewo', label: 'Pseudolocalized', endonym: 'Pseudolocalized', rtl: false },
];

/** The pseudo-locale. Its texts are English, with letters replaced by look-alikes. */
export const pseudoLocale = 'ewo';

/**
 * Gives undefined for a code without a row, so the lookups below choose their own fallback. A bare
 * 'zh' finds nothing, because only 'zh-CN' and 'zh-TW' have rows.
 */
const find = (code: string) => rows.find(({ value }) => value === code);

/** Codes are compared exactly, letter case included. */
export const Languages = {
  // With true this returns the table itself, not a copy, so a caller must not sort or change it in
  // place.
  all: (includePseudoLocale = false): readonly Language[] =>
    includePseudoLocale ? rows : rows.filter(({ value }) => value !== pseudoLocale),
  getLabel: (code: string): string => find(code)?.label ?? code,
  getEndonym: (code: string): string => find(code)?.endonym ?? code,
  // Undefined means an unknown code, as distinct from false for a known left-to-right language.
  isRtl: (code: string): boolean | undefined => find(code)?.rtl,
};
