/*
 * Checks the document and composition wrappers on small hand-made resources. The two renditions
 * below are shared by the first two tests, which combine them with others to show which one is
 * chosen.
 */
import { expect, test } from 'vitest';
import {
  COMPOSITION_TRANSLATES_LANGUAGE_EXT_URL,
  Composition,
  DocumentReference,
  type RawAttachment,
} from '..';

const rendition = (format: keyof typeof DocumentReference.formats, attachment: RawAttachment) => ({
  format: DocumentReference.formats[format],
  attachment,
});
/**
 * The original is already an MP4, so the video test shows that its format, not its MIME type,
 * rules it out.
 */
const original = rendition('originalFile', { title: 'walk.MOV', contentType: 'video/mp4' });
const thumbnail = rendition('thumbnail', { url: 'small.png', contentType: 'IMAGE/png' });

// A file rendition wins over the original even when its title is empty, because `??` skips only a
// missing one. In the fourth row the file entry has no attachment, so the original is used.
test.each([
  {
    content: [original, rendition('file', { title: 'a.b.webm' })],
    title: 'a.b.webm',
    type: 'webm',
  },
  { content: [original, rendition('file', { title: '' })], title: '', type: undefined },
  { content: [rendition('file', { title: 'notes.md' })], title: 'notes.md', type: undefined },
  {
    content: [{}, { format: DocumentReference.formats.file }, original],
    title: 'walk.MOV',
    type: 'MOV',
  },
  { content: [thumbnail], title: null, type: null },
])('a document has the title $title and file type $type', ({ content, title, type }) => {
  const document = DocumentReference.build('zip', '', content);
  expect([document.title, document.fileType]).toEqual([title, type]);
  expect(DocumentReference.build('zip', 'Mine', content).title).toBe('Mine');
});

test('a video counts as being processed until the document has an MP4 version', () => {
  const document = new DocumentReference({ content: [original, thumbnail] });
  expect(document.isVideoProcessing()).toBe(true);
  expect(document.getImageURL()).toBe('small.png');
  // The push reaches the resource because `content` returns the stored array itself. The
  // upper-case type shows that letter case is ignored.
  document.content?.push(rendition('file', { contentType: 'VIDEO/MP4' }));
  expect(document.isVideoProcessing()).toBe(false);
});

test('a document is public if a security label has a public code, in any code system', () => {
  const labelled = (code: string) =>
    new DocumentReference({ securityLabel: [{ coding: [{ code, system: 'other' }] }] });
  expect(labelled('com.pellmar.codes.securityLabels.globalPublic').isPublic()).toBe(true);
  expect(labelled('restricted').isPublic()).toBe(false);
  expect(new DocumentReference({}).isPublic()).toBe(false);
});

test('addTranslatesReference appends a reference with the language in a nested extension', () => {
  const page = new Composition({});
  page.addTranslatesReference(new Composition({ id: 'a', language: 'fr' }));
  // A plain resource without a language adds a reference but no nested extension, and the repeated
  // id is not merged with the first.
  page.addTranslatesReference({ resourceType: 'Composition', id: 'a' });
  expect(page.translatesReferences).toEqual([
    { reference: 'Composition/a' },
    { reference: 'Composition/a' },
  ]);
  expect(page.resource.extension?.map(({ extension }) => extension)).toEqual([
    [{ url: COMPOSITION_TRANSLATES_LANGUAGE_EXT_URL, valueString: 'fr' }],
    undefined,
  ]);
});

test('referencesDocumentReference finds the documents in a page’s sections and banner', () => {
  // The patient reference comes first, so the search must look past other resource types within an
  // entry list.
  const entry = [{ reference: 'Patient/p' }, { reference: 'DocumentReference/a' }];
  const page = new Composition({ section: [{ text: { div: '' } }, { entry }] });
  page.bannerImage = { reference: 'DocumentReference/b' };
  expect(['a', 'b', 'p'].map((id) => page.referencesDocumentReference(id))).toEqual([
    true,
    true,
    false,
  ]);
  expect(page.markdown).toBeUndefined();
});
