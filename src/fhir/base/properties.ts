import { Extension } from './extension';
import { Identifier } from './identifier';
import type { IdentifierSystem } from './identifierSystems';
import type { Extensible, RawIdentifier, RawValues } from './raw';

type Options<A> = {
  /** Value that the getter returns when the extension is missing. */
  absent?: A;
  /** Setting a falsy value removes the extension instead of storing the value. */
  removeEmpty?: boolean;
  lowerCase?: boolean;
};

/** Property, for `withProperties`, that is stored in an extension of the resource. */
export function extensionProperty<K extends keyof RawValues, A = undefined>(
  url: string,
  key: K,
  { absent, removeEmpty, lowerCase }: Options<A> = {},
) {
  type Value = RawValues[K] | NoInfer<A>;
  return {
    read: (resource: Extensible): Value =>
      Extension.getExtensionValue<RawValues[K]>(resource, url) ?? (absent as A),
    write: (resource: Extensible, value: Value) => {
      if (removeEmpty && !value) return Extension.removeExtension(resource, url);
      const stored = lowerCase && typeof value === 'string' ? value.toLowerCase() : value;
      Extension.setExtension(resource, { url, [key]: stored ?? undefined });
    },
  };
}

/** Property whose value is a whole JSON object, stored in an extension of the resource. */
export function objectProperty<T extends object | null | undefined>(
  url: string,
  options: Options<T> = {},
) {
  return extensionProperty(url, 'valueObject', options) as {
    read: (resource: Extensible) => T;
    write: (resource: Extensible, value: T) => void;
  };
}

/** Property that is stored as the resource's identifier of the given system. */
export function identifierProperty(
  { system }: IdentifierSystem,
  { lowerCase }: Pick<Options<never>, 'lowerCase'> = {},
) {
  return {
    read: (resource: { identifier?: RawIdentifier[] }) =>
      Identifier.getIdentifierValue(resource, system),
    write: (resource: { identifier?: RawIdentifier[] }, value: string | null | undefined) =>
      Identifier.setIdentifier(resource, lowerCase ? value?.toLowerCase() : value, system),
  };
}
