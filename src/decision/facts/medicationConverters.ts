/*
 * Converts medication answers to fact data with `in` and back to answers with `out`, in two
 * formats. The first is a composite answer whose parts are known by position; the second is a
 * single coding that carries the additional texts as extensions.
 */
import { Extension, type RawAnswer, type RawCoding } from '@/fhir';
import { answerAt, type Converter, compositeAnswer, valuesOf } from './converter';

type Medication = { medicationCodeableConcept?: string; dose?: RawAnswer; frequency?: RawAnswer };

export const medicationConverter: Converter = {
  // Position 0 is the name, 1 the dose and 2 the frequency. Dose and frequency are kept as whole
  // answers, so `out` can put them back without knowing their value type.
  in: (answer) => ({
    value: {
      resourceType: 'MedicationStatement',
      medicationCodeableConcept: answerAt(answer, 0)?.valueString,
      dose: answerAt(answer, 1),
      frequency: answerAt(answer, 2),
    },
    type: 'MedicationStatement',
  }),
  // A missing dose is passed as an empty list, not left out, so that the frequency stays the third
  // argument.
  out: (data) =>
    valuesOf<Medication>(data).map(({ medicationCodeableConcept, dose, frequency }) =>
      compositeAnswer(
        [{ valueString: medicationCodeableConcept }],
        dose ? [dose] : [],
        frequency ? [frequency] : [],
      ),
    ),
};

type StructuredMedication = {
  medicationCoding?: RawCoding;
  strengthAndFormat?: string;
  patientInstruction?: string;
};

export const structuredMedicationConverter: Converter = {
  in: ({ valueCoding }) => ({
    type: 'StructuredMedication',
    value: {
      medicationCoding: {
        display: valueCoding?.display,
        code: valueCoding?.code,
        system: valueCoding?.system,
      },
      strengthAndFormat: Extension.getExtensionValue(valueCoding, 'strengthAndFormat'),
      patientInstruction: Extension.getExtensionValue(valueCoding, 'patientInstruction'),
    },
  }),
  // The extension URLs must equal the names that `in` looks up, otherwise the texts are lost on
  // the way back.
  out: (data) =>
    valuesOf<StructuredMedication>(data).map(
      ({ medicationCoding, strengthAndFormat, patientInstruction }): RawAnswer => ({
        valueCoding: {
          ...medicationCoding,
          extension: [
            { valueString: strengthAndFormat, url: 'strengthAndFormat' },
            { valueString: patientInstruction, url: 'patientInstruction' },
          ],
        },
      }),
    ),
};
