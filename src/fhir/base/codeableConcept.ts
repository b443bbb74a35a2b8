import type { RawCodeableConcept, RawCoding } from './raw';

/** Stands in resources as it is, so its fields are those of the plain concept. */
export class CodeableConcept {
  coding: RawCoding[];
  text?: string;

  constructor(code: string | (RawCoding & { text?: string }), codings: readonly RawCoding[] = []) {
    if (typeof code === 'string') {
      this.coding = [{ ...(codings.find((coding) => coding.code === code) ?? { code }) }];
    } else {
      const { text, ...coding } = code;
      this.coding = [coding];
      if (text !== undefined) this.text = text;
    }
  }

  toObject(): RawCodeableConcept {
    return { ...this };
  }
}

/** The code that a concept stands for: that of its first coding. */
export function getCFC(concept: RawCodeableConcept | null | undefined): string | undefined {
  return concept?.coding?.[0]?.code;
}

/** A concept of one coding, without a system and without a text. */
export function codedConcept(code: string, display: string): RawCodeableConcept {
  return { coding: [{ code, display }] };
}
