/*
 * Wraps the order of a laboratory test and records how far its self-collection has got. The build
 * methods create draft orders, and the category of an order decides what the `is...` getters
 * report. The self-collection history is one extension: the static methods read it through
 * stepsOf, and the instance methods replace it as a whole through `selfCollectionStatusHistory`.
 */
import { RequisitionCode } from '@/vocabulary';
import { alwaysArray } from '../base/alwaysArray';
import { getCFC } from '../base/codeableConcept';
import { Identifier } from '../base/identifier';
import { extensionProperty, objectProperty } from '../base/properties';
import type { RawCodeableConcept, RawIdentifier, RawReference, RawResource } from '../base/raw';
import { type Referable, Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';
import type { RawRequester } from './referralRequest';

export const PROCEDURE_REQUISITION_ORDER_PDF = `${MODEL_URL_BASE}/fhir/StructureDefinition/procedure-requisition-order-pdf`;
export const PROCEDURE_REQUISITION_QR_CODE = `${MODEL_URL_BASE}/fhir/StructureDefinition/procedure-requisition-qr-code`;
export const PROCEDURE_REQUISITION_SELF_COLLECTION_STATUS_HISTORY_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/procedure-requisition-self-collection-status-history`;

export type RawProcedureRequest = RawResource & {
  status?: string;
  intent?: string;
  code?: RawCodeableConcept;
  category?: RawCodeableConcept[];
  subject?: RawReference;
  requester?: RawRequester;
  basedOn?: RawReference[];
  requisition?: RawIdentifier;
  occurrenceDateTime?: string;
  supportingInfo?: RawReference[];
};

/** The steps of a self-collection, oldest first. */
export type SelfCollectionHistory = { statusHistory?: { status: string; occurrence?: string }[] };

/**
 * Shared by stepsOf and the class below, so that raw and wrapped requests use the same extension.
 */
const history = objectProperty<SelfCollectionHistory | undefined>(
  PROCEDURE_REQUISITION_SELF_COLLECTION_STATUS_HISTORY_URL,
);

/**
 * A missing request and a missing history both give an empty array, so the callers need no checks
 * of their own.
 */
const stepsOf = (request?: RawProcedureRequest | null) =>
  history.read(request ?? {})?.statusHistory ?? [];

const codeWithText = (code: string, text: string): RawCodeableConcept => ({
  coding: [{ code }],
  text,
});

/** An order of a laboratory test. */
export class ProcedureRequest extends withProperties(
  DomainResource<RawProcedureRequest>,
  ['code', 'subject', 'supportingInfo'],
  {
    requisitionOrderPDFRef: extensionProperty(PROCEDURE_REQUISITION_ORDER_PDF, 'valueReference'),
    requisitionOrderQRCode: extensionProperty(PROCEDURE_REQUISITION_QR_CODE, 'valueReference'),
    selfCollectionStatusHistory: history,
  },
) {
  static readonly resourceType = 'ProcedureRequest';
  static readonly requisitionOrderIdentifier = Identifier.requisitionOrderId;
  static readonly ProcedureRequestCode = { rudir19: codeWithText('RUDIR19', 'SARS-COVID-19') };
  static readonly ProcedureRequestCategory = {
    onsitePcr: codeWithText(RequisitionCode.DM_PCR, 'ONSITE-PCR'),
    vscB2bObserved: codeWithText(RequisitionCode.VSC_B2B_PCR_OBS, 'VSC-B2B-PCR-OBSERVED'),
    vscB2bUnobserved: codeWithText(RequisitionCode.VSC_B2B_PCR_UBS, 'VSC-B2B-PCR-UNOBSERVED'),
  };

  /**
   * Returns the shared constant itself, not a copy, so changing the result would change the
   * category for later callers too. If no category has the code, the result is undefined.
   */
  static getCategoryCoding(code: string | undefined): RawCodeableConcept | undefined {
    const categories = Object.values(ProcedureRequest.ProcedureRequestCategory);
    return categories.find((category) => getCFC(category) === code);
  }

  /**
   * Keeps the stored order, which is oldest first because addCollectionStatus appends.
   */
  static getSelfCollectionStatus(request?: RawProcedureRequest | null): string[] {
    return stepsOf(request).map(({ status }) => status);
  }

  /**
   * Takes the wrapper, while the other static status methods take the raw request. Undefined means
   * either that the status isn't recorded or that it was recorded without a time;
   * hasCompletedSelfCollectionStatus tells the two apart.
   */
  static getSelfCollectionStatusOccurrence(
    request: ProcedureRequest | null | undefined,
    status: string,
  ): string | undefined {
    return stepsOf(request?.resource).find((step) => step.status === status)?.occurrence;
  }

  /**
   * One recorded step is enough, whatever its status.
   */
  static hasStartedSelfCollection(request?: RawProcedureRequest | null): boolean {
    return stepsOf(request).length > 0;
  }

  /**
   * Searches the whole history and not just the latest step, so a status still counts after others
   * have followed it.
   */
  static hasCompletedSelfCollectionStatus(
    request: RawProcedureRequest | null | undefined,
    status: string,
  ): boolean {
    return stepsOf(request).some((step) => step.status === status);
  }

  static buildProcedureRequest(
    patient: Referable,
    requester: Referable,
    code: RawCodeableConcept,
    occurrenceDateTime?: string,
    category?: RawCodeableConcept,
  ): ProcedureRequest {
    // The patient is stored twice, as the subject and in `basedOn`, so both have to change
    // together.
    const request = new ProcedureRequest({
      subject: Reference.to(patient),
      code,
      requester: { agent: Reference.to(requester) },
      status: 'draft',
      intent: 'order',
      basedOn: [Reference.to(patient)],
      occurrenceDateTime,
    });
    // The setter wraps its value in an array, so without this check an order without a category
    // would store `[undefined]`.
    if (category) request.category = category;
    return request;
  }

  /** Builds the record of a laboratory order that was placed in Tessik. */
  static buildTessikProcedureRequest(
    patient: Referable,
    requester: Referable,
    orderId: string,
    pdf: RawReference,
    occurrenceDateTime?: string,
    category?: RawCodeableConcept,
  ): ProcedureRequest {
    // The constant is shared by all orders built here. Without the copy, editing the code of one
    // order would change the constant and with it the other orders.
    const code = structuredClone(ProcedureRequest.ProcedureRequestCode.rudir19);
    const request = ProcedureRequest.buildProcedureRequest(
      patient,
      requester,
      code,
      occurrenceDateTime,
      category,
    );
    request.requisitionOrderId = orderId;
    // The PDF is referenced in two places, its own extension and the supporting information. Code
    // that replaces it later has to update both.
    request.requisitionOrderPDFRef = pdf;
    request.supportingInfo = [pdf];
    return request;
  }

  /**
   * Reads only `requisition` and doesn't consult the identifiers. An order without an id gives an
   * empty string instead of undefined.
   */
  get requisitionOrderId(): string {
    return this.resource.requisition?.value ?? '';
  }

  /**
   * Writes the id with the same system to two places, the identifiers and `requisition`. Setting
   * `resource.requisition` directly would leave the identifiers with the previous id.
   */
  set requisitionOrderId(value: string) {
    const { system } = Identifier.requisitionOrderId;
    Identifier.setIdentifier(this.resource, value, system);
    this.resource.requisition = { value, system };
  }

  get occurrenceDateTime(): string {
    return this.resource.occurrenceDateTime ?? '';
  }

  get status(): string {
    return this.resource.status ?? '';
  }

  set status(status: string) {
    this.resource.status = status;
  }

  /**
   * The raw field is a list, but this class works with its first entry only. An absent or empty
   * list gives null.
   */
  get category(): RawCodeableConcept | null {
    return this.resource.category?.[0] ?? null;
  }

  /**
   * Replaces the whole list, so any further categories in the raw resource are lost.
   */
  set category(category: RawCodeableConcept) {
    this.resource.category = [category];
  }

  get categoryValue(): string | undefined {
    return getCFC(this.category);
  }

  get isSelfCollectionRequest(): boolean {
    return this.isObservedVsc || this.isUnobservedVsc;
  }

  /**
   * An order without a category value counts as PCR too, so true doesn't prove that a category was
   * set.
   */
  get isPcr(): boolean {
    return !this.categoryValue || this.categoryValue === RequisitionCode.DM_PCR;
  }

  get isObservedVsc(): boolean {
    return this.categoryValue === RequisitionCode.VSC_B2B_PCR_OBS;
  }

  get isUnobservedVsc(): boolean {
    return this.categoryValue === RequisitionCode.VSC_B2B_PCR_UBS;
  }

  /** Does nothing if the status is already recorded, so that the recorded time stays. */
  addCollectionStatus(status: string, occurrence?: string): void {
    // If `a` was recorded at 9:00 and `b` at 10:00, adding `a` again at 11:00 changes nothing: its
    // time stays 9:00 and it keeps its place before `b`.
    if (ProcedureRequest.hasCompletedSelfCollectionStatus(this.resource, status)) return;
    // Builds a new list instead of pushing, because stepsOf may return a fresh empty array that
    // isn't part of the resource.
    this.selfCollectionStatusHistory = {
      statusHistory: [...stepsOf(this.resource), { status, occurrence }],
    };
  }

  /**
   * Accepts one status or several and removes every step that has one of them. A removed status
   * can then be added again with a new time, at the end of the history.
   */
  removeCollectionStatus(statuses: string | readonly string[]): void {
    const removed = alwaysArray(statuses);
    // If no step is left, the stored list is empty and hasStartedSelfCollection returns false
    // again.
    this.selfCollectionStatusHistory = {
      statusHistory: stepsOf(this.resource).filter(({ status }) => !removed.includes(status)),
    };
  }
}
