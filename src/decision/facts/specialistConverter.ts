/*
 * Converts the composite answer about a visit to a specialist to a Practitioner record and back.
 * The parts go by position: doctor, location, date and speciality.
 */
import type { RawAnswer } from '@/fhir';
import { answerAt, type Converter, compositeAnswer, isEmptyRecord, valuesOf } from './converter';

type Specialist = { doctor?: string; location?: string; date?: string; speciality?: string };

export const specialistConverter: Converter = {
  in: (answer) => ({
    value: {
      resourceType: 'Practitioner',
      doctor: answerAt(answer, 0)?.valueString,
      location: answerAt(answer, 1)?.valueString,
      date: answerAt(answer, 2)?.valueDate,
      speciality: answerAt(answer, 3)?.valueString,
    },
    type: 'Practitioner',
  }),
  out: (data) => valuesOf<Specialist>(data).map(write),
};

function write({ doctor, location, date, speciality }: Specialist): RawAnswer {
  // Old facts hold an empty record for a date that was not given.
  const lastVisit = isEmptyRecord(date) ? undefined : date;
  // A record without content still gives a composite answer, with one empty answer in the place of
  // the date.
  if (!(doctor || location || lastVisit || speciality)) return compositeAnswer([], [], [{}]);
  // A missing date leaves an empty answer in its place, whereas a missing speciality, being last,
  // is left out.
  return compositeAnswer(
    [{ valueString: doctor }],
    [{ valueString: location }],
    [lastVisit ? { valueDate: lastVisit } : {}],
    ...(speciality ? [[{ valueString: speciality }]] : []),
  );
}
