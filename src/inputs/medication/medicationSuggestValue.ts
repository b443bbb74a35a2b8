import { CODING_SYSTEM_RXNORM } from '@/fhir';
import type { MedicationSuggestAnswer } from '@/questionnaire/answers';

/** The values of the search's three fields, and the RxNorm id of the chosen dose. */
export type DrugEntry = { name: string; dose?: string; rxcui?: string; instruction?: string };

/**
 * Whether the medication was typed instead of chosen from the search. Its coding then has no code
 * and no system.
 */
export function isFreeText(answer: MedicationSuggestAnswer | null | undefined): boolean {
  const { code, system } = answer?.medicationCoding ?? {};
  return Boolean(answer?.medicationCoding) && !(code ?? system);
}

/**
 * Splits an answer into name and dose. The `display` ends with the dose only if the drug was chosen
 * from the search.
 */
export function toDrugEntry(answer: MedicationSuggestAnswer | null | undefined): DrugEntry {
  const { display = '', code } = answer?.medicationCoding ?? {};
  const dose = answer?.strengthAndFormat?.trim() || undefined;
  const ending = ` ${dose ?? ''}`;
  const endsWithDose = !isFreeText(answer) && display.endsWith(ending);
  const name = endsWithDose ? display.slice(0, -ending.length) : display;
  return { name, dose, rxcui: code, instruction: answer?.patientInstruction };
}

/** An instruction without a name is kept, so that the missing name is asked for. */
export function fromDrugEntry({
  name,
  dose,
  rxcui,
  instruction = '',
}: DrugEntry): MedicationSuggestAnswer | null {
  if (!name.trim()) return instruction ? { patientInstruction: instruction } : null;
  return {
    medicationCoding: {
      display: `${name} ${dose ?? ''}`,
      code: rxcui,
      system: CODING_SYSTEM_RXNORM,
    },
    strengthAndFormat: dose,
    patientInstruction: instruction,
  };
}

type FreeTexts = { medication?: unknown; dose?: string; frequency?: string };

/** Reads an answer of the input type "medication", and returns undefined for any other. */
export function fromFreeTexts(answer: unknown): MedicationSuggestAnswer | undefined {
  const { medication, dose, frequency } = (answer ?? {}) as FreeTexts;
  if (typeof medication !== 'string') return undefined;
  return {
    medicationCoding: { display: medication },
    strengthAndFormat: dose,
    patientInstruction: frequency,
  };
}
