import type { RawAnswer, RawResponseItem } from '@/fhir';
import type { FactValue } from './fact';

/** How the answers to one type of question become facts, and facts such answers again. */
export type Converter = {
  in: (answer: RawAnswer) => unknown;
  out: (data: FactValue) => unknown;
};

export const identityConverter: Converter = {
  in: (answer) => answer,
  out: ({ value }) => value,
};

/** The members of a composite answer are known by their place. */
export function answersAt(answer: RawAnswer, place: number): RawAnswer[] {
  return answer.item?.[place]?.answer ?? [];
}

export function answerAt(answer: RawAnswer, place: number): RawAnswer | undefined {
  return answersAt(answer, place)[0];
}

export function compositeAnswer(...members: RawAnswer[][]): RawAnswer {
  return { item: members.map((answer): RawResponseItem => ({ answer })) };
}

/** A fact of several composite answers holds a value for each. */
export function valuesOf<T>({ value }: FactValue): T[] {
  return Array.isArray(value) ? value.map((element: { value: T }) => element.value) : [];
}

export function isEmptyRecord(value: unknown): boolean {
  return typeof value === 'object' && value !== null && Object.keys(value).length === 0;
}
