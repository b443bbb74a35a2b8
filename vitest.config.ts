import { defineConfig } from 'vitest/config';
import { alias } from './scripts/alias.mjs';

// A zone away from UTC, with summer time, shows the mistakes that UTC hides.
process.env.TZ = 'America/Toronto';

const pure = [
  'backend/**/*.test.ts',
  'src/{vocabulary,fhir,decision}/**/*.test.ts',
  'src/questionnaire/{model,answers,validators,engine}/**/*.test.ts',
];

export default defineConfig({
  resolve: { alias },
  test: {
    // Testing-library cleans up by itself when it finds a global `afterEach`.
    globals: true,
    // Logs show only with the test that fails.
    silent: 'passed-only',
    // Titles show the values of their table of cases in full.
    chaiConfig: { truncateThreshold: 0 },
    restoreMocks: true,
    unstubGlobals: true,
    unstubEnvs: true,
    // High limits, which only a slow machine reaches.
    testTimeout: 30_000,
    hookTimeout: 30_000,
    projects: [
      {
        extends: true,
        // The tests in `pure` leave no state behind, so their files can share the loaded modules.
        test: { name: 'pure', include: pure, environment: 'node', isolate: false },
      },
      {
        extends: true,
        test: {
          name: 'page',
          include: ['src/**/*.test.{ts,tsx}'],
          exclude: pure,
          environment: 'happy-dom',
          setupFiles: ['src/testing/extendQueryTimeout.ts', 'src/testing/closePage.ts'],
        },
      },
    ],
  },
});
