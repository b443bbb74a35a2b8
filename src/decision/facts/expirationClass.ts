/**
 * Keeps the time windows for each kind of question in one table, from which the type of the names,
 * an enum-like object and the labelled info records are derived. A new kind therefore needs only a
 * new entry there. An entry may leave out either window, which then stays undefined in the info
 * record.
 */
type Window = { value: number; unit: 'minutes' | 'days' | 'months' };
type Windows = { label: string; confirmAfter?: Window; expireAfter?: Window };

/**
 * Checking with `satisfies` keeps the exact keys; declared as a plain Record, the table would
 * reduce `ExpirationClass` to string.
 */
const windows = {
  ChestPain: {
    label: 'Chest Pain/SOB',
    confirmAfter: { value: 1, unit: 'minutes' },
    expireAfter: { value: 2, unit: 'days' },
  },
  Symptom: { label: 'Constitutional Symptoms', confirmAfter: { value: 14, unit: 'days' } },
  OngoingCondition: { label: 'Ongoing Condition', confirmAfter: { value: 6, unit: 'months' } },
  StopBang: { label: 'Stop-Bang', confirmAfter: { value: 3, unit: 'months' } },
  Medication: { label: 'Medication', confirmAfter: { value: 7, unit: 'days' } },
  Specialist: { label: 'Specialist', confirmAfter: { value: 12, unit: 'months' } },
  FamilyDisease: { label: 'Family Disease', confirmAfter: { value: 12, unit: 'months' } },
  Metric: { label: 'Metric (e.g. EQ5D)', expireAfter: { value: 1, unit: 'minutes' } },
  AboutThisVisit: {
    label: 'About this Visit (e.g. WCB)',
    confirmAfter: { value: 1, unit: 'days' },
  },
  Tracker: { label: 'Tracker', expireAfter: { value: 1, unit: 'minutes' } },
} as const satisfies Record<string, Windows>;

/** Kind of question that determines when an answer has to be confirmed and when it expires. */
export type ExpirationClass = keyof typeof windows;

/**
 * `Object.fromEntries` forgets which keys it was given, so the cast restores them.
 */
export const ExpirationClass = Object.fromEntries(
  Object.keys(windows).map((name) => [name, name]),
) as { [Name in ExpirationClass]: Name };

export const ExpirationClassInfo = Object.fromEntries(
  Object.entries<Windows>(windows).map(([name, { label, confirmAfter, expireAfter }]) => [
    name,
    {
      label: `${label} (${abbreviate(confirmAfter)}/${abbreviate(expireAfter)})`,
      confirmAfter,
      expireAfter,
    },
  ]),
) as Record<ExpirationClass, Windows>;

function abbreviate(window: Window | undefined): string {
  return window ? `${window.value}${window.unit.charAt(0)}` : '-';
}
