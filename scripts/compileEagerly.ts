import type { Plugin } from 'vite';

/**
 * With this first line Chromium compiles the whole entry in the background while it loads, instead
 * of function by function on the main thread. That shortens a start by about an eighth.
 */
export function compileEagerly(): Plugin {
  return {
    name: 'compile-eagerly',
    generateBundle: {
      // After Vite has put its own list of chunks on top.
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
