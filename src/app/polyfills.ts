// The file alone: what stands beside it may already use what is added here.
import { newId } from '@/vocabulary/newId';

function at<Item>(this: ArrayLike<Item>, index: number): Item | undefined {
  const place = Math.trunc(index) || 0;
  return this[place < 0 ? this.length + place : place];
}

/** Adds what web views of about five years ago lack and the app uses. */
export function addMissingFeatures(): void {
  for (const { prototype } of [Array, String]) {
    if (!prototype.at) Object.defineProperty(prototype, 'at', { value: at, configurable: true });
  }
  Object.hasOwn ??= (record, key) => Object.getOwnPropertyDescriptor(record, key) !== undefined;
  // Also missing on pages over plain http.
  crypto.randomUUID ??= newId as typeof crypto.randomUUID;
  // The app copies nothing but JSON.
  globalThis.structuredClone ??= (value) => JSON.parse(JSON.stringify(value));
}

// Here, so that the modules that are imported later can use them at once.
addMissingFeatures();
