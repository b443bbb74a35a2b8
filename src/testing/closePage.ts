import { afterAll, vi } from 'vitest';

const timers = new Set<NodeJS.Timeout>();

for (const name of ['setTimeout', 'setInterval'] as const) {
  const startAndRemember = new Proxy(globalThis[name], {
    apply(start, self, args) {
      const timer = Reflect.apply(start, self, args);
      timers.add(timer);
      return timer;
    },
  });
  Reflect.set(globalThis, name, startAndRemember);
}

// The test environment removes `window` after the last test of a file. A lazy import or a timer
// that updates React later would throw.
afterAll(async () => {
  await vi.dynamicImportSettled();
  for (const timer of timers) clearTimeout(timer);
});
