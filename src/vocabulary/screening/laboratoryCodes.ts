/*
 * Fixes the strings for laboratory orders, rapid tests and self-collection. The paired types are
 * unions of the values and not of the keys, so a `RapidTestTypeCode` is 'id-now' and never
 * 'ID_NOW'.
 */
import type { ValueOf } from '../valueOf';

/** Categories of laboratory order. VSC is virtual self-collection, observed (OBS) or not (UBS). */
export const RequisitionCode = {
  DM_PCR: 'DM-PCR',
  VSC_B2B_PCR_OBS: 'VSC-B2B-PCR-OBS',
  VSC_B2B_PCR_UBS: 'VSC-B2B-PCR-UBS',
  B2B_ANTIGEN: 'B2B-Antigen',
  FC_ARRIVAL_PCR: 'FC-Arrival-PCR',
  FC_ARRIVAL_TFW_PCR: 'FC-Arrival-TFW-PCR',
  FC_DEPARTURE_PCR: 'FC-Departure-PCR',
  FC_DEPARTURE_SEROLOGY: 'FC-Departure-Serology',
  VSC_B2B_SEROLOGY: 'VSC-B2B-Serology',
  VSC_B2C_SEROLOGY: 'VSC-B2C-Serology',
} as const;
/**
 * The values mix upper and lower case, as in 'B2B-Antigen' beside 'DM-PCR', so a comparison must
 * keep the case.
 */
export type RequisitionCode = ValueOf<typeof RequisitionCode>;

/**
 * Keys and values are alike here, which is not so in the other sets of this module.
 */
export const TessikErrorCode = {
  TIMEOUT: 'TIMEOUT',
  PATIENT_NOT_FOUND: 'PATIENT_NOT_FOUND',
  SERVER_ERROR: 'SERVER_ERROR',
} as const;
export type TessikErrorCode = ValueOf<typeof TessikErrorCode>;

/** "nasopharangeal" is misspelt in stored results too, so it must stay. */
export const RapidTestSpecimenCode = {
  THROAT: 'throat',
  NASOPHARANGEAL: 'nasopharangeal',
  NASAL: 'nasal',
} as const;
export type RapidTestSpecimenCode = ValueOf<typeof RapidTestSpecimenCode>;

export const RapidTestTypeCode = {
  ID_NOW: 'id-now',
  PANBIO: 'panbio',
  QUIDEL_DIAGNOSTIC_HYBRID: 'quidel-diagnostic-hybrid',
  BD_VERITOR: 'bd-veritor',
  ROCHE: 'roche',
  OTHER: 'other',
} as const;
export type RapidTestTypeCode = ValueOf<typeof RapidTestTypeCode>;

/**
 * The distinction that the requisition codes make with the endings OBS and UBS.
 */
export const SelfCollectionType = { OBSERVED: 'observed', UNOBSERVED: 'unobserved' } as const;
export type SelfCollectionType = ValueOf<typeof SelfCollectionType>;

/**
 * Names the states only; nothing here orders them or limits the change from one to another.
 */
export const SelfCollectionStatus = {
  KIT_ORDERED: 'kit-ordered',
  KIT_RECEIVED: 'kit-received',
  APPOINTMENT_BOOKED: 'appointment-booked',
  SHIPMENT_BOOKED: 'shipment-booked',
  SPECIMEN_COLLECTED: 'specimen-collected',
} as const;
export type SelfCollectionStatus = ValueOf<typeof SelfCollectionStatus>;
