import { afterAll, vi } from 'vitest';

// Code that arrives after a file's last test would update React when `window` is already gone.
afterAll(() => vi.dynamicImportSettled());
