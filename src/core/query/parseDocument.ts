import { withoutNulls } from '@/fhir';
import { hasShape } from '@/vocabulary';
import { objectOf } from './parseReply';

const documentShape = {
  id: 'scalar',
  resourceType: 'string',
  description: 'string',
  content: [
    {
      attachment: { title: 'string', contentType: 'string', url: 'string' },
      format: { code: 'string' },
    },
  ],
} as const;

/** Checks a reply that is a DocumentReference. */
export const parseDocument = objectOf((raw) => {
  const document = withoutNulls(raw);
  const isResource = 'id' in document || 'resourceType' in document;
  return isResource && hasShape(document, documentShape) ? document : undefined;
});
