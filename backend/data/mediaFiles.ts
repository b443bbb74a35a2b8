/*
 * Keeps one list of media files and derives from it the `DocumentReference` resources that point
 * to them. A new file needs only an entry in `mediaFiles`.
 */
import type { Resource } from '../searchReply';

/** The files in `media/`, which library pages and tours embed by their id. */
export const mediaFiles = [
  { id: 'breathing-circle', name: 'breathing-circle.webm', contentType: 'video/webm' },
  { id: 'breathing-chimes', name: 'breathing-chimes.webm', contentType: 'audio/webm' },
  {
    id: '98b20555-66e4-4444-8b23-5081717f7dec',
    name: 'pain-scale-instructions.mp3',
    contentType: 'audio/mpeg',
  },
  {
    id: 'breathing-card-en',
    name: 'breathing-card-en.pdf',
    contentType: 'application/pdf',
    title: 'The exercise on one page, to print (PDF)',
  },
  {
    id: 'breathing-card-fr',
    name: 'breathing-card-fr.pdf',
    contentType: 'application/pdf',
    title: 'L’exercice sur une page, à imprimer (PDF)',
  },
];

/**
 * `name` goes into the URL only, while `contentType` and a `title`, if there is one, pass into the
 * attachment. The id need not resemble the file name, as the pain scale recording shows.
 */
export const mediaDocuments: Resource[] = mediaFiles.map(({ id, name, ...attachment }) => ({
  resourceType: 'DocumentReference',
  id,
  status: 'current',
  content: [{ attachment: { ...attachment, url: `/feed/media/${name}` } }],
}));
