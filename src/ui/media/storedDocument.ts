import type { RawAttachment, RawResource } from '@/fhir';

/** A file that the back end holds in several formats. */
export type StoredDocument = RawResource & {
  description?: string;
  content?: { format?: { code?: string }; attachment?: RawAttachment }[];
};

export const documentFormats = {
  file: 'com.pellmar.codes.file',
  thumbnail: 'com.pellmar.codes.thumbnail',
};

export const attachmentIn = ({ content = [] }: StoredDocument, format: string) =>
  content.find((entry) => entry.format?.code === format)?.attachment;
