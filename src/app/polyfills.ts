// The file alone: what stands beside it may already use what is added here.
import { newId } from '@/vocabulary/newId';

// Too large to add. Errors at this point make the host page ask for a newer browser.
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

/** Adds what web views of about five years ago lack and the app uses. */
export function addMissingFeatures(): void {
  addMethod(Array.prototype, 'at', at);
  addMethod(String.prototype, 'at', at);
  addMethod(Array.prototype, 'findLast', findLast);
  addMethod(Array.prototype, 'findLastIndex', findLastIndex);
  Object.hasOwn ??= (record, key) => Object.getOwnPropertyDescriptor(record, key) !== undefined;
  // Also missing on pages over plain http.
  crypto.randomUUID ??= newId as typeof crypto.randomUUID;
  // The app copies nothing but JSON.
  globalThis.structuredClone ??= (value) => JSON.parse(JSON.stringify(value));
}

// Here, so that the modules that are imported later can use them at once.
addMissingFeatures();
