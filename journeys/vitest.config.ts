import { defineConfig } from 'vitest/config';
import { alias } from '../scripts/alias.mjs';

// The back end dates its sample data in local time, which must be the browser's.
process.env.TZ = 'America/Toronto';

export default defineConfig({
  resolve: { alias },
  test: {
    include: ['journeys/**/*.test.ts'],
    globalSetup: 'journeys/support/globalSetup.mjs',
    // The browser is shared by all files of a worker.
    isolate: false,
    maxWorkers: '50%',
    testTimeout: 120_000,
    hookTimeout: 60_000,
  },
});
