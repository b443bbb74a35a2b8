import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { alias } from './scripts/alias.mjs';
import { hostPages } from './scripts/hostPages.ts';
import { messageCatalogues } from './src/vocabulary/catalogues/messageCatalogues.ts';

export default defineConfig({
  resolve: { alias },
  envPrefix: ['VITE_', 'LOG_LEVEL'],
  plugins: [react(), hostPages(), messageCatalogues()],
  server: { watch: { ignored: ['**/.cache/**'] } },
  build: {
    // Web views about five years old.
    target: ['chrome90', 'safari14', 'firefox90'],
    // Apart from /assets, whose files keep their names and so may change.
    assetsDir: 'code',
    // `npm run bench` tells when the first screen grows too heavy.
    chunkSizeWarningLimit: 2000,
    manifest: true,
    rolldownOptions: {
      input: { index: 'index.html', 'pdf-viewer': 'pdf-viewer.html' },
      // After this warning the first screen falls apart into a hundred files and outgrows its budget.
      onLog: (level, log, report) =>
        report(log.code === 'INEFFECTIVE_CHUNK_OPTIMIZATION' ? 'error' : level, log),
    },
  },
});
