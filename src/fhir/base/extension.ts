/*
 * Reads and changes the extension list of any element that has one. The readers accept a missing
 * element, and getExtensionValue builds on the loose URL match of getExtension. The writers change
 * the element they are given and leave the list work to the two array functions.
 */
import type { Extensible, RawExtension } from './raw';
import { readValue } from './readValue';

type Maybe<T> = T | null | undefined;

// Finds the first extension whose URL ends with `url`. Searches nested extensions, depth first.
function getExtension(element: Maybe<Extensible>, url: string): RawExtension | null {
  for (const extension of element?.extension ?? []) {
    const found = extension.url?.endsWith(url) ? extension : getExtension(extension, url);
    if (found) return found;
  }
  return null;
}

function getExtensions(element: Maybe<Extensible>, url: string): RawExtension[] {
  return element?.extension?.filter((extension) => extension.url === url) ?? [];
}

function getExtensionValue<T = unknown>(element: Maybe<Extensible>, url: string): T | undefined {
  return readValue<T>(getExtension(element, url));
}

// setExtension and removeExtension match the exact URL and ignore nested extensions.
function setExtension<E extends Extensible>(element: E, extension: RawExtension): E {
  element.extension = setExtensionForArray(element.extension, extension);
  return element;
}

function setExtensionForArray(
  list: Maybe<RawExtension[]>,
  extension: RawExtension,
): RawExtension[] {
  const extensions = list ?? [];
  const position = extensions.findIndex(({ url }) => url === extension.url);
  // Without a match, splice removes nothing and appends. An existing list is changed in place, but
  // a missing one is created here, so callers must keep the returned list.
  extensions.splice(position < 0 ? extensions.length : position, 1, extension);
  return extensions;
}

function removeExtension(element: Extensible, url: string): void {
  if (element.extension) element.extension = removeExtensionFromArray(element.extension, url);
}

function removeExtensionFromArray<L extends Maybe<RawExtension[]>>(
  list: L,
  url: string,
): RawExtension[] | L {
  return list ? list.filter((extension) => extension.url !== url) : list;
}

export const Extension = {
  getExtension,
  getExtensions,
  getExtensionValue,
  setExtension,
  setExtensionForArray,
  removeExtension,
  removeExtensionFromArray,
};
