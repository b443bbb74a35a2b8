import { fileURLToPath } from 'node:url';

/** `@/` is the `src` folder, as in `tsconfig.json`. */
export const alias = { '@': fileURLToPath(new URL('../src', import.meta.url)) };
