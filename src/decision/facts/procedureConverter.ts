/*
 * Converts the composite answer about an operation to a Procedure record and back. Both directions
 * depend on the same positions: 0 is the operation, 1 the complications, 2 the location, 3 the
 * date, and 4 and 5 the problems with anaesthesia. A change of position must therefore be made in
 * `in`, `write` and `problems` together.
 */
import type { RawAnswer, RawExtension } from '@/fhir';
import { answerAt, answersAt, type Converter, compositeAnswer, valuesOf } from './converter';

type Procedure = {
  code: { text: string | null };
  location: { display: string | null };
  performedDateTime: string | null;
  complication: RawAnswer[];
  extension?: RawExtension[];
};

// Problems with anaesthesia, and the position of their answers in the composite answer.
const problems = [
  { url: 'physical', place: 4 },
  { url: 'anxiety', place: 5 },
];

/** Converts answers about an operation that the person had. */
export const procedureConverter: Converter = {
  in: (answer) => ({
    value: {
      resourceType: 'Procedure',
      status: 'completed',
      code: { text: answerAt(answer, 0)?.valueString ?? null },
      location: { display: answerAt(answer, 2)?.valueString ?? null },
      performedDateTime: answerAt(answer, 3)?.valueDate ?? null,
      complication: answersAt(answer, 1),
      // Existing facts hold the whole answer in `valueCoding`, not only its coding.
      extension: problems.flatMap(({ url, place }) =>
        answersAt(answer, place).map((valueCoding) => ({ url, valueCoding })),
      ),
    },
    type: 'Procedure',
  }),
  // A value that is not a list is returned as it is, without being written as a composite answer.
  out: (data) => (Array.isArray(data.value) ? valuesOf<Procedure>(data).map(write) : data.value),
};

/**
 * With only an `anxiety` extension, `physical` still contributes an empty list, so that anxiety
 * remains the sixth argument. Without extensions both are left out.
 */
function write(procedure: Procedure): RawAnswer {
  const { code, complication, location, performedDateTime, extension } = procedure;
  return compositeAnswer(
    [{ valueString: code.text ?? undefined }],
    complication,
    [{ valueString: location.display ?? undefined }],
    [{ valueDate: performedDateTime ?? undefined }],
    ...(extension?.length ? problems.map(({ url }) => readProblems(extension, url)) : []),
  );
}

/**
 * Undoes the flattening in `in`: it collects the answers of one problem by URL, in their order.
 * The cast is needed because `valueCoding` holds a whole answer here.
 */
function readProblems(extension: RawExtension[], wanted: string): RawAnswer[] {
  return extension.flatMap(({ url, valueCoding }) =>
    url === wanted && valueCoding ? [valueCoding as RawAnswer] : [],
  );
}
