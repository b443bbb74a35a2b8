/*
 * Translates between a FHIR dosage and the form's values for route, strength, rate and frequency.
 * Loading goes through fromFhir and building a dosage from values alone through toFhir. An edit
 * goes through applyChanges, which runs the stored dosage through both to find out what the user
 * changed. The form can express only a few timings, so any other timing travels inside the value
 * and comes back as it was.
 */
import {
  getCFC,
  isDeepEqual,
  type RawCodeableConcept,
  type RawDosage,
  type RawQuantity,
  type RawTiming,
  timingCodes,
} from '@/fhir';
import type { OptionAnswer } from '@/questionnaire/answers';
import { stringOrUndefined } from '@/vocabulary';
import { readDecimal, type Typed, withoutGrouping } from '../quantities/conversions';
import { conceptShape } from '../resources/resourceFields';

/**
 * The first three have a coded timing, the next two need a count, and "asNeeded" is saved as a
 * flag and not as a timing.
 */
export const frequencyCodes = [
  'qd',
  'bid',
  'q6h',
  'nTimesDaily',
  'oncePerNHours',
  'asNeeded',
] as const;

/**
 * Code of the option for a stored timing that matches none of `frequencyCodes`. The option's field
 * `original` holds the timing.
 */
export const STORED_FREQUENCY = 'stored';

type Frequency = OptionAnswer & { original?: RawTiming };
type Count = { value?: Typed };

export type DosageValue = {
  route?: OptionAnswer | null;
  /** The strength, such as "200 mg". */
  dose?: OptionAnswer | null;
  /** How much is taken at once: a number and a product form, such as 1 "tablet". */
  rate?: { value?: Typed; code?: string | null } | null;
  frequency?: Frequency | null;
  /**
   * Used only with "nTimesDaily" and "oncePerNHours".
   */
  frequencyUnit?: Count | null;
};

const quantityShape = { value: 'scalar', code: 'string' } as const;

/** The fields of a dosage that the converter reads, with their types. */
export const dosageShape = {
  route: conceptShape,
  doseAndRate: [{ doseQuantity: quantityShape, rateQuantity: quantityShape }],
  timing: {
    code: conceptShape,
    repeat: { frequency: 'scalar', period: 'scalar', periodUnit: 'string' },
  },
} as const;

const { qd, bid, q6h } = timingCodes;
const findTimingCode = (code: string | undefined) =>
  [qd, bid, q6h].find((concept) => getCFC(concept) === code);

/**
 * Only the first coding counts, and a concept without codings gives undefined even if it has a
 * text. The text serves as the label when the coding has no display.
 */
export function conceptToOption(concept: RawCodeableConcept | undefined): OptionAnswer | undefined {
  const [coding] = concept?.coding ?? [];
  return (
    coding && { value: coding.code, label: stringOrUndefined(coding.display ?? concept?.text) }
  );
}

/**
 * Writes a single coding with code and display. Further codings of a stored concept are not
 * carried by the option, which is one reason why applyChanges replaces only what was edited.
 */
export function optionToConcept({ value, label }: OptionAnswer): RawCodeableConcept {
  return { coding: [{ code: value, display: label }], text: label };
}

const routeFromFhir = ({ route }: RawDosage) => conceptToOption(route);

function doseAndRateFromFhir({ doseAndRate }: RawDosage): Pick<DosageValue, 'dose' | 'rate'> {
  // The form handles just the first entry. applyChanges keeps the others.
  const { doseQuantity, rateQuantity } = doseAndRate?.[0] ?? {};
  // A value of 200 with the code "mg" gives "200 mg", and a code alone gives just that code. With
  // neither, the trimmed text is empty and the dose stays undefined.
  const strength = `${doseQuantity?.value ?? ''} ${doseQuantity?.code ?? ''}`.trim();
  return { dose: strength ? { value: strength, label: strength } : undefined, rate: rateQuantity };
}

function frequencyAndUnitFromFhir({
  asNeededBoolean,
  timing,
}: RawDosage): Pick<DosageValue, 'frequency' | 'frequencyUnit'> {
  // The flag is checked first because the form has a single frequency, so a dosage with both flag
  // and timing loads as needed.
  if (asNeededBoolean) return { frequency: { value: 'asNeeded', label: 'As needed' } };
  if (!timing) return {};
  if (findTimingCode(getCFC(timing.code))) return { frequency: conceptToOption(timing.code) };

  // A timing with an unknown code is not read by its repeat, even if that would fit, because
  // saving it as a count would lose the code.
  const { frequency, period, periodUnit } = (timing.code ? undefined : timing.repeat) ?? {};
  // Only a period of exactly one day fits this option. Twice in 3 days fails the check and ends up
  // as a stored timing.
  if (periodUnit === 'd' && period === 1 && frequency) {
    return {
      frequency: { value: 'nTimesDaily', label: 'Number of times daily' },
      frequencyUnit: { value: String(frequency) },
    };
  }
  // Once in 8 hours gives the count "8". Twice in 8 hours, or a period of 1.5 hours, cannot be
  // expressed and is kept as stored.
  if (periodUnit === 'h' && frequency === 1 && Number.isInteger(period)) {
    return {
      frequency: { value: 'oncePerNHours', label: 'Once every number of hours' },
      frequencyUnit: { value: String(period) },
    };
  }
  return { frequency: { value: STORED_FREQUENCY, original: timing } };
}

