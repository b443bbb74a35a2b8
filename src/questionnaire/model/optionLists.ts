// Stored answers contain the codes of the options, so not even a space in a code may change.

export type CodeOption = { code: string; display: string };
/**
 * The array is readonly, but its entries are not. The `options` setter of QuestionItem puts these
 * same objects into the resource, so changing one there would change the list for every user.
 */
type Options = readonly CodeOption[];

/**
 * Here the label is also the stored code, so rewording a label would change the code as well.
 */
const namedByCode = (code: string): CodeOption => ({ code, display: code });

export const FREQUENCY_OPTIONS: Options = [
  { code: 'perHr', display: 'per hour' },
  { code: 'perDay', display: 'per day' },
  { code: 'perWeek', display: 'per week' },
  { code: 'perMonth', display: 'per month' },
  { code: 'perYear', display: 'per year' },
];

/**
 * The capitals in 'mL' and 'mEq' are part of the codes. `listedCodes` ignores case when it
 * compares, but returns the spelling of its defaults.
 */
export const DOSE_OPTIONS: Options = [
  'mcg',
  'mg',
  'grams',
  'mL',
  'units',
  'mEq',
  'puffs',
  'nebs',
  'suppository',
  'cream',
  'sprays',
  'patch',
  'teaspoon',
  'drops',
].map(namedByCode);

/**
 * Runs from the shortest unit to the longest.
 */
export const DURATION_OPTIONS: Options = [
  'seconds',
  'minutes',
  'hours',
  'days',
  'weeks',
  'months',
  'years',
].map(namedByCode);

/**
 * Codes are stored in lower case apart from their labels, so a label's capitals can change without
 * touching answers.
 */
export const PROCEDURE_PROBLEM_OPTIONS: Options = [
  { code: 'difficult intubation', display: 'Difficult intubation' },
  { code: 'anaphylaxis', display: 'Anaphylaxis' },
  { code: 'malignant hyperthermia', display: 'Malignant Hyperthermia' },
  { code: 'persistent nausea/vomiting', display: 'Persistent nausea/vomiting' },
  { code: 'confusion', display: 'Confusion' },
  { code: 'rash', display: 'Rash' },
  { code: 'breathing problem', display: 'Breathing problem' },
  { code: 'difficult to wake up', display: 'Difficult to wake up' },
];

/**
 * Serves two members of `evchProcedure`, so an edit here affects both.
 */
export const PROCEDURE_PHYSICAL_PROBLEM_OPTIONS: Options = [
  { code: 'nausea/vomiting', display: 'Nausea/vomiting' },
  { code: 'pain', display: 'Pain' },
  { code: 'allergy to medication', display: 'Allergy to medication' },
  { code: 'allergy to anesthetic', display: 'Allergy to anesthetic' },
  { code: 'difficulty with breathing/airway', display: 'Difficulty with breathing/airway' },
];

/**
 * Codes cannot be derived by lowercasing the labels: 'anxiety about IVs or needles' keeps its
 * capitals.
 */
export const PROCEDURE_ANXIETY_PROBLEM_OPTIONS: Options = [
  {
    code: 'distressing experience going off to sleep',
    display: 'Distressing experience going off to sleep',
  },
  { code: 'distressing experience waking up', display: 'Distressing experience waking up' },
  {
    code: 'anxiety about breathing through the mask',
    display: 'Anxiety about breathing through the mask',
  },
  { code: 'anxiety about IVs or needles', display: 'Anxiety about IVs or needles' },
  {
    code: 'anxiety about the whole anesthetic experience',
    display: 'Anxiety about the whole anesthetic experience',
  },
];

/**
 * Codes of several words have hyphens here, unlike the spaces in the procedure lists.
 */
export const CONTACT_RELATIONSHIP_OPTIONS: Options = [
  { code: 'spouse', display: 'Spouse' },
  { code: 'child', display: 'Child' },
  { code: 'parent', display: 'Parent' },
  { code: 'aunt', display: 'Aunt' },
  { code: 'uncle', display: 'Uncle' },
  { code: 'cousin', display: 'Cousin' },
  { code: 'sibling', display: 'Sibling' },
  { code: 'grandparent', display: 'Grandparent' },
  { code: 'other-family-member', display: 'Other family member' },
  { code: 'legal-guardian', display: 'Legal guardian' },
  { code: 'friend', display: 'Friend' },
  { code: 'neighbour', display: 'Neighbour' },
  { code: 'other', display: 'Other' },
];
