// Separate from the DocumentReference wrapper: the first screen needs only the URL of the
// header's logo, and the wrapper would add 3 kB to its download.
import type { RawAttachment, RawCoding } from '../base/raw';

/** One rendition of a document. */
export type RawDocumentContent = { attachment?: RawAttachment; format?: RawCoding };

type Document = { content?: readonly RawDocumentContent[] } | null | undefined;

export function contentTypeOf({ attachment }: RawDocumentContent): string {
  return attachment?.contentType?.toLowerCase() ?? '';
}

export function findContentByType(
  document: Document,
  type: string,
): RawDocumentContent | undefined {
  return document?.content?.find(
    (entry) => entry.attachment && contentTypeOf(entry).split('/')[0] === type.toLowerCase(),
  );
}

export function getImageURL(document: Document): string | undefined {
  return findContentByType(document, 'image')?.attachment?.url;
}
