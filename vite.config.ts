import react from '@vitejs/plugin-react';
import { defaultClientConditions, defineConfig } from 'vite';
import { alias } from './scripts/alias.mjs';
import { compileEagerly } from './scripts/compileEagerly.ts';
import { completeLicenses } from './scripts/completeLicenses.ts';
import { hostPages } from './scripts/hostPages.ts';
import { messageCatalogues } from './src/vocabulary/catalogues/messageCatalogues.ts';

export default defineConfig({
  // Without `es2015`, rxjs comes compiled down to ES5.
  resolve: { alias, conditions: ['es2015', ...defaultClientConditions] },
  envPrefix: ['VITE_', 'LOG_LEVEL'],
  plugins: [react(), hostPages(), messageCatalogues(), compileEagerly(), completeLicenses()],
  server: { watch: { ignored: ['**/.cache/**'] } },
  build: {
    // The oldest supported web views are about five years old.
    target: ['chrome90', 'safari14', 'firefox90'],
    // Not the default "assets": the files in public/assets keep their names when they change, while
    // the names of built files contain a hash.
    assetsDir: 'code',
    // Avoids a warning about large files. `npm run bench` checks the size of the first screen.
    chunkSizeWarningLimit: 2000,
    // The notices of the libraries and fonts, published with the app.
    license: { fileName: 'licenses.txt' },
    rolldownOptions: {
      input: { index: 'index.html', 'pdf-viewer': 'pdf-viewer.html' },
      output: {
        hashCharacters: 'base36',
        // The entry file lists the names of all shared chunks for preloading. Short names keep the
        // entry file small.
        chunkFileNames: ({ isDynamicEntry }) =>
          isDynamicEntry ? 'code/[name]-[hash].js' : 'code/[hash].js',
      },
      // Fails the build on a warning after which the first screen would consist of a hundred files
      // and exceed its size budget.
      onLog: (level, log, report) =>
        report(log.code === 'INEFFECTIVE_CHUNK_OPTIMIZATION' ? 'error' : level, log),
    },
  },
});
