/*
 * Wraps what a patient reports taking and turns its first dosage into short texts for dose, rate
 * and timing. The display getters read the dosage list afresh, so a call to addDosage shows in
 * them at once. Start and end date share one effectivePeriod object, which both setters rebuild
 * through setEffectivePeriod.
 */
import type { ValueOf } from '@/vocabulary';
import type {
  RawAnnotation,
  RawCodeableConcept,
  RawCoding,
  RawPeriod,
  RawQuantity,
  RawReference,
  RawResource,
} from '../base/raw';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import { convertFhirTimeUnitToMoment } from '../tasks/timeUnits';
import type { RawDosage } from './rawDosage';

export const MedicationStatementTaken = {
  yes: 'y',
  no: 'n',
  unknown: 'unk',
  notApplicable: 'na',
} as const;
export type MedicationStatementTaken = ValueOf<typeof MedicationStatementTaken>;

export const MedicationStatementStatus = {
  active: 'active',
  completed: 'completed',
  enteredInError: 'entered-in-error',
  intended: 'intended',
  stopped: 'stopped',
  onHold: 'on-hold',
  unknown: 'unknown',
} as const;
export type MedicationStatementStatus = ValueOf<typeof MedicationStatementStatus>;

export type RawMedicationStatement = RawResource & {
  status?: string;
  taken?: string;
  subject?: RawReference;
  medicationCodeableConcept?: RawCodeableConcept;
  effectivePeriod?: RawPeriod;
  note?: RawAnnotation[];
  dosage?: RawDosage[];
};

/**
 * Uses the code of the quantity, not its unit: value 5 with code "mg" and unit "milligram" gives
 * "5 mg". The check is for undefined, so a value of 0 is still shown. Without a code, trim removes
 * the space left after the number.
 */
function displayQuantity(quantity: RawQuantity | undefined): string | null {
  if (quantity?.value === undefined) return null;
  return `${quantity.value} ${quantity.code ?? ''}`.trim();
}

/** A medication that the patient reports taking. */
export class MedicationStatement extends withProperties(
  DomainResource<RawMedicationStatement>,
  ['status', 'taken', 'subject', 'medicationCodeableConcept', 'dosage', 'extension'],
  {},
) {
  static readonly resourceType = 'MedicationStatement';

  get medication(): RawCoding | undefined {
    return this.medicationCodeableConcept?.coding?.[0];
  }

  get medicationText(): string | undefined {
    return this.medicationCodeableConcept?.text;
  }

  get effectiveStartDate(): string | undefined {
    return this.resource.effectivePeriod?.start;
  }

  /**
   * Passes the current end along, because setEffectivePeriod replaces the whole period and would
   * otherwise drop it.
   */
  set effectiveStartDate(start: string | null | undefined) {
    this.setEffectivePeriod(start, this.effectiveEndDate);
  }

  get effectiveEndDate(): string | undefined {
    return this.resource.effectivePeriod?.end;
  }

  set effectiveEndDate(end: string | null | undefined) {
    this.setEffectivePeriod(this.effectiveStartDate, end);
  }

  /**
   * Null, undefined and empty dates leave their key out instead of storing an empty value. The
   * period is a new object, so other fields it had are lost, and without either date it becomes
   * `{}`.
   */
  private setEffectivePeriod(start?: string | null, end?: string | null): void {
    this.resource.effectivePeriod = { ...(start && { start }), ...(end && { end }) };
  }

  get notes(): RawAnnotation[] | undefined {
    return this.resource.note;
  }

  /** Replaces the earlier notes. */
  addNote(note: RawAnnotation): void {
    this.resource.note = [note];
  }

  /** Replaces the earlier dosages. */
  addDosage(dosage: RawDosage): void {
    this.dosage = [dosage];
  }

  /**
   * Null means that there is no dosage, undefined that the first dosage has no dose or rate.
   */
  get doseAndRate(): RawDosage['doseAndRate'] | null {
    const [dosage] = this.dosage ?? [];
    return dosage ? dosage.doseAndRate : null;
  }

  get doseDisplay(): string | null {
    return displayQuantity(this.doseAndRate?.[0]?.doseQuantity);
  }

  get rateDisplay(): string | null {
    return displayQuantity(this.doseAndRate?.[0]?.rateQuantity);
  }

  /**
   * The first match wins: as needed, then the timing code, then the repeat rule. Null means no
   * dosage, undefined a timing that can't be put into words.
   */
  get timingDisplay(): string | null | undefined {
    const [dosage] = this.dosage ?? [];
    if (!dosage) return null;
    if (dosage.asNeededBoolean) return 'As needed';
    // A code without a display gives undefined here; the repeat rule is not tried.
    if (dosage.timing?.code) return dosage.timing.code.coding?.[0]?.display;

    const { frequency, period, periodUnit } = dosage.timing?.repeat ?? {};
    const unit = convertFhirTimeUnitToMoment(periodUnit);
    // Zero counts as missing for frequency and period. The unit stays plural whatever the period,
    // so frequency 2 and period 1 in "d" give "2 times per 1 days".
    if (!frequency || !period || !unit) return undefined;
    return `${frequency} ${frequency === 1 ? 'time' : 'times'} per ${period} ${unit}`;
  }
}
