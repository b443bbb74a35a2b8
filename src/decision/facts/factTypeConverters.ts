import { type Converter, identityConverter } from './converter';
import { fhirConverter } from './fhirConverter';
import { medicationConverter, structuredMedicationConverter } from './medicationConverters';
import { procedureConverter } from './procedureConverter';
import { specialistConverter } from './specialistConverter';
import { telecomConverter } from './telecomConverter';

/**
 * Converters by question type. For a type that is not listed, `fhirConverter` converts the answers
 * by their FHIR data type.
 */
export const factTypeConverters: ReadonlyMap<string, Converter> = new Map(
  Object.entries({
    fhir: fhirConverter,
    unknown: identityConverter,
    procedure: procedureConverter,
    evchProcedure: procedureConverter,
    specialist: specialistConverter,
    specialistWithType: specialistConverter,
    medication: medicationConverter,
    medicationSuggest: structuredMedicationConverter,
    question: identityConverter,
    telecom: telecomConverter,
    contact: identityConverter,
  }),
);
