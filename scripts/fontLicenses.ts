import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

/** Adds the licenses of the fonts to `licenses.txt`. Vite lists only the packages with code. */
export function fontLicenses(): Plugin {
  return {
    name: 'font-licenses',
    generateBundle: {
      // Runs after Vite has written `licenses.txt`.
      order: 'post',
      handler(_options, bundle) {
        const list = bundle['licenses.txt'];
        if (list?.type !== 'asset') return;
        const files = Object.values(bundle).flatMap((file) =>
          file.type === 'asset' ? file.originalFileNames : [],
        );
        const folders = files.flatMap(
          (file) => file.match(/^node_modules\/@fontsource[^/]*\/[^/]+/) ?? [],
        );
        for (const folder of new Set(folders)) {
          const { name, version, license } = JSON.parse(
            readFileSync(`${folder}/package.json`, 'utf8'),
          );
          const text = readFileSync(`${folder}/LICENSE`, 'utf8').trim();
          list.source += `\n## ${name} - ${version} (${license})\n\n${text}\n`;
        }
      },
    },
  };
}
