import type { RawCodeableConcept, RawCoding } from './raw';

/** Has only the fields of RawCodeableConcept, so a resource can hold an instance directly. */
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

/** Returns the code of the concept's first coding. */
export function getCFC(concept: RawCodeableConcept | null | undefined): string | undefined {
  return concept?.coding?.[0]?.code;
}

/** A concept of one coding, without a system and without a text. */
export function codedConcept(code: string, display: string): RawCodeableConcept {
  return { coding: [{ code, display }] };
}
