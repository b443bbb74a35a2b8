import type { Resource } from '../searchReply';

/** The files in `media/`, which library pages embed by their id. */
export const mediaFiles = [
  { id: 'breathing-circle', name: 'breathing-circle.webm', contentType: 'video/webm' },
  { id: 'breathing-chimes', name: 'breathing-chimes.webm', contentType: 'audio/webm' },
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

export const mediaDocuments: Resource[] = mediaFiles.map(({ id, name, ...attachment }) => ({
  resourceType: 'DocumentReference',
  id,
  status: 'current',
  content: [{ attachment: { ...attachment, url: `/feed/media/${name}` } }],
}));
