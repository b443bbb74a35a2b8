import react from '@vitejs/plugin-react';
import { defaultClientConditions, defineConfig } from 'vite';
import { alias } from './scripts/alias.mjs';
import { compileEagerly } from './scripts/compileEagerly.ts';
import { fontLicenses } from './scripts/fontLicenses.ts';
import { hostPages } from './scripts/hostPages.ts';
import { messageCatalogues } from './src/vocabulary/catalogues/messageCatalogues.ts';

export default defineConfig({
  // Without `es2015`, rxjs comes compiled down to ES5.
  resolve: { alias, conditions: ['es2015', ...defaultClientConditions] },
  envPrefix: ['VITE_', 'LOG_LEVEL'],
  plugins: [react(), hostPages(), messageCatalogues(), compileEagerly(), fontLicenses()],
  server: { watch: { ignored: ['**/.cache/**'] } },
  build: {
    // Web views about five years old.
    target: ['chrome90', 'safari14', 'firefox90'],
    // Apart from /assets, whose files keep their names and so may change.
    assetsDir: 'code',
    // `npm run bench` tells when the first screen grows too heavy.
    chunkSizeWarningLimit: 2000,
    // The notices of the libraries and fonts, published with the app.
    license: { fileName: 'licenses.txt' },
    rolldownOptions: {
      input: { index: 'index.html', 'pdf-viewer': 'pdf-viewer.html' },
      output: {
        hashCharacters: 'base36',
        // The entry lists every shared chunk for preloading, so their names count.
        chunkFileNames: ({ isDynamicEntry }) =>
          isDynamicEntry ? 'code/[name]-[hash].js' : 'code/[hash].js',
      },
      // After this warning the first screen falls apart into a hundred files and outgrows its budget.
      onLog: (level, log, report) =>
        report(log.code === 'INEFFECTIVE_CHUNK_OPTIMIZATION' ? 'error' : level, log),
    },
  },
});
