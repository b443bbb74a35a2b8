import { defineConfig } from 'vitest/config';

// A zone away from UTC, with summer time, shows the mistakes that UTC hides.
process.env.TZ = 'America/Toronto';

export default defineConfig({
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'backend/**/*.test.ts'],
    environment: 'happy-dom',
    // Testing-library cleans up by itself when it finds a global `afterEach`.
    globals: true,
    restoreMocks: true,
    unstubGlobals: true,
    unstubEnvs: true,
  },
});
