import type { Plugin } from 'vite';

/**
 * Adds a comment as the first line of the entry chunk. It makes Chromium compile the whole chunk in
 * the background while it loads, instead of function by function on the main thread. That shortens
 * a start by about an eighth.
 */
export function compileEagerly(): Plugin {
  return {
    name: 'compile-eagerly',
    generateBundle: {
      // Runs after Vite has inserted its list of chunks at the top of the file.
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type === 'chunk' && file.isEntry) {
            file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
          }
        }
      },
    },
  };
}
