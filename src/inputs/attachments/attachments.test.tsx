/*
 * Tests the attachment inputs through a rendered form, and the two text helpers directly. `ask`
 * renders a single question, `drop` hands files to its drop zone, and `submit` returns the answers
 * or 'refused'. The camera tests put a double of the native shell in place before they render.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { DocumentReference } from '@/fhir';
import { answerQuestions } from '@/testing/answerQuestions';
import { playNativeShell, type ShellOptions } from '@/testing/nativeShellDouble';
import { controlQuestion } from '@/testing/questionItems';
import { appLogger } from '@/vocabulary';
import { expandAcceptTypes } from './acceptTypes';
import { contentTag } from './contentTag';

/**
 * The question is called `q`, so stored and submitted answers are found under that key. It is
 * optional unless `required` is set, which is why an empty form can be submitted in most tests.
 */
const ask = (type: string, options?: Parameters<typeof answerQuestions>[1], required = false) =>
  answerQuestions([controlQuestion('q', type, 'Show us', { required })], options);

/**
 * The content is always three bytes long. A given `size` is defined on the object itself and hides
 * the real one, so a file can pass as 10 MB without taking up the memory.
 */
function fileOf(name: string, type: string, size?: number) {
  const file = new File(['abc'], name, { type });
  return size ? Object.defineProperty(file, 'size', { value: size }) : file;
}

/**
 * Waits for the button, because the input's code is loaded on demand. A drop does not pass through
 * the browser's file chooser, so the input has to check the files itself.
 */
async function drop(button: string, ...files: File[]) {
  const zone = await screen.findByRole('button', { name: button });
  fireEvent.drop(zone, { dataTransfer: { files } });
}

const jpeg = fileOf('rash.jpg', 'image/jpeg');

test('the photo input sends a JPEG, and shows its upload button again once the photo is removed', async () => {
  const { submit } = await ask('photo', {}, true);
  await drop('Attach photo', jpeg);
  // The file is read asynchronously, and until the link appears there is no answer to submit.
  await screen.findByRole('link', { name: 'rash.jpg' });
  // `YWJj` is the base64 form of `abc`, the content of the test file. The creation time comes from
  // the real clock, so only its format is checked.
  const valueAttachment = {
    data: 'data:image/jpeg;base64,YWJj',
    title: 'rash.jpg',
    size: 3,
    contentType: 'image/jpeg',
    creation: expect.stringMatching(/\.\d{3}Z$/),
  };
  expect(submit()).toEqual({ q: [{ valueAttachment }] });

  fireEvent.click(screen.getByRole('button', { name: 'Remove File' }));
  await screen.findByRole('button', { name: 'Attach photo' });
  expect(submit()).toBe('refused');
  // The length makes sure that the message is not shown twice, once by the input and once by the
  // form around it.
  expect(await screen.findAllByText('Please upload a file.')).toHaveLength(1);
});

// Both cases are stopped before anything is written to the field, so the optional question stays
// unanswered.
test.each([
  { files: [jpeg, jpeg], toast: 'Please upload one file at a time.' },
  {
    files: [fileOf('a.pdf', 'application/pdf')],
    toast: 'The file type you have selected is not supported',
  },
])('the photo input rejects unsuitable files with the message $toast', async ({ files, toast }) => {
  const { submit } = await ask('photo');
  await drop('Attach photo', ...files);
  await screen.findAllByText(toast);
  expect(submit()).toEqual({});
});

test('the photo input shows an error for a file that cannot be read', async () => {
  // A `function` is needed here, since an arrow function could not receive the reader as `this`.
  // The event fires during the call, so the code under test must attach its handlers before it
  // starts reading.
  vi.spyOn(FileReader.prototype, 'readAsDataURL').mockImplementation(function (this: FileReader) {
    this.dispatchEvent(new Event('error'));
  });
  await ask('photo');
  await drop('Attach photo', jpeg);
  await screen.findAllByText('This file could not be read.');
});

// Unlike the rejected files above, these get past the drop zone and become the answer. Validation
// then blocks the form until they are removed.
test.each([
  ['photo', 'Attach photo', fileOf('a', 'image/png'), /type you have selected is not supported/],
  ['photo', 'Attach photo', fileOf('a', 'image/jpeg', 10_000_000), /too large/],
  ['file', 'Choose File', fileOf('a', 'text/plain', 10_000_000), /too large/],
])('an invalid %s must be removed to submit the form (%#)', async (type, button, file, error) => {
  const { submit } = await ask(type);
  await drop(button, file);
  await screen.findByText('a');
  expect(submit()).toBe('refused');
  expect(await screen.findAllByText(error)).toHaveLength(1);
  fireEvent.click(screen.getByRole('button', { name: 'Remove File' }));
  expect(submit()).toEqual({});
});

