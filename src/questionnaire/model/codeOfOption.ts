import type { RawCoding } from '@/fhir';

/** By what an option is told from the others. Some options have a display and no code. */
export const codeOfOption = ({ code, display }: RawCoding) => code ?? display;
