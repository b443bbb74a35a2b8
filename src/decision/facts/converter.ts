import type { RawAnswer, RawResponseItem } from '@/fhir';
import type { FactValue } from './fact';

/** Converts the answers to one type of question to the data of facts (`in`) and back (`out`). */
export type Converter = {
  in: (answer: RawAnswer) => unknown;
  out: (data: FactValue) => unknown;
};

export const identityConverter: Converter = {
  in: (answer) => answer,
  out: ({ value }) => value,
};

/** Returns the answers of one member of a composite answer, by the member's position. */
export function answersAt(answer: RawAnswer, place: number): RawAnswer[] {
  return answer.item?.[place]?.answer ?? [];
}

export function answerAt(answer: RawAnswer, place: number): RawAnswer | undefined {
  return answersAt(answer, place)[0];
}

export function compositeAnswer(...members: RawAnswer[][]): RawAnswer {
  return { item: members.map((answer): RawResponseItem => ({ answer })) };
}

/** Returns the values of a fact that holds several composite answers. */
export function valuesOf<T>({ value }: FactValue): T[] {
  return Array.isArray(value) ? value.map((element: { value: T }) => element.value) : [];
}

export function isEmptyRecord(value: unknown): boolean {
  return typeof value === 'object' && value !== null && Object.keys(value).length === 0;
}
