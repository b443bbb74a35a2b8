/*
 * Builds the lists of rapid and PCR tests and the interpretation codes that Observation classifies
 * by. A rapid test is identified by specimen and device joined with a hyphen, and its display text
 * is looked up in two maps. The lists are computed once, when the module loads.
 */
import { RapidTestSpecimenCode, RapidTestTypeCode } from '@/vocabulary';
import { CovidTestCode, JzcTestResults } from './observationCodes';

/**
 * Allows null and undefined, so a lookup with a missing code gives undefined without a check
 * beforehand.
 */
type Code = string | null | undefined;

const specimenDisplays = new Map<Code, string>([
  [RapidTestSpecimenCode.THROAT, 'Throat'],
  [RapidTestSpecimenCode.NASOPHARANGEAL, 'Nasopharangeal'],
  [RapidTestSpecimenCode.NASAL, 'Nasal'],
]);

const deviceDisplays = new Map<Code, string>([
  [RapidTestTypeCode.ID_NOW, 'ID Now'],
  [RapidTestTypeCode.PANBIO, 'Panbio Covid-19 Ag Rapid Test Device'],
  [RapidTestTypeCode.QUIDEL_DIAGNOSTIC_HYBRID, 'Quidel Diagnostic Hybrid'],
  [RapidTestTypeCode.BD_VERITOR, 'BD Veritor SARS-CoV2 Assay'],
  [RapidTestTypeCode.ROCHE, 'Roche SARS-CoV-2 Rapid Antigen Test'],
  [RapidTestTypeCode.OTHER, 'Other'],
]);

export const getRapidTestSpecimenDisplay = (specimen: Code) => specimenDisplays.get(specimen);
export const getRapidTestTypeDisplay = (type: Code) => deviceDisplays.get(type);

/**
 * Needs both parts, since half a code would match no entry of the lists: "nasal" without a device
 * gives null.
 */
export function buildRapidTestCode(specimen?: Code, type?: Code): string | null {
  return specimen && type ? `${specimen}-${type}` : null;
}

/** Joins the names of specimen and device. Where a name is missing, the code takes its place. */
export function buildRapidTestCodeDisplay(specimen?: Code, type?: Code): string | null {
  if (!specimen || !type) return null;
  return `${specimenDisplays.get(specimen) ?? specimen}: ${deviceDisplays.get(type) ?? type}`;
}

/**
 * The fallbacks satisfy the type; they apply when one of the arguments is an empty string.
 */
export function buildRapidTestCoding(specimen: string, type: string) {
  return {
    code: buildRapidTestCode(specimen, type) ?? '',
    display: buildRapidTestCodeDisplay(specimen, type) ?? '',
  };
}

/**
 * Pairs each specimen with each device, the specimen in the outer loop. This runs while the module
 * loads and reads both display maps, so it has to stay below them.
 */
export const allRapidTestCodes = Object.values(RapidTestSpecimenCode).flatMap((specimen) =>
  Object.values(RapidTestTypeCode).map((type) => buildRapidTestCoding(specimen, type)),
);

/**
 * A fixed selection from the full list, built the same way so that the codes are equal.
 */
export const rapidTestCodes = [
  buildRapidTestCoding(RapidTestSpecimenCode.NASAL, RapidTestTypeCode.PANBIO),
  buildRapidTestCoding(RapidTestSpecimenCode.NASOPHARANGEAL, RapidTestTypeCode.PANBIO),
  buildRapidTestCoding(RapidTestSpecimenCode.NASAL, RapidTestTypeCode.BD_VERITOR),
];

/**
 * Has the same shape as the rapid test entries, which lets getAllCovidTests join the lists.
 */
export const pcrTestCodes = [{ code: CovidTestCode.PCR, display: 'PCR Test' }];

/**
 * The two lists differ in shape: the first holds concepts, whose code has to be extracted, the
 * second plain pairs of code and display.
 */
export const InterpretationCode = {
  // PRESPOS is "presumptive positive", TNP "test not performed".
  carnwellTestResults: ['POS', 'NEG', 'IND', 'PRESPOS', 'TNP', 'INV'].map((code) => ({
    coding: [{ code }],
  })),
  rapidTestResults: [
    { code: JzcTestResults.POS, display: 'Positive' },
    { code: JzcTestResults.NEG, display: 'Negative' },
    { code: JzcTestResults.IND, display: 'Inconclusive' },
    { code: JzcTestResults.INV, display: 'Invalid' },
  ],
};
