import { existsSync, readFileSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import type { Plugin } from 'vite';

const read = (file: string) => (existsSync(file) ? readFileSync(file, 'utf8').trim() : '');

/** Returns the notice of the font package at this path in `node_modules`. */
function fontNotice(folder: string): string {
  const { name, version, license } = JSON.parse(read(`${folder}/package.json`));
  return `## ${name} - ${version} (${license})\n\n${read(`${folder}/LICENSE`)}`;
}

/** Returns the notices that PDF.js keeps beside each of its decoders. */
function decoderNotice(file: string): string {
  const name = basename(file, '.wasm');
  const notices = ['LICENSE_', 'LICENSE_PDFJS_'].map((prefix) =>
    read(`${dirname(file)}/${prefix}${name.toUpperCase()}`),
  );
  return `## ${name}, a decoder of pdfjs-dist\n\n${notices.join('\n\n')}`;
}

/**
 * Completes `licenses.txt`. Vite lists only the packages with code, so the fonts and the decoders of
 * the PDF viewer are missing. It writes a bare heading for a package that ships no notice.
 */
export function completeLicenses(): Plugin {
  return {
    name: 'complete-licenses',
    generateBundle: {
      // Runs after Vite has written `licenses.txt`.
      order: 'post',
      handler(_options, bundle) {
        const list = bundle['licenses.txt'];
        if (list?.type !== 'asset') return;
        const files = Object.values(bundle).flatMap((file) =>
          file.type === 'asset' ? file.originalFileNames : [],
        );
        const fonts = files.flatMap(
          (file) => file.match(/^node_modules\/@fontsource[^/]*\/[^/]+/) ?? [],
        );
        const decoders = files.filter((file) => file.endsWith('.wasm'));
        const named = String(list.source).replace(
          /^(## .* \((.+)\))\n+(?=## |$(?!\n))/gm,
          '$1\n\nThis package is published under the licence $2, without a notice.\n\n',
        );
        list.source = [
          named.trimEnd(),
          ...[...new Set(fonts)].map(fontNotice),
          ...decoders.map(decoderNotice),
          '',
        ].join('\n\n');
      },
    },
  };
}
