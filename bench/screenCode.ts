import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

type Chunk = { file: string; name?: string; imports?: string[]; dynamicImports?: string[] };

const entry = 'index.html';
// Heavy by nature, and loaded only where they are needed.
const apart = /editor|map|picker/i;

/** What each screen loads beyond the first one's code, the largest first. */
export function measureScreenCode(appFolder: string): { screen: string; kilobytes: number }[] {
  const chunks: Record<string, Chunk> = JSON.parse(
    readFileSync(join(appFolder, '.vite/manifest.json'), 'utf8'),
  );

  /** The chunk and everything that must load before it runs. */
  function needed(name: string, found = new Set<string>()): Set<string> {
    if (!found.has(name)) {
      found.add(name);
      for (const imported of chunks[name]?.imports ?? []) needed(imported, found);
    }
    return found;
  }

  const size = (name: string) =>
    gzipSync(readFileSync(join(appFolder, chunks[name]?.file ?? ''))).length / 1000;
  const present = needed(entry);

  return (chunks[entry]?.dynamicImports ?? [])
    .filter((name) => /^src\/(shell|selfcheck|content|stats)\//.test(name))
    .map((screen) => ({
      screen,
      kilobytes: [...needed(screen)]
        .filter((name) => !present.has(name) && !apart.test(chunks[name]?.name ?? ''))
        .reduce((sum, name) => sum + size(name), 0),
    }))
    .sort((one, other) => other.kilobytes - one.kilobytes);
}
