import type { RawAnswer } from '@/fhir';
import { type Converter, isEmptyRecord } from './converter';
import type { FactValue } from './fact';
import { FHIR_TYPES } from './fhirTypes';

const prefix = 'value';

/** Converts answers whose value has a FHIR data type, such as `valueBoolean`. */
export const fhirConverter: Converter = {
  in: (answer) =>
    Object.fromEntries(
      Object.entries(answer).flatMap(([key, field]) =>
        key.startsWith(prefix)
          ? [
              ['value', field],
              ['type', key.slice(prefix.length)],
            ]
          : [[key, field]],
      ),
    ),
  out: (data) =>
    data.type === 'Array' ? (data.value as FactValue[]).map(writeAnswer) : writeAnswer(data),
};

export function isFhirAnswer(answer: RawAnswer): boolean {
  return Object.keys(answer).some(
    (key) => key.startsWith(prefix) && hasFhirType({ type: key.slice(prefix.length) }),
  );
}

export function isFhirData({ value, type }: FactValue): boolean {
  if (type === 'Array') return Array.isArray(value) && value.every(hasFhirType);
  return hasFhirType({ type });
}

function hasFhirType({ type = '' }: FactValue): boolean {
  return FHIR_TYPES.has(type.toLowerCase());
}

function writeAnswer({ value, type = '', extension }: FactValue): RawAnswer {
  const fhirType = FHIR_TYPES.get(type.toLowerCase()) ?? type;
  const written = fhirType === 'Boolean' ? readBoolean(value) : value;
  return {
    ...(!isEmptyRecord(value) && { [`${prefix}${fhirType}`]: written }),
    // Answers such as names and addresses have their complete value in an extension.
    ...(extension && { extension }),
  };
}

/** Some stored yes-or-no answers hold the string "true" or "false". */
function readBoolean(value: unknown): unknown {
  if (typeof value !== 'string' || !/^(true|false)$/i.test(value)) return value;
  return value.toLowerCase() === 'true';
}
