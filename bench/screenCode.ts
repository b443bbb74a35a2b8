import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

type Chunk = { file: string; name?: string; imports?: string[] };

const entry = 'index.html';
// Chunks of large libraries, which load only where they are needed. They are not counted.
const apart = /editor|map|picker/i;

/** The chunks that the route table imports. */
function routeScreens(chunkNames: string[]): string[] {
  const imports = readFileSync('src/app/routes.ts', 'utf8').matchAll(/import\(\s*'(.+?)'/g);
  return [...new Set([...imports].map(([, path = '']) => path))].map((path) => {
    const source = path.replace('@/', 'src/').replace(/^\.\//, 'src/app/');
    const name = chunkNames.find((candidate) => candidate === `${source}.tsx`);
    if (!name) throw new Error(`The build has no chunk for the screen ${path}`);
    return name;
  });
}

/** Measures the code that each screen adds to the app's start-up code. The largest comes first. */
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

  return routeScreens(Object.keys(chunks))
    .map((screen) => ({
      screen,
      kilobytes: [...needed(screen)]
        .filter((name) => !present.has(name) && !apart.test(chunks[name]?.name ?? ''))
        .reduce((sum, name) => sum + size(name), 0),
    }))
    .sort((one, other) => other.kilobytes - one.kilobytes);
}
