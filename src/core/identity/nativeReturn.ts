import { parseQuery } from '../query';

type NativeReturn = { code?: string | null; error?: string | null };

let awaited: { state: string; resolve: (result: NativeReturn) => void } | undefined;

/** Stays pending when the person closes the in-app browser; the next attempt takes its place. */
export function waitForNativeReturn(state: string): Promise<NativeReturn> {
  return new Promise((resolve) => {
    awaited = { state, resolve };
  });
}

/** Returns whether the deep link was the answer to the running native authorization. */
export function takeNativeReturn(url: string): boolean {
  const { state, code, error } = parseQuery(/\?[^#]*/.exec(url)?.[0] ?? '');
  if (!awaited || awaited.state !== state) return false;
  awaited.resolve({ code, error });
  awaited = undefined;
  return true;
}
