/**
 * Turns what a caregiver is to a person into what that person is to the caregiver. `rows` is the
 * only source: its first column becomes the exported list of choices, and `getInverse` looks up
 * the second. A code must stay unique in the first column, because the search stops at the first
 * match.
 */
type Relationship = Readonly<{ code: string; display: string }>;

const coding = (code: string, display: string): Relationship => ({ code, display });

// Each row: what the caregiver is to the person cared for, then the inverse relationship.
const rows: readonly (readonly [Relationship, Relationship | 'byGender'])[] = [
  [
    coding('biological-parent', 'Biological parent'),
    coding('biological-child', 'Biological child'),
  ],
  [coding('adoptive-parent', 'Adoptive parent'), coding('adoptive-child', 'Adoptive child')],
  [coding('foster-parent', 'Foster parent'), coding('foster-child', 'Foster child')],
  [coding('parent', 'Parent'), coding('child', 'Child')],
  [coding('legal-guardian', 'Legal guardian'), coding('dependant', 'Dependant')],
  [coding('child', 'Child'), coding('parent', 'Parent')],
  [coding('aunt', 'Aunt'), 'byGender'],
  [coding('uncle', 'Uncle'), 'byGender'],
  [coding('cousin', 'Cousin'), coding('cousin', 'Cousin')],
  [
    coding('other-family-member', 'Other family member'),
    coding('other-family-member', 'Other family member'),
  ],
  [coding('friend', 'Friend'), coding('friend', 'Friend')],
  [coding('neighbour', 'Neighbour'), coding('neighbour', 'Neighbour')],
  [coding('other', 'Other'), coding('other', 'Other')],
];

export const CAREGIVER_RELATIONSHIPS = rows.map(([relationship]) => relationship);

/**
 * For example, "foster-parent" gives "foster-child". A missing relationship throws, as does a code
 * found only in the second column, such as "foster-child".
 */
function getInverse(
  relationship?: { code?: string } | null,
  person?: { gender?: string } | null,
): Relationship {
  const inverse = rows.find(([{ code }]) => code === relationship?.code)?.[1];
  if (!inverse) throw new Error('Invalid relationship provided');
  // Returns a copy, so that a caller's change cannot alter the table.
  if (inverse !== 'byGender') return { ...inverse };
  // This is the gender of the person cared for, not of the caregiver. Any other or missing gender
  // ends in the neutral "nephew-niece".
  if (person?.gender === 'male') return coding('nephew', 'Nephew');
  if (person?.gender === 'female') return coding('niece', 'Niece');
  return coding('nephew-niece', 'Nephew/Niece');
}

export const CaregiverRelationship = { getInverse };
