import type { RawAttachment } from '@/fhir';
import type { FieldPath } from '../forms';
import type { FormStore } from '../forms/formStore';

export const POST_MEDIA = 'app/upload/POST_MEDIA';

export type MediaUpload = {
  /**
   * Path of the form field for the upload. If the field moves during the upload, for example
   * because an earlier row is removed, the result is written to its new path.
   */
  resolvedModel: FieldPath;
  file: File;
  /** Uploads as the signed-in user rather than anonymously. */
  authenticate?: boolean;
  type?: string;
  description?: string;
  /** Reference of the person whom the file is about, such as "Patient/12". */
  subject?: string;
  taskId?: string;
};

/** The values that an upload writes to its form field. `xhr.abort()` cancels the upload. */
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
