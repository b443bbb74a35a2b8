/*
 * Maps the codes of the pain scale to a face with a title and a description. The eleven codes
 * share four faces: 0 is none, 1 to 3 mild, 4 to 6 moderate and 7 to 10 severe.
 */
import type { MessageDescriptor } from 'react-intl';
import { MODEL_URL_BASE } from '@/fhir';
import type { PainLevel } from './PainFace';
import { scaleMessages as messages } from './scaleMessages';

export const PAIN_SCALE_SYSTEM = `${MODEL_URL_BASE}/fhir/system/painscale`;

type Face = { image: PainLevel; title: MessageDescriptor; text: MessageDescriptor };

const none: Face = { image: 'none', title: messages.noPain, text: messages.noPainText };
const mild: Face = { image: 'mild', title: messages.mildPain, text: messages.mildPainText };
const moderate: Face = {
  image: 'moderate',
  title: messages.moderatePain,
  text: messages.moderatePainText,
};
const severe: Face = { image: 'severe', title: messages.severePain, text: messages.severePainText };

export const painScaleFaces = {
  defaultValue: 0,
  /** Indexed by the codes "0" to "10". */
  options: [none, mild, mild, mild, moderate, moderate, moderate, severe, severe, severe, severe],
};

/**
 * The code must match the index as text: "7" finds the severe face, while "07" and `undefined`
 * find nothing.
 */
export function faceOf(code: string | undefined): Face | undefined {
  return painScaleFaces.options.find((_, index) => String(index) === code);
}
