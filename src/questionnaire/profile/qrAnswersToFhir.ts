/*
 * Reads questionnaire answers back into FHIR values. `qrAnswersToFhir` picks a reader by input
 * type: contacts and telecoms are assembled from their nested items, and other answers give their
 * value directly. The readers share `extendedAnswerToFhir`, so a complete value stored in the
 * extension wins over the shorter one in the answer itself.
 */
import {
  CONTACT_RANK,
  EXTENDED_ANSWER_EXT_URL,
  Extension,
  type RawAnswer,
  type RawCoding,
  type RawContactPoint,
  type RawPatientContact,
  readValue,
} from '@/fhir';
import { isEmptyAnswer, type QuestionItem } from '../model';

/** Returns the complete value in the answer's extension, or else the value of the answer. */
export function extendedAnswerToFhir<Value = unknown>(
  answer: RawAnswer | null | undefined,
): Value | undefined {
  return readValue<Value>(Extension.getExtension(answer, EXTENDED_ANSWER_EXT_URL) ?? answer);
}

// The members of composite answers have no link ids: they are read by position.
const telecomMembers = [
  { system: 'email', rank: CONTACT_RANK.preferred },
  { system: 'phone', rank: CONTACT_RANK.preferred },
  { system: 'phone', rank: CONTACT_RANK.alternate },
];

function readTelecom({ item }: RawAnswer): RawContactPoint[] {
  return telecomMembers.flatMap(({ system, rank }, position) => {
    // A missing item gives no entry without shifting the others: if only position 2 is answered,
    // with a plain string, the result is one phone with the alternate rank.
    const value = extendedAnswerToFhir<RawContactPoint | string>(item?.[position]?.answer?.[0]);
    if (!value) return [];
    // The rank is set last, so the position decides it even when a complete contact point brings
    // its own.
    return { ...(typeof value === 'string' ? { system, value } : value), rank };
  });
}

function readContact({ item = [] }: RawAnswer): RawPatientContact {
  // This order must match the order of the contact's nested questions, because a question inserted
  // between them would shift each later field.
  const [name = [], relationship = [], address = [], telecom = [], role = []] = item.map(
    ({ answer }) => answer ?? [],
  );
  // Relationship and role end up in the same FHIR property, one concept per coding, relationships
  // first.
  const concepts = [...relationship, ...role]
    .flatMap((answer) => extendedAnswerToFhir<RawCoding>(answer) ?? [])
    .map((coding) => ({ coding: [coding] }));
  const contact = {
    name: extendedAnswerToFhir(name[0]),
    relationship: concepts,
    address: extendedAnswerToFhir(address[0]),
    telecom: telecom.flatMap(readTelecom),
  };
  // Unanswered parts are left out, so the contact has no empty arrays or undefined properties.
  return Object.fromEntries(Object.entries(contact).filter(([, value]) => !isEmptyAnswer(value)));
}

export function qrAnswersToFhir(
  { inputType }: QuestionItem,
  answers: readonly RawAnswer[] | null | undefined,
): unknown[] | null | undefined {
  if (!answers) return answers;
  if (inputType === 'contact') return answers.map(readContact);
  // One telecom answer can hold several contact points, so this result can be longer than the list
  // of answers, or shorter.
  if (inputType === 'telecom') return answers.flatMap(readTelecom);
  return answers.map((answer) => extendedAnswerToFhir(answer));
}
