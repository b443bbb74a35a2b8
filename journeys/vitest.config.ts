import { defineConfig } from 'vitest/config';
import { alias } from '../scripts/alias.mjs';

// The back end dates its sample data in Node's time zone, which must be that of the browser.
process.env.TZ = 'America/Toronto';

export default defineConfig({
  resolve: { alias },
  test: {
    include: ['journeys/**/*.test.ts'],
    globalSetup: 'journeys/support/globalSetup.mjs',
    // The test files of a worker share one browser.
    isolate: false,
    maxWorkers: '50%',
    chaiConfig: { truncateThreshold: 0 },
    testTimeout: 120_000,
    hookTimeout: 60_000,
  },
});
