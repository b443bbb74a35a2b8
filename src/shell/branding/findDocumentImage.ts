/*
 * Picks the address of the first image among a document's attachments.
 */
import type { RawAttachment, RawResource } from '@/fhir';

type RawDocument = RawResource & { content?: { attachment?: RawAttachment }[] };

/** The address of a document's first picture. */
export function findDocumentImage(document?: RawDocument): string | undefined {
  // Ignores case, so "Image/PNG" counts, and drops entries without an attachment or a content
  // type.
  const pictures = document?.content?.filter(({ attachment }) =>
    attachment?.contentType?.toLowerCase().startsWith('image/'),
  );
  // If the first image has no url, the result is undefined even when a later image has one.
  return pictures?.[0]?.attachment?.url;
}
