import { parseQuery } from '../query';

type NativeReturn = { code?: string | null; error?: string | null };

let awaited: { state: string; resolve: (result: NativeReturn) => void } | undefined;

/**
 * Resolves when the identity service returns to the app by a deep link. If the user closes the
 * in-app browser instead, the promise stays pending, and the next sign-in creates a new one.
 */
export function waitForNativeReturn(state: string): Promise<NativeReturn> {
  return new Promise((resolve) => {
    awaited = { state, resolve };
  });
}

/** Resolves `waitForNativeReturn` and returns true if the URL has the awaited `state`. */
export function takeNativeReturn(url: string): boolean {
  const { state, code, error } = parseQuery(/\?[^#]*/.exec(url)?.[0] ?? '');
  if (!awaited || awaited.state !== state) return false;
  awaited.resolve({ code, error });
  awaited = undefined;
  return true;
}
