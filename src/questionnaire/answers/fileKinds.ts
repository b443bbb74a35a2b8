import {
  type Extensible,
  Extension,
  type RawAttachment,
  type RawExtension,
  type RawReference,
  X_COORDINATES_EXT_URL,
  Y_COORDINATES_EXT_URL,
} from '@/fhir';
import { type AnswerKind, showsAll } from './answerKind';
import { unchanged } from './unchanged';

type Mark = { x: number; y: number };

/** The picture including the person's marks, and the position of each mark in pixels. */
export type DiagramAnswer = { diagram?: string; coordinates?: readonly Mark[] };
/**
 * The answer of `MediaUploadInput`, which also keeps the state of the upload in this object. Only
 * `documentReference` is sent.
 */
type MediaAnswer = { documentReference?: string };

// The inputs show a file by its title.
const attachment = unchanged('valueAttachment', (file: RawAttachment) => Boolean(file.title));

const media: AnswerKind = {
  toFhir: ({ documentReference }: MediaAnswer) =>
    documentReference ? { valueReference: { reference: documentReference } } : null,
  fromFhir: ({ valueReference }): MediaAnswer | null =>
    valueReference ? { documentReference: valueReference.reference } : null,
  isShown: ({ documentReference }: MediaAnswer) => Boolean(documentReference),
};

/** The form's value is a reference until the input has loaded the document, then the document. */
const resourceAttachment: AnswerKind = {
  toFhir: ({ id, reference = id && `DocumentReference/${id}` }: Partial<Record<string, string>>) =>
    reference ? { valueReference: { reference } } : null,
  fromFhir: ({ valueReference }) => valueReference,
  isShown: ({ reference }: RawReference) => Boolean(reference),
};

function coordinatesExtension(url: string, numbers: readonly number[]): RawExtension {
  const origin = { value: 0, unit: 'px' };
  const valueSampledData = { origin, period: 0, factor: 1, dimensions: 1, data: numbers.join(' ') };
  return { url, valueSampledData };
}

function readCoordinates(stored: Extensible, url: string): number[] {
  const { data } = Extension.getExtension(stored, url)?.valueSampledData ?? {};
  return data ? data.split(' ').map(Number) : [];
}

const diagram: AnswerKind = {
  toFhir: ({ diagram: data, coordinates }: DiagramAnswer) => {
    if (!data || !coordinates?.length) return null;
    const extension = [
      coordinatesExtension(
        X_COORDINATES_EXT_URL,
        coordinates.map(({ x }) => x),
      ),
      coordinatesExtension(
        Y_COORDINATES_EXT_URL,
        coordinates.map(({ y }) => y),
      ),
    ];
    return { valueAttachment: { data, extension } };
  },
  fromFhir: ({ valueAttachment }): DiagramAnswer | null => {
    if (!valueAttachment) return null;
    const xs = readCoordinates(valueAttachment, X_COORDINATES_EXT_URL);
    const ys = readCoordinates(valueAttachment, Y_COORDINATES_EXT_URL);
    // Unless every x has a y, the marks would appear in the wrong places.
    if (xs.length === 0 || xs.length !== ys.length) return null;
    return { diagram: valueAttachment.data, coordinates: xs.map((x, i) => ({ x, y: ys[i] ?? 0 })) };
  },
  isShown: showsAll,
};

export const fileKinds = {
  attachment,
  photo: attachment,
  file: attachment,
  media,
  resourceAttachment,
  diagram,
};
