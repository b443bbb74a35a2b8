// Do not import `newId` from '@/vocabulary': its other modules may need the polyfills to load.
import { newId } from '@/vocabulary/newId';

// A polyfill would be too large. The HTML page catches this error and asks for a newer browser.
if (!Intl.DisplayNames) throw new Error('This browser lacks Intl.DisplayNames');

function at<Item>(this: ArrayLike<Item>, index: number): Item | undefined {
  const place = Math.trunc(index) || 0;
  return this[place < 0 ? this.length + place : place];
}

type Predicate = (item: unknown, index: number, items: unknown[]) => unknown;

function findLastIndex(this: unknown[], predicate: Predicate): number {
  let index = this.length - 1;
  while (index >= 0 && !predicate(this[index], index, this)) index -= 1;
  return index;
}

function findLast(this: unknown[], predicate: Predicate): unknown {
  return this[findLastIndex.call(this, predicate)];
}

function addMethod(prototype: object, name: string, value: unknown): void {
  if (!(name in prototype)) Object.defineProperty(prototype, name, { value, configurable: true });
}

/** Adds the built-in functions that the app uses and web views of about five years ago lack. */
export function addMissingFeatures(): void {
  addMethod(Array.prototype, 'at', at);
  addMethod(String.prototype, 'at', at);
  addMethod(Array.prototype, 'findLast', findLast);
  addMethod(Array.prototype, 'findLastIndex', findLastIndex);
  Object.hasOwn ??= (record, key) => Object.getOwnPropertyDescriptor(record, key) !== undefined;
  // Browsers also lack `randomUUID` on pages served over plain HTTP.
  crypto.randomUUID ??= newId as typeof crypto.randomUUID;
  // Enough for the app, which clones JSON values only.
  globalThis.structuredClone ??= (value) => JSON.parse(JSON.stringify(value));
}

// Called on import, so that modules imported after this one can use the functions while they load.
addMissingFeatures();
