import { newId } from '../../fhir/plans/newId';

// What web views of about five years ago lack and the app uses.

function at<Item>(this: ArrayLike<Item>, index: number): Item | undefined {
  const place = Math.trunc(index) || 0;
  return this[place < 0 ? this.length + place : place];
}

for (const { prototype } of [Array, String]) {
  if (!prototype.at) Object.defineProperty(prototype, 'at', { value: at, writable: true });
}

Object.hasOwn ??= (record, key) => Object.hasOwn(record, key);

// Also missing on pages over plain http.
crypto.randomUUID ??= newId as typeof crypto.randomUUID;

// The app copies nothing but JSON.
globalThis.structuredClone ??= (value) => JSON.parse(JSON.stringify(value));
