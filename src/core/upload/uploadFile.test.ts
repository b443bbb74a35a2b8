/*
 * Tests uploads from `postMedia` to the form field, with the real saga, form reducer and form
 * store but a fake XMLHttpRequest. `startUpload` dispatches the action and returns the request
 * that the saga has written to the field; a test then fires progress, an abort or an answer on it
 * and reads the field again. All of this runs synchronously, so no test waits.
 */
import { createMemoryHistory } from 'history';
import type { Action } from 'redux';
import { expect, test, vi } from 'vitest';
import { appLogger } from '@/vocabulary';
import { authenticationReducer } from '../appState';
import { createFormReducer, formActions } from '../forms';
import { createFormStore } from '../forms/formStore';
import { configureStore } from '../store';
import { type MediaUpload, postMedia, watchUploads } from '.';

/** An XMLHttpRequest whose body has been sent: `abort` then fires on it, but not on `upload`. */
class FakeRequest extends EventTarget {
  upload = new EventTarget();
  status = 0;
  responseText = '';
  url = '';
  body = new FormData();

  open(_method: string, url: string) {
    this.url = url;
  }

  send(body: FormData) {
    this.body = body;
  }

  /**
   * As in a browser, `loadend` follows `abort`, with status 0 and no text. The saga must therefore
   * settle on the abort and not treat the end as a server error.
   */
  abort() {
    this.dispatchEvent(new Event('abort'));
    this.answer(0, '');
  }

  answer(status: number, responseText: string) {
    // Set before the event fires, so that its listeners read the final values.
    Object.assign(this, { status, responseText });
    this.dispatchEvent(new Event('loadend'));
  }
}

const resolvedModel = 'form.photo';
const document = JSON.stringify({
  resourceType: 'DocumentReference',
  id: 'd1',
  indexed: '2021-01-01',
  content: [{ attachment: { title: 'rash.png' } }],
});

function startUpload(options?: Partial<MediaUpload>) {
  // Has to come before the dispatch below, during which the request is created.
  vi.stubGlobal('XMLHttpRequest', FakeRequest);
  const logError = vi.spyOn(appLogger, 'error').mockReturnValue();
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { authentication: authenticationReducer },
    sagas: [watchUploads],
  });
  const reduce = createFormReducer('form', {});
  // The form state lives in this variable, outside the Redux store, so the saga can reach it only
  // through the form store in the action.
  let form = reduce(undefined, { type: 'init' });
  const dispatch = (action: Action) => {
    form = reduce(form, action);
  };
  const formStore = createFormStore('form', {
    read: () => form,
    dispatch,
    // No listener is ever called; the tests read the current value through `valueAt`.
    subscribe: () => () => {},
  });
  const valueAt = (path = options?.resolvedModel ?? resolvedModel) => formStore.valueAt(path);

  const file = new File(['x'], 'rash.png');
  store.dispatch(postMedia({ resolvedModel, file, ...options }, formStore));
  // By the time `dispatch` returns, the saga has written the running upload to the field and waits
  // for the next event.
  const { xhr } = valueAt() as { xhr: FakeRequest };
  return { xhr, valueAt, dispatch, logError };
}

test('an upload writes its progress to the form, then the stored document', () => {
  const { xhr, valueAt } = startUpload({ authenticate: true, subject: 'Patient/p', taskId: 't' });
  expect(xhr.url).toBe('/api/v2/DocumentReference/upload');
  // The first three fields are sent with every upload, the last two only because this test sets
  // them.
  expect([...xhr.body.keys()]).toEqual(['type', 'file', 'description', 'subject', 'taskId']);

  xhr.upload.dispatchEvent(
    Object.assign(new Event('progress'), { lengthComputable: true, loaded: 1, total: 3 }),
  );
  // 1 of 3 bytes is 33.3 percent, reported as 33.
  expect(valueAt()).toEqual({ uploading: true, progress: 33, xhr });
  xhr.answer(200, document);
  // `creation` is taken from `indexed`, and the reference is joined from the resource type and the
  // id.
  expect(valueAt()).toEqual({
    title: 'rash.png',
    creation: '2021-01-01',
    documentReference: 'DocumentReference/d1',
  });
});

// Status 200 is not enough for success: a reply without an attachment, with a title that is not a
// string, or without a readable document counts as a server error. The two specific flags depend
// on the message text.
test.each([
  [400, '{"message":"File too large"}', 'fileTooLarge'],
  [400, '{"message":"File type not supported"}', 'fileNotSupported'],
  [200, '{"id":"d1","content":[]}', 'serverError'],
  [200, '{"id":"d1","content":[{"attachment":{"title":{"en":"rash"}}}]}', 'serverError'],
  [200, 'null', 'serverError'],
  [200, '<html>', 'serverError'],
  [0, '', 'serverError'],
])('an upload with response status %i and body "%s" sets the flag %s', (status, text, flag) => {
  const { xhr, valueAt, logError } = startUpload();
  // Without `authenticate` the upload goes to the public endpoint.
  expect(xhr.url).toBe('/api/v2/DocumentReference/public/upload');
  xhr.answer(status, text);
  expect(valueAt()).toEqual({ [flag]: true });
  expect(logError).toHaveBeenCalledOnce();
});

test('a stored document without a title gets the name of its file', () => {
  const { xhr, valueAt } = startUpload();
  // The reply has no `resourceType` either, so the reference falls back to 'DocumentReference'.
  // `creation` is undefined, which `toEqual` treats as absent.
  xhr.answer(200, '{"id":"d1","content":[{"attachment":{}}]}');
  expect(valueAt()).toEqual({
    title: 'rash.png',
    documentReference: 'DocumentReference/d1',
  });
});

test('an aborted upload leaves the form field unchanged and logs no error', () => {
  const { xhr, valueAt, logError } = startUpload();
  xhr.abort();
  // The saga writes nothing on an abort, so the field keeps its last progress value until other
  // code changes it.
  expect(valueAt()).toEqual({ uploading: true, progress: 0, xhr });
  expect(logError).not.toHaveBeenCalled();
});

test('an upload does not overwrite a newer value of its form field', () => {
  const { xhr, valueAt, dispatch } = startUpload();
  // The new value holds no `xhr`, so the upload no longer finds its field and drops the result.
  dispatch(formActions.change(resolvedModel, { title: 'newer.png' }));
  xhr.answer(200, document);
  expect(valueAt()).toEqual({ title: 'newer.png' });
});

test('an upload writes its result to the right row after an earlier row is removed', () => {
  const { xhr, valueAt, dispatch } = startUpload({ resolvedModel: 'form.rows.1.photo' });
  // Keeping only the second row moves the upload from form.rows.1.photo to form.rows.0.photo,
  // where it is found by its `xhr`.
  dispatch(formActions.change('form.rows', [valueAt('form.rows.1')]));
  xhr.answer(200, document);
  expect(valueAt('form.rows')).toEqual([{ photo: expect.objectContaining({ title: 'rash.png' }) }]);
});
