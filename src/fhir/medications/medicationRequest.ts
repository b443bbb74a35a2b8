/*
 * Reads a prescription's first dosage and works out from it the reminder times, the end date and
 * the days left. The getters form a chain from the first dosage through its timing to the start,
 * duration and period, and a gap in that chain yields undefined values instead of an exception.
 * Later dosage entries have no effect on these results. Without a stored start, reminderSchedule
 * begins now, whereas endDate stays undefined.
 */
import { DateTime } from 'luxon';
import type { ValueOf } from '@/vocabulary';
import type { RawCodeableConcept, RawReference, RawResource, RawTiming } from '../base/raw';
import { Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import { calculateRelativeDate, convertFhirTimeUnitToMoment } from '../tasks/timeUnits';
import type { RawDosage } from './rawDosage';

export const MedicationRequestIntent = {
  proposal: 'proposal',
  plan: 'plan',
  order: 'order',
  instanceOrder: 'instance-order',
} as const;
export type MedicationRequestIntent = ValueOf<typeof MedicationRequestIntent>;

export type RawMedicationRequest = RawResource & {
  status?: string;
  intent?: string;
  subject?: RawReference;
  basedOn?: RawReference[];
  medicationCodeableConcept?: RawCodeableConcept;
  dosageInstruction?: RawDosage[];
};

// One reminder a second: ends the loop in reminderSchedule if the stored period is tiny.
const maxRemindersPerDay = 86_400;

/** A prescription. */
export class MedicationRequest extends withProperties(
  DomainResource<RawMedicationRequest>,
  ['intent', 'subject', 'basedOn'],
  {},
) {
  static readonly resourceType = 'MedicationRequest';

  get medicationText(): string | undefined {
    return this.resource.medicationCodeableConcept?.text;
  }

  /**
   * Without a medication name, an as-needed prescription still gets the suffix, including its
   * leading space.
   */
  get display(): string {
    const text = this.medicationText ?? '';
    return this.firstDosageInstruction?.asNeededBoolean ? `${text} (as needed)` : text;
  }

  get firstDosageInstruction(): RawDosage | undefined {
    return this.resource.dosageInstruction?.[0];
  }

  get firstDosageTiming(): RawTiming | undefined {
    return this.firstDosageInstruction?.timing;
  }

  get firstDosageTimingStart(): string | undefined {
    return this.firstDosageTiming?.repeat?.boundsPeriod?.start;
  }

  get firstDosageTimingDuration(): { duration?: number; unit?: string } {
    const repeat = this.firstDosageTiming?.repeat;
    return { duration: repeat?.duration, unit: repeat?.durationUnit };
  }

  get firstDosageTimingPeriod(): { period?: number; unit?: string } {
    const repeat = this.firstDosageTiming?.repeat;
    return { period: repeat?.period, unit: repeat?.periodUnit };
  }

  /** Local reminder times of the first day, or only the start without an interval between doses. */
  get reminderSchedule(): DateTime[] {
    const startText = this.firstDosageTimingStart;
    const start = startText ? DateTime.fromISO(startText) : DateTime.now();
    const { period = 0, unit } = this.firstDosageTimingPeriod;
    const dateUnit = convertFhirTimeUnitToMoment(unit);
    // A zero or negative period would keep the loop below from reaching its limit. The negated
    // test also catches NaN, which `period <= 0` would let through.
    if (!dateUnit || !(period > 0)) return [start];

    // Rounding down to the hour leaves out a dose that falls just before the first day is over.
    // From 08:30 the limit is 08:00 on the next day, so a period of 8 hours gives 08:30, 16:30 and
    // 00:30.
    const limit = start.plus({ days: 1 }).startOf('hour');
    const times = [start];
    let next = start.plus({ [dateUnit]: period });
    while (next < limit && times.length < maxRemindersPerDay) {
      times.push(next);
      next = next.plus({ [dateUnit]: period });
    }
    return times;
  }

  /**
   * Takes the first CarePlan and skips references to other resource types.
   */
  get basedOnCarePlan(): RawReference | undefined {
    return this.basedOn?.find((reference) => Reference.getResourceType(reference) === 'CarePlan');
  }

  get endDate(): DateTime | undefined {
    const start = DateTime.fromISO(this.firstDosageTimingStart ?? '');
    if (!start.isValid) return undefined;
    const { duration, unit } = this.firstDosageTimingDuration;
    return calculateRelativeDate(start, { value: duration, unit });
  }

  /** Days until `endDate`, rounded up. Negative if that was a day or more ago. */
  get daysLeft(): number {
    // With 3 hours left, 0.125 days round up to 1. Ten hours past the end, -0.42 rounds up to -0,
    // which `|| 0` turns into 0. A missing end date counts as 0 too.
    return Math.ceil(this.endDate?.diffNow('days').days ?? 0) || 0;
  }
}
