import type { RawAttachment } from '@/fhir';
import type { FieldPath } from '../forms';
import type { FormStore } from '../forms/formStore';

export const POST_MEDIA = 'app/upload/POST_MEDIA';

export type MediaUpload = {
  /** The upload's first state is written here; later ones follow that value if it moves. */
  resolvedModel: FieldPath;
  file: File;
  /** Uploads as the signed-in user rather than anonymously. */
  authenticate?: boolean;
  type?: string;
  description?: string;
  /** A reference string. */
  subject?: string;
  taskId?: string;
};

/** What an upload writes into its form. Abort it through `xhr`. */
export type MediaUploadValue =
  | { uploading: true; progress: number; xhr: XMLHttpRequest }
  | (RawAttachment & { documentReference: string })
  | { fileTooLarge: true }
  | { fileNotSupported: true }
  | { serverError: true };

/** `form` is `useFormScope().store`: a local form cannot be reached through the Redux store. */
export function postMedia(data: MediaUpload, form: Pick<FormStore, 'dispatch' | 'findPath'>) {
  return { type: POST_MEDIA, payload: { data }, form } as const;
}
