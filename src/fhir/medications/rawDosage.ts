/*
 * Describes one stored dosage entry, the shape shared by prescriptions and medication statements.
 */
import type { RawCodeableConcept, RawQuantity, RawTiming } from '../base/raw';

export type RawDosage = {
  text?: string;
  asNeededBoolean?: boolean;
  timing?: RawTiming;
  route?: RawCodeableConcept;
  doseAndRate?: { doseQuantity?: RawQuantity; rateQuantity?: RawQuantity }[];
};
