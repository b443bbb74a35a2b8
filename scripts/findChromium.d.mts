/**
 * Types `findChromium.mjs` for TypeScript. The promise rejects if no browser is found.
 */
export function findChromium(options?: { restoresPages?: boolean }): Promise<string>;