function fromFhir(dosage: RawDosage | undefined): DosageValue | null {
  if (!dosage) return null;
  return {
    route: routeFromFhir(dosage),
    ...doseAndRateFromFhir(dosage),
    ...frequencyAndUnitFromFhir(dosage),
  };
}

/**
 * Splits a strength into its number and its unit. "1,000 mg" becomes 1000 and "mg".
 * "5 mg/325 mg" becomes 5 and "mg/325 mg".
 */
function doseToFhir({
  value = '',
  label,
}: {
  value?: string | number;
  label?: string;
}): RawQuantity {
  // A numeric value has its unit in the label, so there is nothing to split.
  if (typeof value === 'number') return { value, code: label };
  // The medication database writes numbers the English way, as in "1,000.5".
  const text = withoutGrouping(value, 'en');
  // Takes digits with at most one decimal mark from the start of the text. "1,000 mg" has become
  // "1000 mg" by now, so the number is "1000" and the rest, trimmed, is "mg".
  const [number = ''] = /^\d*[.,]?\d+/.exec(text) ?? [];
  // Without a leading number the value is left out, since Number("") would save it as 0.
  return {
    ...(number && { value: Number(readDecimal(number)) }),
    code: text.slice(number.length).trim(),
  };
}

function frequencyToFhirRepeat(
  frequency?: Frequency | null,
  count?: Count | null,
): RawTiming | undefined {
  const number = Number(count?.value);
  switch (frequency?.value) {
    case 'nTimesDaily':
      return { repeat: { period: 1, periodUnit: 'd', frequency: number } };
    case 'oncePerNHours':
      return { repeat: { period: number, periodUnit: 'h', frequency: 1 } };
    // Covers a missing frequency and "asNeeded", which toFhir writes as a flag.
    default:
      return undefined;
  }
}

function frequencyToFhirTiming(
  frequency?: Frequency | null,
  count?: Count | null,
): RawTiming | undefined {
  // This comes first because neither step below knows the stored option, and its timing would be
  // lost.
  if (frequency?.value === STORED_FREQUENCY) return frequency.original;
  const code = findTimingCode(frequency?.value);
  return code ? { code } : frequencyToFhirRepeat(frequency, count);
}

function toFhir({ route, dose, rate, frequency, frequencyUnit }: DosageValue): RawDosage {
  const rateQuantity = rate && { value: Number(rate.value), code: rate.code ?? undefined };
  // Strength and rate share one doseAndRate entry and are written only if both are present. The
  // flag and the timing exclude each other.
  return {
    ...(route && { route: optionToConcept(route) }),
    ...(dose &&
      rateQuantity && { doseAndRate: [{ doseQuantity: doseToFhir(dose), rateQuantity }] }),
    ...(frequency?.value === 'asNeeded'
      ? { asNeededBoolean: true }
      : { timing: frequencyToFhirTiming(frequency, frequencyUnit) }),
  };
}

/**
 * A stored strength of 5 mg with a system loads as "5 mg" and converts back without the system.
 * Compared directly with the stored quantity it would look edited. Compared after the same
 * conversion it does not, so the system is kept.
 */
function applyChanges(stored: RawDosage, value: DosageValue): RawDosage {
  // Compare the new value with the stored one after the same conversion, so that only the user's
  // edits count as changes.
  const before = toFhir(fromFhir(stored) ?? {});
  const after = toFhir(value);
  const isEdited = (read: (dosage: RawDosage) => unknown) =>
    !isDeepEqual(read(before), read(after));

  const dosage = { ...stored };
  // Only the code is compared, so a label that differs does not replace the stored route.
  if (isEdited(({ route }) => getCFC(route))) dosage.route = after.route;
  // Both fields are set together, so that switching to a timing clears the flag and switching to
  // as needed clears the timing.
  if (isEdited(({ asNeededBoolean, timing }) => asNeededBoolean ?? timing)) {
    dosage.asNeededBoolean = after.asNeededBoolean;
    dosage.timing = after.timing;
  }
  // Each quantity is checked by itself, so a new rate leaves the stored strength alone. The
  // entries are read again in each pass, so the second pass builds on the result of the first.
  for (const quantity of ['doseQuantity', 'rateQuantity'] as const) {
    const read = ({ doseAndRate }: RawDosage) => doseAndRate?.[0]?.[quantity];
    const [first, ...others] = dosage.doseAndRate ?? [];
    // Builds a new array and entry, because the copy above is shallow and still shares them with
    // the stored dosage.
    if (isEdited(read)) dosage.doseAndRate = [{ ...first, [quantity]: read(after) }, ...others];
  }
  return dosage;
}

/** Converts between the values of the medication form and a FHIR dosage. */
export const MedicationDosageConverter = {
  routeFromFhir,
  doseAndRateFromFhir,
  frequencyAndUnitFromFhir,
  fromFhir,
  doseToFhir,
  frequencyToFhirRepeat,
  frequencyToFhirTiming,
  toFhir,
  applyChanges,
};
