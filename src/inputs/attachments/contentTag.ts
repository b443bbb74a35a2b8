import { DocumentReference, type RawDocumentReference } from '@/fhir';

function prefixOf(contentType = ''): string {
  if (contentType.startsWith('video/')) return 'VID';
  if (contentType.startsWith('audio/')) return 'AUD';
  return contentType === 'application/pdf' ? 'PDF' : 'IMG';
}

/** Returns the uploaded file from the document's `content`, which may also list other formats. */
export function fileOf({ content }: RawDocumentReference) {
  const { file, originalFile } = DocumentReference.formats;
  return content?.find(
    ({ format }) => format?.code === file.code || format?.code === originalFile.code,
  )?.attachment;
}

/** The markdown token that embeds the document in a page. */
export function contentTag(document: RawDocumentReference): string | undefined {
  const file = fileOf(document);
  // If the title contained "}{", the markdown token would refer to another document.
  const title = file?.title?.replaceAll(/[{}]/g, '') ?? '';
  return file && `!${prefixOf(file.contentType)}{${title}}{${document.id}}`;
}
