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

// `window` is removed after a file's last test. React fails when a lazy import or a timer updates it
// after that.
afterAll(async () => {
  await vi.dynamicImportSettled();
  for (const timer of timers) clearTimeout(timer);
});
