/*
 * Serves the media files of a fixed list; the path on disk comes from the list's entry, so other
 * names are never read.
 */
import { readFileSync } from 'node:fs';
import { requireFound } from '../checks';
import { mediaFiles } from '../data/mediaFiles';
import { bytes } from '../reply';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/feed/media/:name',
    answer({ params }) {
      const file = requireFound(mediaFiles.find(({ name }) => name === params.name));
      return bytes(readFileSync(`backend/data/media/${file.name}`), file.contentType);
    },
  },
] satisfies Route[];
