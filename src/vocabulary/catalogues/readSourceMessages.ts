/*
 * Gathers the English messages from the source files below a folder and adds those built from the
 * region tables, which have no literal descriptor to find.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { extractMessages, type SourceMessage } from './extractMessages.ts';
import { regionTexts } from './regionTexts.ts';

const isSource = (file: string) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file);

/** Returns all English messages of the app, from the source files and the tables of regions. */
export function readSourceMessages(folder: string): SourceMessage[] {
  const written = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(isSource)
    .sort()
    .flatMap((file) => {
      const source = readFileSync(join(folder, file), 'utf8');
      // The plain text search spares most files the slower parsing.
      return source.includes('defaultMessage') ? extractMessages(file, source) : [];
    });
  const ofRegions = regionTexts().map(({ id, en }) => ({
    id,
    text: en,
    file: 'vocabulary/regions.ts',
  }));
  return [...written, ...ofRegions];
}
