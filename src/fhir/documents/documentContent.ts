// Apart from the wrapper, which would cost the first screen 3 kB for the header's logo.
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
