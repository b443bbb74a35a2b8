import { stringifyQuery } from '@/core/query';
import { serviceUrl } from '@/core/requests';
import { pathSegment } from '@/core/safety';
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

/** Where the back end shows a format to whoever has a download token. */
export function viewAddress(document: StoredDocument, format: string, token: string): string {
  const { id = '', description = '' } = document;
  const path = `v2/DocumentReference/${pathSegment(id)}/view/${pathSegment(description)}`;
  return serviceUrl('apiPilot', `${path}?${stringifyQuery({ token, format })}`);
}
