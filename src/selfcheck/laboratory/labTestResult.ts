import { type Observation, ObservationStatus, type Patient, type ProcedureRequest } from '@/fhir';
import type { TestingFrequency } from '@/vocabulary';

/** The keys are the laboratory's interpretation codes; PENDING, EXPIRED and NA are derived. */
export const LabTestResult = {
  POS: 'Positive',
  PRESPOS: 'Presumptive positive',
  NEG: 'Negative',
  PENDING: 'Pending',
  IND: 'Indeterminate',
  TNP: 'Unable to Process',
  EXPIRED: 'Expired',
  NA: 'NA',
  INV: 'Invalid',
} as const;
export type LabTestResult = (typeof LabTestResult)[keyof typeof LabTestResult];

export const OrderStatus = {
  DRAFT: 'draft',
  COMPLETE: 'completed',
  CANCELLED: 'cancelled',
} as const;

export const hourInMs = 3_600_000;

const resultsByCode = new Map(Object.entries(LabTestResult));

/** Sorts items by time. Those with equal times keep their order; those without a time come last. */
export function newestFirst<Item>(
  items: readonly Item[],
  timeOf: (item: Item) => string | undefined,
): Item[] {
  const millisOf = (item: Item) => Date.parse(timeOf(item) ?? '') || 0;
  return [...items].sort((a, b) => millisOf(b) - millisOf(a));
}

/** All results of the order, newest first. */
export function observationsForOrder(
  observations: readonly Observation[],
  order: ProcedureRequest,
): Observation[] {
  const own = observations.filter(({ basedOn }) => basedOn && basedOn === order.reference);
  return newestFirst(own, ({ lastUpdated }) => lastUpdated);
}

const withdrawnStatuses: readonly unknown[] = [
  ObservationStatus.cancelled,
  ObservationStatus.enteredInError,
];

/** Returns the order's newest result, such as a correction, but none that was withdrawn. */
export function latestObservationForOrder(
  observations: readonly Observation[],
  order: ProcedureRequest | undefined,
): Observation | undefined {
  const own = order ? observationsForOrder(observations, order) : [];
  return own.find(({ status }) => !withdrawnStatuses.includes(status));
}

export function isLabOrderExpired(
  { created = '' }: ProcedureRequest,
  patient: Patient | undefined,
  orgFrequency: TestingFrequency | undefined,
): boolean {
  const frequency = patient?.testingFrequency ?? orgFrequency;
  const hours = frequency?.duration?.value;
  if (!frequency?.repeating || hours === undefined) return false;
  return Date.parse(created) < Date.now() - hours * hourInMs;
}

export function computeLabTestResult(
  order: ProcedureRequest | undefined,
  patient: Patient | undefined,
  orgFrequency: TestingFrequency | undefined,
  observation: Observation | undefined,
  checkExpiry = true,
): LabTestResult {
  if (!order) return LabTestResult.NA;
  if (checkExpiry && isLabOrderExpired(order, patient, orgFrequency)) return LabTestResult.EXPIRED;
  return resultsByCode.get(observation?.interpretation ?? '') ?? LabTestResult.PENDING;
}

/**
 * Returns the order's latest result, even if it has expired. Undefined before the first result. If
 * the laboratory has cancelled its only result, the order could not be processed.
 */
export function orderTestResult(
  observations: readonly Observation[],
  order: ProcedureRequest,
  patient?: Patient,
  orgFrequency?: TestingFrequency,
): LabTestResult | undefined {
  const latest = latestObservationForOrder(observations, order);
  if (latest) return computeLabTestResult(order, patient, orgFrequency, latest, false);
  const isCancelled = observationsForOrder(observations, order).some(
    ({ status }) => status === ObservationStatus.cancelled,
  );
  return isCancelled ? LabTestResult.TNP : undefined;
}