test('a read-only photo cannot be removed, and its unsafe URL does not become a link', async () => {
  // A stored answer may contain a URL that runs a script when clicked, so the title has to appear
  // as plain text.
  const valueAttachment = { title: 'rash.jpg', data: 'javascript:alert(1)' };
  await ask('photo', { stored: { q: [{ valueAttachment }] }, readOnly: true });
  expect((await screen.findByText('rash.jpg')).closest('a')).toBeNull();
  expect(screen.getByRole('button', { name: 'Remove File' })).toHaveProperty('disabled', true);
});

/**
 * The shell has to be in place before the question is rendered, because the photo row checks the
 * platform then. The date is set only once the button is there, and the awaited `act` lets the
 * camera's reply arrive before the test goes on.
 */
async function takePhoto(shell?: ShellOptions) {
  onTestFinished(playNativeShell(shell).remove);
  const view = await ask('photo');
  const button = await screen.findByRole('button', { name: 'Take Photo' });
  vi.setSystemTime(new Date(2021, 2, 9, 15, 4, 5));
  onTestFinished(() => void vi.useRealTimers());
  await act(async () => button.click());
  return view;
}

test('the photo input in the native shell sends the photo that the camera takes', async () => {
  const { submit } = await takePhoto();
  await screen.findByRole('img', { name: 'Image Upload Preview' });
  // The mocked date stands still, so `new Date()` gives the same time here as when the photo was
  // taken.
  const valueAttachment = {
    data: 'data:image/jpeg;base64,/9j/2Q==',
    contentType: 'image/jpeg',
    title: '2021-03-09 03:04:05_camera_photo.jpg',
    creation: new Date().toISOString(),
  };
  expect(submit()).toEqual({ q: [{ valueAttachment }] });
});

// The first reply is a photo in the wrong format, the second a camera call that fails.
test.each<[ShellOptions, RegExp]>([
  [{ answers: { 'Camera.getPhoto': { format: 'png', base64String: 'AA' } } }, /select a JPEG/],
  [{ failures: { 'Camera.getPhoto': 'denied' } }, /An error occurred/],
])('the photo input shows an error and stays empty after camera reply %j', async (shell, toast) => {
  // Keeps the expected error out of the test output.
  vi.spyOn(appLogger, 'error').mockReturnValue();
  const { submit } = await takePhoto(shell);
  await screen.findAllByText(toast);
  expect(submit()).toEqual({});
});

test('an attached document that fails to load is still sent, and can be removed', async () => {
  const q = [{ valueReference: { reference: 'DocumentReference/gone' } }];
  const { submit } = await ask('resourceAttachment', { stored: { q } });
  await screen.findByText('Failed to load preview');
  await screen.findAllByText('Error loading file');
  // The failed load leaves the stored reference in the field, so submitting the form does not lose
  // the answer.
  expect(submit()).toEqual({ q });

  fireEvent.click(screen.getByRole('button', { name: 'Remove File' }));
  // No organisation is set up in this test, so the empty input shows a disabled button and the
  // hint.
  expect(await screen.findByRole('button', { name: 'Attach File' })).toHaveProperty(
    'disabled',
    true,
  );
  screen.getByText(/Files are stored for an organization/);
  expect(submit()).toEqual({});
});

// Once loaded, the document takes the place of the reference in the field. The submitted answer
// must still be the bare reference.
test('a loaded resource attachment is sent as its reference', async () => {
  const q = [{ valueReference: { reference: 'DocumentReference/mask' } }];
  const { submit } = await ask('resourceAttachment', { stored: { q } });
  await screen.findByText('Id: mask');
  expect(submit()).toEqual({ q });
});

// The first title would close the braces early and start another token. With its braces removed,
// `a}{other}.pdf` becomes `aother.pdf`, and the id stays the second part.
test.each([
  ['application/pdf', 'a}{other}.pdf', '!PDF{aother.pdf}{d1}'],
  ['audio/mpeg', 'a.mp3', '!AUD{a.mp3}{d1}'],
  ['video/mp4', 'a.mp4', '!VID{a.mp4}{d1}'],
  ['image/png', 'a.png', '!IMG{a.png}{d1}'],
])('contentTag for the type %s and the title %s returns %s', (contentType, title, tag) => {
  const content = [
    { format: DocumentReference.formats.originalFile, attachment: { contentType, title } },
  ];
  expect(contentTag({ id: 'd1', content })).toBe(tag);
});

test('expandAcceptTypes lower-cases the list and replaces video/* by the single video types', () => {
  // Checks the first and last video type and the neighbours on both sides, so types can be added
  // in between without changing the test.
  expect(expandAcceptTypes('IMAGE/*, Video/*, audio/*')).toMatch(
    /^image\/\*, video\/x-msvideo, .*video\/x-ms-wmv, audio\/\*$/,
  );
  expect(expandAcceptTypes('')).toBeUndefined();
});
