import { buffers, END, type EventChannel, eventChannel } from 'redux-saga';
import { appLogger } from '@/vocabulary';

export type UploadEvent =
  | { xhr: XMLHttpRequest }
  | { progress: number }
  | { success: true; responseData: Record<string, unknown> }
  | { error: unknown };

type UploadOptions = { headers?: Record<string, string>; body?: FormData | string };

/**
 * Posts a form and returns a channel of upload events. The first event holds the `xhr`, with which
 * the caller can abort the upload. A caller that takes events slowly may miss some progress events.
 */
export function uploadWithProgress(
  url: string,
  { headers, body }: UploadOptions,
): EventChannel<UploadEvent> {
  return eventChannel<UploadEvent>((emit) => {
    const listening = new AbortController();
    const { signal } = listening;
    const xhr = new XMLHttpRequest();

    const finish = (outcome: UploadEvent) => {
      emit(outcome);
      emit(END);
    };
    const fail = (error: unknown) => finish({ error });

    try {
      xhr.upload.addEventListener(
        'progress',
        ({ lengthComputable, loaded, total }) => {
          if (lengthComputable) emit({ progress: Math.floor((loaded / total) * 100) });
        },
        { signal },
      );
      xhr.upload.addEventListener('error', fail, { signal });
      xhr.upload.addEventListener('abort', fail, { signal });
      // After the body has been sent, an abort fires on `xhr`, but not on `xhr.upload`.
      xhr.addEventListener('abort', fail, { signal });
      xhr.addEventListener(
        'loadend',
        () => {
          if (xhr.status === 0) fail({ message: 'Upload Failed' });
          else if (xhr.status < 200 || xhr.status > 299) fail(readAnswer(xhr));
          else finish({ success: true, responseData: readAnswer(xhr) });
        },
        { signal },
      );
      emit({ xhr });
      xhr.open('POST', url);
      if (headers?.Authorization) xhr.setRequestHeader('Authorization', headers.Authorization);
      xhr.send(body);
    } catch (error) {
      appLogger.error(error, 'Failed to upload file');
      fail({ message: 'Upload Failed' });
    }

    return () => {
      listening.abort();
      xhr.abort();
    };
  }, buffers.sliding(2));
}

function readAnswer({ responseText }: XMLHttpRequest): Record<string, unknown> {
  try {
    return JSON.parse(responseText);
  } catch {
    return {};
  }
}
