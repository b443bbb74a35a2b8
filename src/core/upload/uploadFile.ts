/*
 * Uploads a file and keeps its form field up to date meanwhile. For each `POST_MEDIA` action the
 * saga starts a request, takes its events from a channel, and writes the progress and then the
 * stored document or an error flag through the form store in the action. The XMLHttpRequest
 * written with the progress identifies the upload: later writes search the form for it, so they
 * follow a field that moves and are dropped once the field holds something else.
 */
import type { EventChannel, SagaIterator } from 'redux-saga';
import { call, take } from 'redux-saga/effects';
import type { RawAttachment } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { documentReferenceEndpoints } from '../endpoints';
import { formActions } from '../forms/formActions';
import { parseDocument } from '../query';
import { HttpMethod, performRequest, type RequestDescription, type UploadEvent } from '../requests';
import { takeEveryOf } from '../store';
import { type MediaUpload, type MediaUploadValue, POST_MEDIA, type postMedia } from './postMedia';

type UploadError = { type?: string; message?: string } | null | undefined;

type UploadedDocument = {
  resourceType?: string;
  id?: string;
  indexed?: string;
  content?: { attachment?: RawAttachment }[];
};

/**
 * Uploads run side by side; a new one does not cancel those in progress.
 */
export function* watchUploads(): SagaIterator<void> {
  yield* takeEveryOf(POST_MEDIA, uploadFile);
}

export function* uploadFile({ payload, form }: ReturnType<typeof postMedia>): SagaIterator<void> {
  const { resolvedModel } = payload.data;
  const request = describeUpload(payload.data);
  const events: EventChannel<UploadEvent> = yield call(performRequest, request.endpoint, request);

  let xhr: XMLHttpRequest | undefined;
  const write = (value: MediaUploadValue) => {
    // The form's value for this upload may have been moved, removed or replaced since.
    const isOwn = (held: unknown) => (held as { xhr?: unknown } | null)?.xhr === xhr;
    // Before the first write the form holds no trace of this upload, so the path from the action
    // is used.
    const path = xhr ? form.findPath(isOwn) : resolvedModel;
    if (path) form.dispatch(formActions.change(path, value));
  };

  let event: UploadEvent = yield take(events);
  if ('xhr' in event) {
    write({ uploading: true, progress: 0, xhr: event.xhr });
    // Assigned only after the first write. Any earlier, `write` would search the form for a
    // request that is not there yet and drop the value.
    xhr = event.xhr;
    // The first event that is not progress ends the loop and is the outcome handled below.
    for (event = yield take(events); 'progress' in event; event = yield take(events)) {
      write({ uploading: true, progress: event.progress, xhr });
    }
  }

  // A successful response without a usable document leaves `stored` undefined and goes on as a
  // failure. `error` is then undefined too, which gives `serverError`.
  const stored = 'success' in event && readStoredFile(event.responseData, payload.data.file);
  if (stored) return write(stored);
  const error = ('error' in event ? event.error : undefined) as UploadError;
  // Has to come before the write and the log: a cancelled upload is not a failure and leaves the
  // field alone.
  if (error?.type === 'abort') return;
  write(failureOf(error));
  appLogger.error({ err: error }, 'Failed to upload file');
}

function describeUpload(upload: MediaUpload): RequestDescription {
  // `type` and `description` are sent even if the caller omits them, as 'media' and ''; `subject`
  // and `taskId` are left out when empty.
  const { file, authenticate, type = 'media', description = '', subject, taskId } = upload;
  const body = new FormData();
  body.append('type', type);
  body.append('file', file);
  body.append('description', description);
  if (subject) body.append('subject', subject);
  if (taskId) body.append('taskId', taskId);
  const endpoint = documentReferenceEndpoints[authenticate ? 'upload' : 'publicUpload'];
  return { method: HttpMethod.post, endpoint, body, type: 'fileUpload' };
}

function readStoredFile(reply: unknown, { name }: File): MediaUploadValue | undefined {
  const document: UploadedDocument | undefined = parseDocument(reply);
  const attachment = document?.content?.[0]?.attachment;
  // Without an id no reference to the document can be built, so such a reply counts as a failure.
  if (!attachment || !document?.id) return undefined;
  const { resourceType = 'DocumentReference', id, indexed } = document;
  // An empty title is replaced by the file name as well as a missing one. The id 'd1' without a
  // resource type gives 'DocumentReference/d1'.
  return {
    ...attachment,
    title: attachment.title || name,
    creation: indexed,
    documentReference: `${resourceType}/${id}`,
  };
}

/**
 * The message must match exactly; other wording, or no error at all, becomes `serverError`.
 */
function failureOf(error: UploadError): MediaUploadValue {
  if (error?.message === 'File too large') return { fileTooLarge: true };
  if (error?.message === 'File type not supported') return { fileNotSupported: true };
  return { serverError: true };
}
